import { observer } from 'mobx-react-lite';
import { showDiagnostics } from '@/answering/diagnostics';
import { lifeCycle } from '@/platform/lifeCycle';
import { type Route, useController } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { Picture } from '@/ui/Picture';
import { toast } from '@/ui/toast';
import { exerciseFlow } from '../../../flow';
import { soundOf } from '../../../model/paths';
import type { PhoneticExample, PhoneticExplanation } from '../../../model/phoneticDetail';
import { Horn } from '../../common/Horn';
import css from './PhoneticDetailPage.module.css';
import { SoundFrame, SoundLesson } from './SoundFrame';
import { TeachingVideo } from './TeachingVideo';

/** How a sound is made, with words and sentences that have it. */
export function PhoneticDetailPage() {
  const controller = useController(PhoneticDetailController);
  const { route, film, explanation } = controller;
  const { phonetic, content, words, sentence } = explanation;
  return (
    <SoundFrame
      title="发音讲解"
      onBack={() => route.close()}
      onHold={() => void controller.feedback()}
    >
      <div className={css.sections}>
        <SoundLesson film={film} symbol={phonetic} rule={content} />
        {content && (
          <>
            <Examples title="词汇拓展" list={words} />
            <Examples title="句子拓展" list={sentence} isText />
          </>
        )}
        <p className={css.tip}>
          <Picture name="exercise/words_follow_tip" />
          想进行更深入的音标训练，可前往音标专栏～
        </p>
      </div>
    </SoundFrame>
  );
}

interface ExamplesProps {
  title: string;
  list: readonly PhoneticExample[];
  /** Each has lines of its own. */
  isText?: boolean;
}

const Examples = observer(({ title, list, isText }: ExamplesProps) => {
  const controller = useController(PhoneticDetailController);
  return (
    <section>
      <h2>{title}</h2>
      <div className={isText ? css.texts : css.words}>
        {list.map((example, at) => {
          const key = `${title} ${at}`;
          return (
            <button key={key} type="button" onClick={() => void controller.play(example, key)}>
              {example.realtext}
              <Horn playing={promptPlayer.playing === key} />
            </button>
          );
        })}
      </div>
    </section>
  );
});

/** Film and examples never sound together, nor while the app is away. */
class PhoneticDetailController {
  readonly explanation: PhoneticExplanation;
  readonly film: TeachingVideo;

  constructor(readonly route: Route) {
    const { signal } = route;
    this.explanation = route.args as PhoneticExplanation;
    this.film = new TeachingVideo(this.explanation.video, signal);
    this.film.video.addEventListener('play', () => promptPlayer.stop());
    lifeCycle.listen(() => {
      this.film.rewind();
      promptPlayer.stop();
    }, signal);
  }

  async feedback(): Promise<void> {
    const { delver } = exerciseFlow;
    if (delver && this.route.isOpen) await showDiagnostics(delver.aboutQuestion());
  }

  async play({ audio }: PhoneticExample, key: string): Promise<void> {
    this.film.rewind();
    const { signal } = this.route;
    if ((await promptPlayer.play(soundOf(audio) ?? '', { key, signal })) === 'unplayable') {
      toast('播放失败');
    }
  }
}
