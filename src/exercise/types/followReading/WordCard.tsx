/*
 * Shows the current unit of a word list with its score, its controls and, for words and single
 * sounds, the help around them. The unit comes from the runner, so the card follows curIndex and
 * redraws when a recording brings a new result. That result colours the phonetic line, while a tap
 * on a weak sound goes to the controller for an explanation.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { ImageNormal } from '@/ui/ImageNormal';
import { levelOf } from '@/ui/levelOf';
import { type ExerciseRecord, isScored } from '../../model/records';
import { ScoreBadge } from '../common/units/ScoreBadge';
import { UnitControls } from '../common/units/UnitControls';
import { UnitText } from '../common/units/UnitText';
import { FollowReadingController } from './FollowReadingController';
import { WeakSounds } from './phonetics/WeakSounds';
import css from './WordCard.module.css';

/** One word, or one sentence of a word list, with all that helps to say and remember it. */
export const WordCard = observer(() => {
  const controller = useController(FollowReadingController);
  const { runner } = controller;
  const { unit } = runner;
  // The runner raises curIndex past the last unit before it finishes, so a redraw can meet an
  // index without a unit.
  if (!unit) return null;
  // Whole sentences and paragraphs get only their text and translation. Other types also get
  // phonetics, weak sounds, an example and, if picUrl starts with "http", a picture.
  const isText = unit.recordType === 'sentence' || unit.recordType === 'paragraph';
  return (
    <article className={css.card}>
      <div className={css.unit}>
        <div>
          <div className={isText ? css.sentence : css.word}>
            <UnitText unit={unit} withTenths={isText} />
            <span className={css.score}>
              {isScored(unit) && <ScoreBadge score={unit.recordResult.score} />}
            </span>
          </div>
          {!isText && <PhoneticLine unit={unit} />}
          <p className={isText ? css.translation : css.meaning}>{unit.wordTextZH}</p>
        </div>
        <UnitControls
          runner={runner}
          hasOriginal={runner.workMode !== 'speed'}
          canListen={runner.isRead}
        />
      </div>
      {!isText && (
        <>
          <WeakSounds
            unit={unit}
            isHidden={runner.isRecording}
            onExplain={(symbol) => controller.explain(symbol)}
          />
          <p>{unit.sentenceText}</p>
          <p className={css.translation}>{unit.sentenceTextZH}</p>
          {unit.picUrl.startsWith('http') && (
            <ImageNormal name={unit.picUrl} fit="contain" className={css.picture} />
          )}
        </>
      )}
    </article>
  );
});

/** The sounds of a word; once it was read, each in the colour of its score. */
const PhoneticLine = observer(({ unit }: { unit: ExerciseRecord }) => {
  const { words } = unit.recordResult;
  // A unit of type 'alpha' is itself a sound, so a phonetic line would add nothing.
  if (unit.recordType === 'alpha' || !unit.phonetic) return null;
  // Without word results there are no scores to colour by, so the plain phonetic text stands in.
  if (!words?.length) return <p className={css.phonetic}>{unit.phonetic}</p>;
  // Slashes enclose the sounds of each word: symbols k, æ, t read /kæt/. A word without symbols
  // gets no slashes, so no empty pair appears.
  return (
    <p className={css.phonetic}>
      {words.map(({ symbols }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: words repeat, and only their place tells them apart
        <span key={at}>
          {symbols?.length ? '/' : ''}
          {symbols?.map(({ text, score }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: so do sounds
            <i key={place} data-level={levelOf(score)}>
              {text}
            </i>
          ))}
          {symbols?.length ? '/' : ''}
        </span>
      ))}
    </p>
  );
});
