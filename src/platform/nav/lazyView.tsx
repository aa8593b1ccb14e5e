import {
  type ComponentType,
  createContext,
  type FunctionComponent,
  use,
  useEffect,
  useState,
} from 'react';
import { UnreachableError } from '../importing';

export type LazyView<Props = object> = FunctionComponent<Props> & {
  /** Loads the code now: whoever needs the view later then needs no network. */
  preload(): Promise<void>;
};

/**
 * A view whose code loads when it is first shown, or ahead of that. It stands as soon as the code is
 * there: React's own `lazy` keeps what it shows meanwhile for 300 ms at least.
 */
export function lazyView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): LazyView<Props> {
  const code: Code<Props> = {
    async preload() {
      const { default: View } = await load();
      code.View ??= View;
    },
  };
  return Object.assign((props: Props) => <Loaded code={code} props={props} />, {
    preload: code.preload,
  });
}

/** Why something stands in for a view. Without a reason, the view is on its way. */
export interface StandInProps {
  /** The view has failed to draw. */
  isBroken?: boolean;
  /** The network is missing: this loads the view where it stands. */
  onRetry?: () => void;
  /** Whether only a part of the page is missing. */
  isPart?: boolean;
}

export const StandInContext = createContext<ComponentType<StandInProps>>(() => null);
const PartContext = createContext(false);

interface Code<Props> {
  View?: ComponentType<Props>;
  preload(): Promise<void>;
}

function Loaded<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const StandIn = use(StandInContext);
  const isPart = use(PartContext);
  const [end, setEnd] = useState<{ error?: unknown }>();
  const { View } = code;

  useEffect(() => {
    if (View || end) return;
    code.preload().then(
      () => setEnd({}),
      (error) => setEnd({ error }),
    );
  }, [code, View, end]);

  const canRetry = end?.error instanceof UnreachableError;
  useEffect(() => {
    if (!canRetry) return;
    const retry = () => setEnd(undefined);
    window.addEventListener('online', retry);
    return () => window.removeEventListener('online', retry);
  }, [canRetry]);

  if (View) {
    return (
      <PartContext value={true}>
        <View {...props} />
      </PartContext>
    );
  }
  if (end && !canRetry) throw end.error;
  return <StandIn onRetry={canRetry ? () => setEnd(undefined) : undefined} isPart={isPart} />;
}
