import { homeworkModuleOf, questionModules } from '@/base/modules';
import * as exercise from '@/exercise';
import * as topic from '@/topic';
import { toast } from '@/ui/toast';
import type { MentorHistory } from '../api';

/** Why some papers have no report yet, by the state of their scoring. */
const obstacles: Record<number, string> = {
  0: '学生缺考，无法查看答案解析～',
  1: '排队评分中，无法查看答案解析～',
  2: '评分异常，请联系工作人员～',
  4: '正在评分中，无法查看答案解析～',
};

/** Opens the report that the engine of a homework makes. */
export function openReport(entry: MentorHistory): void {
  const { name, type, hwType, homeId, hwStudyId: recordId, pcStatus } = entry;
  const moduleType = homeworkModuleOf(type, hwType);
  const obstacle = obstacles[pcStatus];
  if (!questionModules[moduleType].isTopic) {
    void exercise.openReportCard({ moduleType, id: homeId, recordId });
  } else if (moduleType === 'mentorClassRoom') {
    void topic.openClassRoomReport({ homeId, recordId, title: name });
  } else if (obstacle) toast(obstacle);
  else {
    const topicPara = { kind: 'mentor', homeId } as const;
    void topic.openReportCard({ moduleType, topicPara, recordId, action: 'doAgain' });
  }
}
