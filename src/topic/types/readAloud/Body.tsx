import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/Introduction';
import { Rest } from '../common/Rest';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';

export default observer(function ReadAloudBody({ item, runner }: BodyProps<SpokenItem>) {
  const [hint] = item.topicHintList;
  const [record] = item.recordList;
  if (!hint || !record || runner.curIndex > 3) return <Rest {...item.topicBreakItem} />;
  const title = hint.hintTitle;
  if (runner.curIndex === 1) return <Introduction runner={runner} title={title} hint={hint} />;
  // In paragraph reading the text stands alone.
  const isAlone = item.biz === '2048' || hint.hintText === title;
  return (
    <StepBody runner={runner} title={title} text={isAlone ? '' : hint.hintText}>
      <p className={css.reading}>{record.recordText}</p>
    </StepBody>
  );
});
