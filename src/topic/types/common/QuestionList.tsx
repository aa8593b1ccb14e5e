import { numberFor } from '@/answering/numbering';
import { inView } from '@/ui/inView';
import type { TopicRecord } from '../../model/records';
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
  /** How the current one stands out from the others, which are grey. */
  mark?: 'blue' | 'bold' | 'none';
}

/** The sub-questions of a spoken question; the current one stands out. */
export function QuestionList(props: Props) {
  const { records, current, single = false, showTexts = true, withTips, mark = 'blue' } = props;
  const isAlone = single || records.length === 1;
  const textOf = ({ recordText, recordTextTitle }: TopicRecord) =>
    withTips ? `${recordText}\n${recordTextTitle}` : recordText;
  return (
    <ol className={css.list} data-mark={isAlone ? 'none' : mark}>
      {records.map((record, at) => {
        const isCurrent = at === current;
        if (single && !isCurrent && records.length > 1) return null;
        return (
          <li key={record.recordId} ref={isCurrent ? inView : undefined} aria-current={isCurrent}>
            {numberFor(record, 'answer') + (showTexts ? textOf(record) : '')}
          </li>
        );
      })}
    </ol>
  );
}
