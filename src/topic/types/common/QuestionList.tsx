import { numberFor, type TopicRecord } from '../../model/records';
import css from './QuestionList.module.css';

interface Props {
  records: readonly TopicRecord[];
  /** The place of the current one. */
  current: number;
  /** Shows the current one alone. */
  single: boolean;
  /** Without their texts only the numbers are left. */
  showTexts: boolean;
}

/** The sub-questions of a spoken question; the current one stands out. */
export function QuestionList({ records, current, single, showTexts }: Props) {
  const isAlone = single || records.length === 1;
  return (
    <ol className={isAlone ? css.alone : css.list}>
      {records.map((record, at) => {
        const isCurrent = at === current;
        if (isAlone && !isCurrent) return null;
        return (
          <li
            key={record.recordId}
            ref={(row) => {
              if (isCurrent && row) bringIntoView(row);
            }}
            aria-current={isCurrent}
          >
            {numberFor(record, 'answer') + (showTexts ? record.recordText : '')}
          </li>
        );
      })}
    </ol>
  );
}

/** A text that is longer than the page is read from its beginning. */
const bringIntoView = (row: HTMLElement) =>
  row.scrollIntoView({ block: row.offsetHeight > window.innerHeight / 2 ? 'start' : 'center' });
