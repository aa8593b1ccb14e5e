import { untilLoaded } from './importing';

/** Ends once the web view has all that the app is written with. Pages and workers wait for it. */
export const polyfilled: Promise<unknown> =
  'canParse' in URL ? Promise.resolve() : untilLoaded(() => import('./olderWebViews'));
