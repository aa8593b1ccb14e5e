import { type ComponentType, type LazyExoticComponent, lazy } from 'react';

export type LazyView<Props = object> = LazyExoticComponent<ComponentType<Props>> & {
  /** Loads the code now: whoever needs the view later then needs no network. */
  preload(): Promise<unknown>;
};

/** A view whose code loads when it is first shown, or ahead of that. */
export const lazyView = <Props = object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): LazyView<Props> => Object.assign(lazy(load), { preload: load });
