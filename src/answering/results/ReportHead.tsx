/*
 * Renders the head of a report: the score out of its full marks, then a converted score, the time
 * and a legend where they apply. A number appears only once the report is both submitted and
 * scored; until then words stand in its place, and the full marks stay beside them.
 */
import type { ReactNode } from 'react';
import { isNotEmpty, showTime } from '@/base/text';
import { isScored, isSubmitted, type Report } from './parts';
import css from './ReportHead.module.css';

interface Props {
  report: Report;
  /**
   * Switches the line with the time on. With `isSubmit` 0 that line reads 0秒, whatever `time`
   * holds.
   */
  hasTime: boolean;
  /** What the colours stand for. */
  legend?: ReactNode;
}

/** The total at a glance. */
export function ReportHead({ report, hasTime, legend }: Props) {
  return (
    <header className={css.head}>
      <div className={css.total}>
        <p className={css.score}>
          {isSubmitted(report) && isScored(report) ? (
            <>
              <strong>{report.score}</strong>分
            </>
          ) : (
            <strong className={css.words}>{isSubmitted(report) ? '评分中' : '未做'}</strong>
          )}
          <span>/{report.allScore}分</span>
        </p>
        {isNotEmpty(report.convertScore) && (
          <p className={css.line}>
            折算后分数：<b>{report.convertScore}</b>分/{report.convertAllScore}分
          </p>
        )}
        {hasTime && (
          <p className={css.line}>
            用时：<b>{report.isSubmit === 0 ? '0秒' : showTime(report.time)}</b>
          </p>
        )}
      </div>
      {legend && <p className={css.legend}>{legend}</p>}
    </header>
  );
}
