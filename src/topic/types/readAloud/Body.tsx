import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/Introduction';
import { Rest } from '../common/Rest';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';

export default observer(function ReadAloudBody({ item, runner }: BodyProps<SpokenItem>) {
  const [hint] = item.topicHintList;
  const title = hint?.hintTitle ?? '';
  if (runner.show === 'rest') return <Rest {...item.topicBreakItem} />;
  if (runner.show === 'introduction') {
    return <Introduction runner={runner} title={title} hint={hint} />;
  }
  // In paragraph reading the text stands alone.
  const isAlone = item.biz === '2048' || hint?.hintText === title;
  return (
    <StepBody title={title} text={isAlone ? '' : hint?.hintText}>
      <p className={css.reading}>{item.recordList[0]?.recordText}</p>
    </StepBody>
  );
});
