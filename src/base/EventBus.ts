/**
 * Events between modules that must not know each other. Handlers of a name are called newest first;
 * one that wants to hear a name only for a while hangs on a signal.
 */
import type { CacheType } from './answerFiles';

/** Every event, as the function that handles it. Only `ask` looks at what a handler gives back. */
interface Events {
  event_tab_push_to_home(): void;
  event_tab_push_to_study(): void;
  event_tab_push_to_mentor(): void;
  event_tab_push_to_paper(): void;
  event_tab_push_to_spoken(): void;
  /** A setting concerns every page: the app starts again in its place. */
  event_app_restart(): void;
  /** The session ends on this device. */
  event_login_out(): void;
  /** A special drill was begun, or submitted: the list of drills shows it. */
  event_stu_special_ques_list__refresh(drill: DrillState): void;
  event_app_get_cache_size(type: CacheType): Promise<number>;
  event_app_clean_cache_size(type: CacheType): Promise<void>;
}

interface DrillState {
  quesId: number;
  /** Only after the submission. */
  result?: { score: string; finishStatus: number };
}

type Handlers = { [Name in keyof Events]?: Events[Name][] };

class EventBus {
  private readonly handlers: Handlers = {};

  subscribe<Name extends keyof Events>(name: Name, handler: Events[Name], signal?: AbortSignal) {
    if (signal?.aborted) return;
    this.handlers[name] = [handler, ...this.of(name)] as Handlers[Name];
    signal?.addEventListener('abort', () => {
      this.handlers[name] = this.of(name).filter((other) => other !== handler) as Handlers[Name];
    });
  }

  post<Name extends keyof Events>(name: Name, ...argument: Parameters<Events[Name]>): void {
    for (const handler of this.of(name)) this.call(handler, argument);
  }

  /** Asks the newest handler; there is no answer when nobody listens. */
  ask<Name extends keyof Events>(
    name: Name,
    ...argument: Parameters<Events[Name]>
  ): ReturnType<Events[Name]> | undefined {
    const newest = this.of(name)[0];
    return newest && this.call(newest, argument);
  }

  private of<Name extends keyof Events>(name: Name): Events[Name][] {
    return this.handlers[name] ?? [];
  }

  private call<Name extends keyof Events>(
    handler: Events[Name],
    argument: Parameters<Events[Name]>,
  ): ReturnType<Events[Name]> {
    return (handler as (...argument: unknown[]) => ReturnType<Events[Name]>)(...argument);
  }
}

export const eventBus = new EventBus();
