/*
 * Chooses between the plain text of a unit and the text marked word by word, depending on whether
 * there are scores to colour it with.
 */
import { observer } from 'mobx-react-lite';
import { ReadMarkParagraph } from '@/answering/widgets/ReadMarkParagraph';
import { MarkupText } from '@/ui/MarkupText';
import { type ExerciseRecord, isScored } from '../../../model/records';

interface Props {
  unit: ExerciseRecord;
  className?: string;
  withTenths?: boolean;
}

/** The text of a unit; once it was read, each word in the colour of its score. */
export const UnitText = observer(({ unit, className, withTenths }: Props) => {
  const { recordText, recordType, recordResult } = unit;
  // An alpha record counts as one word with the score of the whole: B at 80 gives one word at 80.
  // Other types may have no words even when scored, and then stay plain.
  const words =
    recordType === 'alpha'
      ? [{ text: recordText, score: recordResult.score }]
      : (recordResult.words ?? []);
  if (!isScored(unit) || !words.length) {
    return (
      <p className={className}>
        <MarkupText text={recordText} />
      </p>
    );
  }
  return (
    <ReadMarkParagraph
      words={words}
      text={recordText}
      className={className}
      withTenths={withTenths}
    />
  );
});
