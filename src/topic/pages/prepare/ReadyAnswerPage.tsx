import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { showDiagnostics } from '@/answering/diagnostics';
import { FrameButton } from '@/answering/frame/FrameButton';
import { questionModules } from '@/base/modules';
import { nav, useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import type { ReadyAnswer } from '../../model/readyAnswer';
import type { AnswerMode } from '../../model/TopicDelver';
import { ReadyAnswerController } from './ReadyAnswerController';
import css from './ReadyAnswerPage.module.css';

/** What a paper holds, how the last attempt went, and the ways to begin. */
export default observer(function ReadyAnswerPage() {
  const controller = useController(ReadyAnswerController);
  return (
    <LoadView load={controller.load}>
      {(ready) => <ReadyAnswerBody controller={controller} ready={ready} />}
    </LoadView>
  );
});

interface Props {
  controller: ReadyAnswerController;
  ready: ReadyAnswer;
}

function ReadyAnswerBody({ controller, ready }: Props) {
  const { id, isMentor, load, paper } = controller;
  const [explained, setExplained] = useState(false);
  const { exam, record } = ready;
  const main = mainButton(ready, isMentor);

  const showHistory = async () => {
    if (await nav.push('/topic/history', paper).result) void load.start();
  };
  const feedback = () =>
    showDiagnostics({ id, moduleType: questionModules[paper.moduleType].code });

  return (
    <Page
      background="var(--panel)"
      bar={
        <DefaultAppBar
          color="#fff"
          background="var(--base-color1)"
          actions={
            <FrameButton text="反馈" icon="base/feedback_icon" color="#fff" onTap={feedback} />
          }
        />
      }
      foot={
        <footer className={css.foot}>
          {record?.isSubmit === 1 && (
            <button type="button" className={css.latest} onClick={showHistory}>
              最近得分:
              <b>{record.finishStatus === 2 ? `${record.score}分` : '评分中'}</b>
              <Picture name="home/home_test_preparation_right" />
            </button>
          )}
          {!isMentor && !ready.answerSheet && (
            <Button look="outline" onClick={() => void controller.start(ready, 'practice')}>
              练习模式
            </Button>
          )}
          <Button onClick={() => void controller.start(ready, main.mode)}>{main.label}</Button>
        </footer>
      }
    >
      <div className={css.body}>
        <header className={css.head}>
          <Picture name="topic/bg_ready_answer" className={css.drawing} />
          <h1>{exam?.name}</h1>
          <p className={css.score}>
            {paper.moduleType === 'stuSpecial' ? '总分' : '考试总分'} <b>{exam?.score ?? '0'}</b> 分
          </p>
          <p className={css.difficulty}>
            <span>整体难度系数:{exam?.difficultFactor}</span>
            <button
              type="button"
              aria-label="难度系数说明"
              aria-expanded={explained}
              onClick={() => setExplained(!explained)}
              onBlur={() => setExplained(false)}
            >
              <Picture name="topic/difficult_factor" />
            </button>
            {explained && <output className={css.bubble}>系数越大，越容易得分</output>}
          </p>
        </header>
        <Outline groups={ready.quesList} />
      </div>
    </Page>
  );
}

const Outline = ({ groups }: { groups: ReadyAnswer['quesList'] }) => (
  <section className={css.outline}>
    {groups.map(({ title, topicTitle, ques }, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the groups have no names of their own and never move
      <div key={at} className={css.group}>
        {title && <h2>{title}</h2>}
        {topicTitle && <h3>{topicTitle}</h3>}
        {ques.map(
          (line, lineAt) =>
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            line.topicTitle && <p key={lineAt}>{line.topicTitle}</p>,
        )}
      </div>
    ))}
  </section>
);

function mainButton(ready: ReadyAnswer, isMentor: boolean): { label: string; mode: AnswerMode } {
  if (ready.answerSheet) return { label: '开始作答', mode: 'practice' };
  if (!isMentor) return { label: '考试模式', mode: 'examination' };
  return ready.answerMode === 'examination'
    ? { label: '开始作答（考试模式）', mode: 'examination' }
    : { label: '开始作答（练习模式）', mode: 'practice' };
}
