import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { RecordArea } from '@/answering/frame/RecordArea';
import type { StepRunner } from '@/answering/StepRunner';
import { topicManager } from '../../TopicManager';
import css from './StepBody.module.css';

interface Props {
  title?: string;
  text?: string;
  /** Paragraphs under the text; empty ones are left out. */
  lines?: readonly string[];
  children?: ReactNode;
  runner: StepRunner;
}

/** The common look of a step: what to do, what to read, and the record area while the student speaks. */
export const StepBody = observer(({ title, text, lines = [], children, runner }: Props) => (
  <>
    {title && <h2 className={css.title}>{title}</h2>}
    <div className={css.content}>
      {text && <p>{text}</p>}
      {lines.filter(Boolean).map((line) => (
        <p key={line}>{line}</p>
      ))}
      {children}
    </div>
    {runner.current?.do === 'record' && (
      <RecordArea
        recording={runner.recording}
        canFinish={topicManager.delver?.answerMode !== 'examination'}
      />
    )}
  </>
));
