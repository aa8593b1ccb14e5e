import { useEffect, useState } from 'react';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeChooseItem } from '@/answering/widgets/AnalyzeChooseItem';
import { toast } from '@/ui/toast';
import type { AnalysisProps } from '../questionType';
import { type Comprehension, layoutOf } from './item';
import { Passage } from './Passage';
import { SplitFrame } from './SplitFrame';

/** The text with one judged question at a time; the way on from the last one leads to the next text. */
export default function ComprehensionAnalysis({ item, place }: AnalysisProps<Comprehension>) {
  const { anchor, isShown, next, previous } = place;
  const [current, setCurrent] = useState(anchor);
  const layout = layoutOf(item);

  // Whoever comes back begins with the first question again.
  useEffect(() => {
    if (!isShown) setCurrent(0);
  }, [isShown]);

  const toPart = (place: number) => {
    if (item.selectList[place]) setCurrent(place);
    else if (place < 0) previous ? previous() : toast('已经是第一题了~');
    else next ? next() : toast('已经是最后一题了~');
  };
  return (
    <SplitFrame
      current={current}
      onMove={toPart}
      onPull={(isNext) => (isNext ? next : previous)?.()}
      passage={
        <AnalysisSheet title={item.topicHint.hintTitle} showBadge={item.isVip}>
          <Passage item={item} current={current} judged onBlank={setCurrent} />
        </AnalysisSheet>
      }
    >
      {item.selectList.map((question) => (
        <AnalyzeChooseItem
          key={question.selectId}
          // Options that stand in a grid are letters only, which the answers below name anyway.
          question={layout === 'grid' ? { ...question, answerIndex: [] } : question}
          layout={layout}
        />
      ))}
    </SplitFrame>
  );
}
