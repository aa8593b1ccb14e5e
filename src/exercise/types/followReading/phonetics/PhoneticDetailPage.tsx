/*
 * Draws the explanation of one sound: the film with symbol and rule, then words and sentences to
 * tap. A tap goes to the controller's play with a key, and the horn whose key equals
 * promptPlayer.playing shows that it sounds. Both lists depend on the rule text: when content is
 * empty they are left out, even if they have entries.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { Picture } from '@/ui/Picture';
import type { PhoneticExample } from '../../../model/phoneticDetail';
import { Horn } from '../../common/Horn';
import { PhoneticDetailController } from './PhoneticDetailController';
import css from './PhoneticDetailPage.module.css';
import { SoundFrame, SoundLesson } from './SoundFrame';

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

/**
 * An observer of its own because it reads promptPlayer.playing: when the sound changes, the lists
 * are drawn again without the page and the film around them. It finds the controller by its class,
 * so the page passes no handler down.
 */
const Examples = observer(({ title, list, isText }: ExamplesProps) => {
  const controller = useController(PhoneticDetailController);
  return (
    <section>
      <h2>{title}</h2>
      <div className={isText ? css.texts : css.words}>
        {list.map((example, at) => {
          // Both lists count from 0, so the title has to be in the key: the first word gets "词汇拓展
          // 0" and the first sentence "句子拓展 0". With the number alone, both horns would show as
          // playing.
          const key = `${title} ${at}`;
          return (
            <button key={key} type="button" onClick={() => controller.play(example, key)}>
              {example.realtext}
              <Horn playing={promptPlayer.playing === key} />
            </button>
          );
        })}
      </div>
    </section>
  );
});
