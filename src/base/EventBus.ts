/**
 * Events between modules that must not know each other. Handlers of a name are called newest first;
 * one that wants to hear a name only for a while hangs on a signal.
 */
import type { CacheType } from './answerFiles';
import { loginDataManager } from './stores';

/** Every event, as the function that handles it. Only `ask` looks at what a handler gives back. */
interface Events {
  event_tab_push_to_home(): void;
  event_tab_push_to_study(): void;
  event_tab_push_to_mentor(): void;
  event_tab_push_to_paper(): void;
  event_tab_push_to_spoken(): void;
  /** The student has chosen the tab of that module. */
  event_tab_shown(key?: string): void;
  /** A setting concerns every page: the app starts again in its place. */
  event_app_restart(): void;
  /** The session ends on this device. */
  event_login_out(): void;
  /** The student wants to sign out, of which the server is told first. */
  event_sign_out(): void;
  /** A special drill was begun, or submitted: the list of drills shows it. */
  event_stu_special_ques_list__refresh(drill: DrillState): void;
  /** The student has begun to dub a clip, or handed it in: the list of clips shows it. */
  event_oral_list_video_compose_refresh_doing(quesId: number): void;
  event_oral_list_video_compose_refresh_submit(quesId: number): void;
  event_app_get_cache_size(type: CacheType): Promise<number>;
  event_app_clean_cache_size(type: CacheType): Promise<void>;
}

/** Names the drill as the list handed it over. */
export type DrillState = { topicPara: { quesId: number } } & (
  | { isDoing: true }
  | { isFinish: true; score: string; finishStatus: number }
);

type Handlers = { [Name in keyof Events]?: Events[Name][] };

interface Kept {
  argument: unknown;
  /** What one student did is nothing that the next one hears of. */
  session: AbortSignal;
}

class EventBus {
  private readonly handlers: Handlers = {};
  private readonly kept: { [Name in keyof Events]?: Kept } = {};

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

  /** Posts an event that a page opened later must know of too: it looks it up with `last`. */
  postSticky<Name extends keyof Events>(name: Name, ...argument: Parameters<Events[Name]>): void {
    this.kept[name] = { argument: argument[0], session: loginDataManager.signal };
    this.post(name, ...argument);
  }

  /** What was last posted to stay under that name, in this session. */
  last<Name extends keyof Events>(name: Name): Parameters<Events[Name]>[0] | undefined {
    const kept = this.kept[name];
    return kept?.session.aborted ? undefined : (kept?.argument as Parameters<Events[Name]>[0]);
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
