/*
 * Checks the difference between a sticky post and a plain one on the shared bus, and that a kept
 * event ends with the login session.
 */
import { expect, it, vi } from 'vitest';
import { eventBus } from './EventBus';
import { loginDataManager } from './stores';

const drill = (quesId: number) => ({ isDoing: true, topicPara: { quesId } }) as const;
const refresh = 'event_stu_special_ques_list__refresh';

it('keeps what is posted to stay for whoever looks it up later, until the student signs out', () => {
  eventBus.postSticky(refresh, drill(7));
  const later = vi.fn();
  eventBus.subscribe(refresh, later);
  expect(later).not.toHaveBeenCalled();
  expect(eventBus.last(refresh)).toEqual(drill(7));
  // The plain post reaches the subscriber but leaves the kept drill 7 in place.
  eventBus.post(refresh, drill(8));
  expect(later).toHaveBeenCalledWith(drill(8));
  expect(eventBus.last(refresh)).toEqual(drill(7));
  loginDataManager.logout();
  expect(eventBus.last(refresh)).toBeUndefined();
});
