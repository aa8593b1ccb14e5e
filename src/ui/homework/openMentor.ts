import type { Mentor } from '@/base/homework';
import { homeworkModuleOf, questionModules } from '@/base/modules';
import { Statistics } from '@/base/Statistics';
import { nav } from '@/platform/nav';

/** Opens a homework in the engine that runs it. `from` names the list for the statistics. */
export function openMentor({ type, hwType, homeId }: Mentor, from: string): void {
  const module = homeworkModuleOf(type, hwType);
  const { isTopic, label } = questionModules[module];
  if (isTopic) {
    const topicPara = { kind: 'mentor', homeId };
    nav.push('/topic/readyAnswer', { moduleType: module, topicPara });
  } else nav.push('/exercise/readyAnswer', { id: homeId, type: module });
  Statistics.onEvent('stu_main_mentor', { type: label, from });
}
