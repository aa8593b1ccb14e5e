import {
  type ComponentType,
  createContext,
  type FunctionComponent,
  type ReactNode,
  use,
  useEffect,
  useState,
} from 'react';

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
      code.View ??= (await load()).default;
    },
  };
  return Object.assign((props: Props) => <Loaded code={code} props={props} />, {
    preload: code.preload,
  });
}

/** What stands in the place of a view while its code is on its way. */
export const LoadingContext = createContext<ReactNode>(null);

interface Code<Props> {
  View?: ComponentType<Props>;
  preload(): Promise<void>;
}

function Loaded<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const loading = use(LoadingContext);
  const [end, setEnd] = useState<{ error?: unknown }>();
  const { View } = code;
  useEffect(() => {
    if (View) return;
    code.preload().then(
      () => setEnd({}),
      (error) => setEnd({ error }),
    );
  }, [code, View]);
  if (View) return <View {...props} />;
  if (end) throw end.error;
  return loading;
}
