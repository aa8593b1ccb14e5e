/*
 * Draws both forms of a dictation, chosen by the controller's isSummary. While dictating, the
 * runner's current word has the field and the button, and the words already written gather below;
 * the summary lists all words with a player and a field each. Both forms write straight into the
 * answers of the word, where the runner looks to decide whether a word is still to be played or
 * may be left.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { ProgressRow } from '@/answering/frame/ProgressRow';
import { RingButton } from '@/answering/frame/RingButton';
import { AnswerField } from '@/answering/widgets/AnswerField';
import { clockTime } from '@/base/text';
import { useController, useUncovered } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { Picture } from '@/ui/Picture';
import type { ExerciseWrite } from '../common/listening/exerciseWrite';
import { PracticeFrame } from '../common/page/PracticeFrame';
import { DictationController } from './DictationController';
import css from './DictationPage.module.css';

/** The words of a dictation one by one, and the summary of all words. */
export default function DictationPage() {
  const controller = useController(DictationController);
  const { isSummary } = controller;
  return (
    <PracticeFrame controller={controller} footer={isSummary ? undefined : null}>
      {isSummary ? <Summary /> : <Dictation />}
    </PracticeFrame>
  );
}

const Dictation = observer(() => {
  const { item, runner } = useController(DictationController);
  const { word } = runner;
  const total = item.writeList.length;
  // After the last word curIndex equals the total and runner.word is undefined. The field then
  // goes away, and the row stays at 5 of 5 instead of showing 6 of 5. The list below holds the
  // words before the current one and leaves out those without an answer.
  return (
    <>
      <ProgressRow current={Math.min(item.curIndex + 1, total)} total={total} />
      {word && <DictatedWord key={word.index} word={word} isLast={word.index === total - 1} />}
      <ol className={css.written}>
        {item.writeList
          .slice(0, item.curIndex)
          .map(({ index, answers: [text] }) => text && <li key={index}>{text}</li>)}
      </ol>
    </>
  );
});

/** The student can write at once, also after a dialog. */
const DictatedWord = ({ word, isLast }: { word: ExerciseWrite; isLast: boolean }) => {
  const { runner } = useController(DictationController);
  const field = useRef<HTMLTextAreaElement>(null);
  const write = () => field.current?.focus();
  // Runs once for each mounting, which is enough because Dictation keys this component by the
  // word's index: every new word mounts a new field and gets the focus. Without that key the focus
  // would be set for the first word only.
  useLayoutEffect(write, []);
  // A page that comes back from under a dialog is in reach when it is drawn again.
  useUncovered(() => void requestAnimationFrame(write));
  return (
    <article className={css.word}>
      <p>{word.questionTextTitle}</p>
      <div className={css.sound}>
        <WordPlayer word={word} size="large" />
        <PlayedTime word={word} />
      </div>
      <div className={css.answer}>
        <WordField
          word={word}
          ref={field}
          placeholder="请在此处输入你的答案"
          onEnter={() => runner.toNext()}
        />
        <Button
          className={css.next}
          // The keyboard stays up for the next word.
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => runner.toNext()}
        >
          {isLast ? '完成' : '下一词'}
        </Button>
      </div>
    </article>
  );
};

const Summary = () => (
  <ol className={css.words}>
    {useController(DictationController).item.writeList.map((word) => (
      <li key={word.index}>
        <WordPlayer word={word} />
        <WordField word={word} aria-label={`第${word.index + 1}词`} />
        <Picture name="exercise/edit_pencil" className={css.pencil} />
      </li>
    ))}
  </ol>
);

/**
 * The rings share one runner and one player. progressOf compares the writeId with what is playing,
 * so only the word that sounds shows progress and the others stay at 0.
 */
const WordPlayer = ({ word, size }: { word: ExerciseWrite; size?: 'large' }) => {
  const { runner } = useController(DictationController);
  return (
    <RingButton
      label="播放"
      icon="exercise/player_horn"
      size={size}
      progress={() => runner.progressOf(word)}
      onTap={() => runner.toggle(word)}
    />
  );
};

/**
 * An observer of its own, so that the moving time redraws this text and not the field beside it.
 */
const PlayedTime = observer(({ word }: { word: ExerciseWrite }) => {
  const { runner } = useController(DictationController);
  const { originalAudioDuration: duration } = word;
  // The progress is a share from 0 to 1: at 0.5 of a duration of 3000, the first time is that of
  // 1500.
  return `${clockTime(runner.progressOf(word) * duration)}/${clockTime(duration)}`;
});

/**
 * WordField sets the value and the change handler itself, so callers can't hand in others.
 */
type FieldProps = Omit<ComponentProps<typeof AnswerField>, 'value' | 'onChange'>;

const WordField = observer(({ word, ...rest }: FieldProps & { word: ExerciseWrite }) => (
  <AnswerField
    className={css.field}
    value={word.answers[0] ?? ''}
    onChange={(text) => {
      // Puts a new list in place of the old one, as a word has a single answer. A field that was
      // emptied leaves an empty string, which the runner treats like no answer at all.
      word.answers = [text];
    }}
    {...rest}
  />
));
