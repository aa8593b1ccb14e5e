/*
 * Opens the essay's question in a dialog over the current page. The button takes the media source
 * from its surroundings and hands it on, and the dialog closes itself through its route.
 */
import { use } from 'react';
import { nav, useRoute } from '@/platform/nav';
import { CloseButton } from '@/ui/CloseButton';
import { MediaSource } from '../widgets/mediaSource';
import type { WritingTask } from './correction';
import css from './QuestionContentButton.module.css';
import { WritingQuesWidget } from './WritingQuesWidget';

/** Shows what an essay is about in a dialog. */
export function QuestionContentButton({ task }: { task: WritingTask }) {
  // The dialog isn't part of the tree returned below, so the value is read here and provided again
  // around its content.
  const mediaOf = use(MediaSource);
  const showQuestionContent = () =>
    nav.open(
      <MediaSource value={mediaOf}>
        <QuestionContent task={task} />
      </MediaSource>,
      { layer: 'dialog', barrier: 'var(--barrier)' },
    );
  // With an empty `questionText` there is no button.
  return (
    task.questionText && (
      <button type="button" className={css.button} onClick={showQuestionContent}>
        查看题目内容
      </button>
    )
  );
}

function QuestionContent({ task }: { task: WritingTask }) {
  const route = useRoute();
  return (
    <section className={css.card} role="dialog" aria-modal aria-label="题目内容">
      <WritingQuesWidget task={task} />
      <CloseButton onTap={() => route.close()} />
    </section>
  );
}
