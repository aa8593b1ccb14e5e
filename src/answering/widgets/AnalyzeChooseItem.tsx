/*
 * Shows one judged choice question by giving ChoiceCells, with its optional sound, to
 * AnalyzedAnswer, which adds the student's letters, the right ones and the explanation.
 */
import { AnalyzedAnswer } from './AnalyzedAnswer';
import { AudioPlayBlueRow } from './AudioPlayBlueRow';
import { ChoiceCells, type ChoiceQuestion } from './ChoiceCells';

interface Props {
  question: ChoiceQuestion & { selectId: string; questionAudioUrl?: string; analyze: string };
  layout?: 'list' | 'grid' | 'wrap';
}

/** One choice question: what the student chose, what is right, and why. */
export function AnalyzeChooseItem({ question, layout }: Props) {
  // With nothing chosen, the joined letters are an empty text, for which AnalyzedAnswer shows 未做.
  // An empty `analyze` leaves the explanation out.
  const { questionAudioUrl, selectedIndex, trueIndex, analyze } = question;
  return (
    <AnalyzedAnswer
      id={question.selectId}
      own={selectedIndex.join('，')}
      isRight={trueIndex.includes(selectedIndex[0] ?? '')}
      correct={trueIndex.join('，')}
      analyze={analyze}
    >
      <ChoiceCells question={question} layout={layout} judged>
        {questionAudioUrl && <AudioPlayBlueRow audio={questionAudioUrl} />}
      </ChoiceCells>
    </AnalyzedAnswer>
  );
}
