/**
 * Events between modules that must not know each other. Handlers of a name are called newest first;
 * one that wants to hear a name only for a while hangs on a signal.
 */
import type { CacheType } from './modules';

/** Every event with its argument and, where the poster waits for an answer, its answer. */
export interface Events {
  event_tab_push_to_home: [argument: undefined, answer: void];
  event_tab_push_to_study: [argument: undefined, answer: void];
  event_tab_push_to_mentor: [argument: undefined, answer: void];
  event_tab_push_to_paper: [argument: undefined, answer: void];
  event_tab_push_to_spoken: [argument: undefined, answer: void];
  event_app_get_cache_size: [argument: CacheType, answer: Promise<number>];
  event_app_clean_cache_size: [argument: CacheType, answer: Promise<boolean>];
}

type Name = keyof Events;
type Handler<N extends Name> = (argument: Events[N][0]) => Events[N][1];

class EventBus {
  private readonly handlers = new Map<Name, Handler<never>[]>();

  subscribe<N extends Name>(name: N, handler: Handler<N>, signal?: AbortSignal): void {
    if (signal?.aborted) return;
    const added = handler as Handler<never>;
    this.handlers.set(name, [added, ...(this.handlers.get(name) ?? [])]);
    signal?.addEventListener('abort', () => {
      const left = (this.handlers.get(name) ?? []).filter((other) => other !== added);
      this.handlers.set(name, left);
    });
  }

  post<N extends Name>(name: N, ...[argument]: Events[N][0] extends undefined ? [] : [Events[N][0]]) {
    for (const handler of this.handlers.get(name) ?? []) handler(argument as never);
  }

  /** Asks the newest handler; there is no answer when nobody listens. */
  ask<N extends Name>(name: N, argument: Events[N][0]): Events[N][1] | undefined {
    return this.handlers.get(name)?.[0]?.(argument as never);
  }
}

export const eventBus = new EventBus();
