/** The engine that runs a homework: whether it is begun there, and the way into it. */
import { homeworkModuleOf, questionModules } from '@/base/modules';
import { Statistics } from '@/base/Statistics';
import { isPracticeBegun, openHomework } from '@/exercise';
import { isPaperBegun, openPaper } from '@/topic';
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
  if (isTopic) openPaper({ moduleType: module, topicPara: { kind: 'mentor', homeId } });
  else openHomework({ id: homeId, type: module });
  Statistics.onEvent('stu_main_mentor', { type: label, from });
}
