/** The engine that runs a homework: whether it is begun there, and the way into it. */
import { homeworkModuleOf, questionModules } from '@/base/modules';
import { Statistics } from '@/base/Statistics';
import { isPracticeBegun } from '@/exercise';
import { nav } from '@/platform/nav';
import { isPaperBegun } from '@/topic';
import type { Mentor } from './mentor';

/** Whether the student has begun the homework on this device. */
export function isDoing({ type, hwType, homeId }: Mentor): boolean {
  const module = homeworkModuleOf(type, hwType);
  return questionModules[module].isTopic
    ? isPaperBegun(module, homeId)
    : isPracticeBegun(module, { homeId });
}

/** `from` names the list for the statistics. */
export function openMentor({ type, hwType, homeId }: Mentor, from: string): void {
  const module = homeworkModuleOf(type, hwType);
  const { isTopic, label } = questionModules[module];
  if (isTopic) {
    const topicPara = { kind: 'mentor', homeId };
    nav.push('/topic/readyAnswer', { moduleType: module, topicPara });
  } else nav.push('/exercise/readyAnswer', { id: homeId, type: module });
  Statistics.onEvent('stu_main_mentor', { type: label, from });
}
