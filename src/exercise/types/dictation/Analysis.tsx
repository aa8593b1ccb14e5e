/*
 * Lists the words of a dictation with the student's answer, the recording and the accepted
 * spellings, which are joined as in colour/color.
 */
import { AudioPlayBlueRow } from '@/answering/widgets/AudioPlayBlueRow';
import type { ExerciseWrite } from '../common/listening/exerciseWrite';
import css from './Analysis.module.css';
import type { ExerciseWordListenWrite } from './item';

/** Each word as the student wrote it, and as it is written. */
const DictationAnalysis = ({ item }: { item: ExerciseWordListenWrite }) => (
  <ol className={css.words}>
    {item.writeList.map((word) => (
      <AnalyzedWord key={word.index} word={word} />
    ))}
  </ol>
);
export default DictationAnalysis;

function AnalyzedWord({ word }: { word: ExerciseWrite }) {
  // A word has one gap, so the first judgement is its only one. Without it, or with an empty text,
  // 未作答 is shown, and the word isn't marked as right.
  const own = word.judgeAnswer?.[0];
  return (
    <li className={css.word}>
      <span className={css.number}>{word.index + 1}.</span>
      <b data-right={own?.isRight === true}>{own?.txt || '未作答'}</b>
      <p className={css.correct}>
        <AudioPlayBlueRow audio={word.originalAudioUrl} />
        正确答案：{word.correctAns[0]?.join('/')}
      </p>
    </li>
  );
}
