import { action, observableRef } from 'mobx';
import type { ComponentType, ReactNode } from 'react';
import { createElement } from 'react';
import type { LazyView } from './lazyView';
import { Route, type RouteOptions } from './Route';

/** A page that is reached by name. */
export interface NamedPage extends Pick<RouteOptions, 'kind' | 'isPassage'> {
  name: string;
  view: ComponentType | LazyView;
}

/**
 * The one stack of pages, dialogs, sheets and menus. Arguments are live objects in memory and never
 * stand in an address; the browser's and the phone's back key run through `back`.
 */
export class Navigator {
  @observableRef accessor stack: readonly Route[] = [];
  private readonly pages = new Map<string, NamedPage>();

  /** Makes pages known by their names; the first page of a name stays. */
  register(pages: readonly NamedPage[]): void {
    for (const page of pages) if (!this.pages.has(page.name)) this.pages.set(page.name, page);
  }

  has(name: string): boolean {
    return this.pages.has(name);
  }

  /** The view of a named page, for a page that shows it inside itself. */
  viewOf(name: string): ComponentType | undefined {
    return this.pages.get(name)?.view;
  }

  /** Loads the code of a named page ahead of its first visit. */
  async preload(name: string): Promise<void> {
    const view = this.pages.get(name)?.view;
    if (view && 'preload' in view) await view.preload();
  }

  get top(): Route | undefined {
    return this.stack.at(-1);
  }

  /** The page that the student sees, below dialogs and the like. */
  get page(): Route | undefined {
    return this.stack.findLast((route) => route.layer === 'page');
  }

  /** Whether the student is in a session, where a notice would come at the wrong time. */
  get isInSession(): boolean {
    return this.stack.some(({ options }) => options.kind !== undefined);
  }

  /** Opens a view over the top route. */
  open<Result = unknown>(view: ReactNode, options: RouteOptions = {}): Route<Result> {
    const route = new Route<Result>(view, options, this);
    this.set([...this.stack, route as Route]);
    return route;
  }

  /** Opens a named page over the top route. */
  push<Result = unknown>(name: string, args?: unknown): Route<Result> {
    const route = this.make(name, args);
    this.set([...this.stack, route]);
    return route as Route<Result>;
  }

  /** Closes everything and starts again with one named page. */
  reset(name: string, args?: unknown): Route {
    const route = this.make(name, args, 'none');
    const old = this.stack;
    this.set([route]);
    for (const closed of old.toReversed()) closed.end();
    return route;
  }

  /** Puts a named page in the place of an open route. */
  replace(route: Route, name: string, args?: unknown): Route {
    const next = this.make(name, args, 'none');
    route.replaceWith(next);
    return next;
  }

  /** Puts a view in the place of an open route. */
  replaceView(route: Route, view: ReactNode, options: RouteOptions = {}): Route {
    const next = new Route(view, { ...options, transition: 'none' }, this);
    route.replaceWith(next);
    return next;
  }

  removeKind(kind: string): void {
    const removed = this.stack.filter((route) => route.options.kind === kind);
    this.set(this.stack.filter((route) => !removed.includes(route)));
    for (const route of removed.toReversed()) route.end();
  }

  /** The back key. Gives false when the first page is all there is: the app may be left. */
  back(): boolean {
    const { top } = this;
    if (!top) return false;
    if (top.takesBack()) return true;
    if (this.stack.length === 1) return false;
    top.close();
    return true;
  }

  remove(route: Route): void {
    this.set(this.stack.filter((other) => other !== route));
  }

  exchange(route: Route, next: Route): void {
    this.set(this.stack.map((other) => (other === route ? next : other)));
  }

  private make(name: string, args: unknown, transition?: 'none'): Route {
    const page = this.pages.get(name) ?? this.pages.get('/unknown');
    if (!page) throw new Error(`no page is registered as ${name}`);
    const { view, kind, isPassage } = page;
    return new Route(createElement(view), { name, args, kind, isPassage, transition }, this);
  }

  @action private set(stack: readonly Route[]): void {
    const covers = ({ layer }: Route) => layer !== 'busy';
    const wasBelow = this.stack.filter(covers).slice(0, -1);
    this.stack = stack;
    const top = stack.findLast(covers);
    if (top && wasBelow.includes(top)) top.uncover();
  }
}

export const nav = new Navigator();
