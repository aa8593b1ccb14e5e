import { eventBus } from '@/base/EventBus';
import { isSuccess, wordsOf } from '@/base/http/api';
import { oneAtATime } from '@/base/oneAtATime';
import { getPreference, savePreference } from '@/platform/files';
import { nav, type Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import { toast } from '@/ui/toast';
import { getTopicDetailInfo, startAnswer } from '../../api';
import { topicFlow } from '../../flow';
import { loadPaper } from '../../loading/loadPaper';
import type { AnswerMode } from '../../model/answerMode';
import type { PaperSession } from '../../model/PaperSession';
import { paperIdentity } from '../../model/progress';
import { moduleIdOf, type TopicArguments } from '../../model/TopicPara';
import { TryRecordingPage } from './TryRecordingPage';

interface Start extends TopicArguments {
  title: string;
  answerMode: AnswerMode;
  /** Whether the answer sheet comes after the last question. */
  answerSheet: boolean;
}

/**
 * All that lies between the start button and the first question: the paper is fetched and unpacked,
 * an examination may want the microphone tested, and the server is told. It stops as soon as the
 * student leaves the page.
 */
export async function startSession(start: Start, route: Route): Promise<void> {
  const { moduleType, topicPara, title, answerMode, answerSheet } = start;
  const id = moduleIdOf(topicPara);
  const detail = await busy((_, signal) => getTopicDetailInfo(moduleType, id, signal), {
    cancelable: true,
  });
  if (!route.isOpen) return;
  if (!isSuccess(detail)) {
    toast(wordsOf(detail) || '题目资源获取失败');
    return;
  }
  topicFlow.preload(detail.data.orderDetail);
  const uniqueIdentify = paperIdentity(moduleType, id);
  const session = await loadPaper({
    module: moduleType,
    id,
    title,
    answerMode,
    uniqueIdentify,
    detail: detail.data,
  });
  if (!session || !route.isOpen) return;
  session.topicPara = topicPara;
  session.showAnswerSheet = answerSheet;

  const begin = oneAtATime(async (from: Route) => {
    if (topicPara.kind === 'paper') {
      const practiceId = detail.data.exam?.id ?? 0;
      const told = await busy(
        (_, signal) => startAnswer(topicPara.collectionId, practiceId, signal),
        { cancelable: true },
      );
      if (!from.isOpen) return;
      if (told.code !== 0) {
        toast(told.msg);
        return;
      }
    }
    if (topicPara.kind === 'special') {
      eventBus.postSticky('event_stu_special_ques_list__refresh', { isDoing: true, topicPara });
    }
    await topicFlow.open(session, { place: from });
  });
  const test = await wantsMicrophoneTest(session, route.signal);
  if (test === 'no') await begin(route);
  if (test === 'yes') nav.replaceView(route, <TryRecordingPage finish={begin} />);
}

/** The examinations that a teacher gives begin with a test, unless one was passed before a break. */
async function wantsMicrophoneTest(
  { moduleType, answerMode, file }: PaperSession,
  signal: AbortSignal,
): Promise<'yes' | 'no' | undefined> {
  const isTested = moduleType === 'mentorExam' || moduleType === 'mentorSpecial';
  if (!isTested || answerMode !== 'examination') return 'no';
  if (!getPreference('tryRecord', false) || !file.exists) return 'yes';
  const choice = await showCommonDialog(
    {
      content: '是否需要重新试音？',
      confirmContent: '直接答题',
      cancelContent: '重新试音',
    },
    signal,
  );
  if (choice === 'cancel') void savePreference('tryRecord', false);
  return choice && (choice === 'cancel' ? 'yes' : 'no');
}
