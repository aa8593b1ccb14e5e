/*
 * Puts three views of one essay side by side and keeps the tabs and the carousel in step. A tap on
 * a tab only scrolls the carousel; `current` changes when the carousel reports its selection, so
 * taps and swipes take the same path back.
 */
import useEmblaCarousel from 'embla-carousel-react';
import { useEffect, useState } from 'react';
import { TabLine } from '@/ui/TabLine';
import { SideBySide } from '../widgets/SideBySide';
import { CorrectionResultsWidget } from './CorrectionResultsWidget';
import type { WritingModel } from './correction';
import { DetailAnalyzeWidget } from './DetailAnalyzeWidget';
import { ModifyPolishWidget } from './ModifyPolishWidget';
import { NoStudentAnswer } from './parts';
import css from './WritingAnalyzeWidget.module.css';

/**
 * The order must match that of the children of `SideBySide`, as a tab's index serves as the
 * carousel's index. The label doubles as the key, so labels must differ.
 */
const tabs = ['批改结果', '详细分析', '修改润色'].map((label) => ({ key: label, label }));

/** A corrected essay in three views, to go through by their tabs or from side to side. */
export function WritingAnalyzeWidget({ essay }: { essay: WritingModel }) {
  const [viewport, pager] = useEmblaCarousel();
  const [current, setCurrent] = useState(0);

  useEffect(() => {
    // The carousel's API isn't there on the first render; the effect runs again once it is.
    if (!pager) return;
    const select = () => setCurrent(pager.selectedScrollSnap());
    pager.on('select', select);
    // `void` drops what `off` returns, because a cleanup should return nothing.
    return () => void pager.off('select', select);
  }, [pager]);

  const { content, result } = essay;
  return (
    <div className={css.essay} data-swipes>
      <TabLine
        tabs={tabs}
        selected={tabs[current]?.key ?? ''}
        onSelect={(key) => pager?.scrollTo(tabs.findIndex((tab) => tab.key === key))}
      />
      <SideBySide viewport={viewport} current={current} className={css.view}>
        <CorrectionResultsWidget essay={essay} />
        {content ? <DetailAnalyzeWidget analysis={result?.analysis} /> : <NoStudentAnswer />}
        {content ? <ModifyPolishWidget result={result} /> : <NoStudentAnswer />}
      </SideBySide>
    </div>
  );
}
