import { observer } from 'mobx-react-lite';
import {
  Component,
  type ComponentType,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
} from 'react';
import { StandInContext, type StandInProps } from './lazyView';
import { nav } from './Navigator';
import css from './NavigatorView.module.css';
import type { Route } from './Route';

const RouteContext = createContext<Route | undefined>(undefined);

/** The route that the calling view stands in. */
export function useRoute<Result = unknown>(): Route<Result> {
  const route = use(RouteContext);
  if (!route) throw new Error('this view stands in no route');
  return route as Route<Result>;
}

/** The page's controller: one for all views of a route, ended with it. */
export const useController = <T,>(type: new (route: Route) => T): T => useRoute().controller(type);

/** Runs `work` whenever the route of the calling view is on top again. */
export function useUncovered(work: () => void): void {
  const route = useRoute();
  const run = useEffectEvent(work);
  useEffect(() => {
    const ending = new AbortController();
    route.onUncover(() => run(), ending.signal);
    return () => ending.abort();
  }, [route]);
}

/** Hands the back key to the calling view for as long as it stands. */
export function useBack(work: () => void): void {
  const route = useRoute();
  const run = useEffectEvent(work);
  useEffect(() => {
    route.onBack(() => run());
    return () => route.onBack(undefined);
  }, [route]);
}

interface Props {
  /** Shown in the place of a page whose code isn't there, or that has failed to draw. */
  StandIn: ComponentType<StandInProps>;
}

/** Draws the stack. Covered pages stay as they are, out of reach at once and soon out of sight. */
export const NavigatorView = observer(({ StandIn }: Props) => {
  const { stack, page } = nav;
  const lowest = page ? stack.indexOf(page) : 0;
  return stack.map((route, at) => (
    <RouteContext key={route.id} value={route}>
      <div
        className={`${css[route.layer]} ${route.options.transition === 'none' ? '' : css.entering}`}
        aria-hidden={at < lowest || undefined}
        inert={at < stack.length - 1}
        style={route.layer === 'page' ? undefined : { background: route.options.barrier }}
      >
        {route.options.barrierCloses && (
          <button
            type="button"
            className={css.barrier}
            aria-label="关闭"
            onClick={() => route.close()}
          />
        )}
        <PageGuard failed={<StandIn isBroken />} onFail={() => route.fail()}>
          <StandInContext value={StandIn}>{route.view}</StandInContext>
        </PageGuard>
      </div>
    </RouteContext>
  ));
});

class PageGuard extends Component<{
  failed: ReactNode;
  onFail: () => void;
  children: ReactNode;
}> {
  override state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override componentDidCatch() {
    this.props.onFail();
  }

  override render() {
    return this.state.broken ? this.props.failed : this.props.children;
  }
}
