import { numberFor } from '@/answering/numbering';
import { inView } from '@/ui/inView';
import type { TopicRecord } from '../../../model/records';
import { MainText } from './MainText';
import css from './QuestionList.module.css';

interface Props {
  records: readonly TopicRecord[];
  /** The place of the one that is being asked; none while the student reads them all. */
  current?: number;
  /** Shows the current one alone. */
  single?: boolean;
  /** Without their texts only the numbers are left. */
  showTexts?: boolean;
  /** Under each text stands what helps to answer it. */
  withTips?: boolean;
}

/** The sub-questions of a spoken question; the current one stands out. */
export function QuestionList(props: Props) {
  const { records, current, single = false, showTexts = true, withTips } = props;
  const textOf = (record: TopicRecord) => {
    const { recordText, recordTextTitle } = record;
    const text = withTips ? `${recordText}\n${recordTextTitle}` : recordText;
    return numberFor(record, 'answer') + (showTexts ? text : '');
  };
  if (single || records.length === 1) {
    const alone = records[records.length === 1 ? 0 : (current ?? -1)];
    return alone && <MainText text={textOf(alone)} />;
  }
  return (
    <ol className={css.list}>
      {records.map((record, at) => (
        <li
          key={record.recordId}
          ref={at === current ? inView : undefined}
          aria-current={at === current}
        >
          {textOf(record)}
        </li>
      ))}
    </ol>
  );
}
