/** The one navigation stack: `nav` moves it, `useRoute` is a view's own place on it. */
export { startBackKey } from './backKey';
export { type LazyView, lazyView, type StandInProps } from './lazyView';
export { type NamedPage, nav } from './Navigator';
export { NavigatorView, useBack, useController, useRoute, useUncovered } from './NavigatorView';
export type { Route } from './Route';
export { catchSecondTaps, coverLastTap, doubleTap } from './secondTap';
