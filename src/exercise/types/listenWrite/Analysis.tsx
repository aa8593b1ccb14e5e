/*
 * Draws the analysis of a listening question with gaps: the recording, the pictures and texts that
 * belong to it, then a block for each entry of writeList. In the article a gap gets only its
 * number, by which the student finds the block below with the own and the correct answer.
 */
import { numberFor } from '@/answering/numbering';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzedAnswer } from '@/answering/widgets/AnalyzedAnswer';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { BlankText } from '@/answering/widgets/BlankText';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import type { ExerciseWrite } from '../common/listening/exerciseWrite';
import css from './Analysis.module.css';
import { type ExerciseModelCommonWrite, partsOf } from './item';

export default function ListenWriteAnalysis({ item }: { item: ExerciseModelCommonWrite }) {
  // The order of writeList counts: the gap at place 2 of the article takes its number from
  // writeList[2], and a gap past the end of the list gets no hint.
  const { topicTitle, optionText, optionPic, writeList } = item;
  // partsOf gives a record even where the item's list is empty, so the fields below are read
  // without a check.
  const { hint, original } = partsOf(item);
  return (
    <AnalysisSheet title={hint.hintTitle || topicTitle}>
      <AnalyzeListenOriginalText text={original.originalText} audio={original.originalAudioUrl} />
      {(original.picReplyShow || original.picAnalyzeShow) && (
        <QuestionPicture name={original.originalImageUrl} />
      )}
      {optionText && <p className={css.text}>{optionText}</p>}
      <QuestionPicture name={optionPic} />
      {original.articleText && (
        <p className={css.text}>
          <BlankText
            text={original.articleText}
            blankAt={(at) => ({ hint: writeList[at] && numberFor(writeList[at], 'analysis') })}
          />
        </p>
      )}
      {writeList.map((write) => (
        <AnalyzedWrite key={write.writeId} write={write} />
      ))}
    </AnalysisSheet>
  );
}

function AnalyzedWrite({ write }: { write: ExerciseWrite }) {
  // The first list in correctAns is joined with slashes: [['color', 'colour']] shows as
  // color/colour, and no list at all gives an empty text.
  const { questionTextTitle, judgeAnswer, correctAns, analyze } = write;
  // Without a judged answer this is undefined; the comparison with true then makes isRight false.
  const own = judgeAnswer?.[0];
  return (
    <AnalyzedAnswer
      id={write.writeId}
      own={own?.txt}
      isRight={own?.isRight === true}
      correct={correctAns[0]?.join('/') ?? ''}
      analyze={analyze}
    >
      <p className={css.text}>
        <BlankText text={numberFor(write, 'analysis') + questionTextTitle} blankAt={() => ({})} />
      </p>
    </AnalyzedAnswer>
  );
}
