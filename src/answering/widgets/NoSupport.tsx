import { Picture } from '@/ui/Picture';
import css from './NoSupport.module.css';
import { TopicTitleWidget } from './TopicTitleWidget';

/** Stands for a question that can't be shown, while answering and in the analysis. */
export default function NoSupport({ item }: { item: { topicTitle: string } }) {
  return (
    <>
      <TopicTitleWidget title={item.topicTitle} />
      <div className={css.notice}>
        <Picture name="topic/topic_analyze_no_support" />
        该题型暂不支持～
      </div>
    </>
  );
}
