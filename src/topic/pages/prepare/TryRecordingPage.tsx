/*
 * Walks the student through a sound check and then asks whether the recording was clear. While the
 * runner has a current step, its show value picks the wearing or the reading instructions;
 * whenever no step is current, the question with its two buttons takes their place. One button
 * notes the pass and hands on to finish, the other has the controller try again.
 */
import { observer } from 'mobx-react-lite';
import { StepFrame } from '@/answering/frame/StepFrame';
import { type Route, useController, useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { MascotSays } from '@/ui/MascotSays';
import { Picture } from '@/ui/Picture';
import { TryRecordingController } from './TryRecordingController';
import css from './TryRecordingPage.module.css';

interface Props {
  /** Begins the examination in the place of this page. */
  finish: (route: Route) => Promise<unknown>;
}

/** The sound test before an examination. */
export const TryRecordingPage = observer(({ finish }: Props) => {
  const test = useController(TryRecordingController);
  const { runner } = test;
  const route = useRoute();
  // The pass is noted before finish runs, since finish may put the examination in the place of
  // this page. It gets the route of this page, not of the one with the start button, because the
  // first question is opened in the place of whichever route is handed over. The promise is not
  // awaited, so the tap returns at once.
  const pass = () => {
    test.pass();
    void finish(route);
  };
  return (
    <StepFrame title="声音测试" runner={runner} canSkip={false} canFinishRecording>
      <div className={css.body}>
        {runner.current && runner.show === 'wearing' && <HowToWear />}
        {runner.current && runner.show === 'reading' && <WhatToRead />}
        {!runner.current && <WasItClear onPass={pass} onTryAgain={() => test.tryAgain()} />}
      </div>
    </StepFrame>
  );
});

const HowToWear = () => (
  <>
    <h2>耳机佩戴示意图</h2>
    <p className={css.panel}>
      <b>手机考试可不佩戴耳机，声音测试正常即可</b>
    </p>
    <p>
      按照下图所示戴好耳机，调整话筒位置，正向朝嘴，靠近嘴角2厘米左右，略低于嘴角。录音过程中不要用手触碰话筒，话筒距离嘴巴不要太近或太远。
    </p>
    <div className={css.pictures}>
      <Picture name="topic/try_recording01" />
      <Picture name="topic/try_recording02" />
    </div>
    <h2>耳机、话筒调试</h2>
    <p>
      现在开始耳机、麦克风测试。按照屏幕上的示意图，戴好耳机，调整好话筒位置后，请点击“声音测试”按钮。
    </p>
  </>
);

const WhatToRead = () => (
  <>
    <h2>耳机、话筒调试</h2>
    <p>现在开始声音测试，请在听到“开始录音”提示，并且看到录音进度条后，朗读以下任意一段文字：</p>
    <ul className={`${css.panel} ${css.texts}`}>
      <li>1. 生活就像海洋，只有意志坚定的人，才能到达彼岸。</li>
      <li>2. Hello！My name is Lucy.Nice to meet you.</li>
    </ul>
  </>
);

const WasItClear = ({ onPass, onTryAgain }: { onPass: () => void; onTryAgain: () => void }) => (
  <>
    <div className={css.panel}>
      <MascotSays title="听清楚了吗？">
        请确认您的录音和
        <wbr />
        声音播放是否清晰，音量大小是否合适？
      </MascotSays>
    </div>
    <p>
      点击<b className={css.clear}>【清晰】</b>完成声音测试，开始考试
    </p>
    <p>
      点击<b className={css.unclear}>【不清晰】</b>可重新进行声音测试
    </p>
    <div className={css.choice}>
      <Button onClick={onPass}>清晰，完成测试</Button>
      <Button look="outline" className={css.again} onClick={onTryAgain}>
        不清晰，重新测试
      </Button>
    </div>
  </>
);
