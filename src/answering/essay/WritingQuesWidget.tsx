import { QuestionHtml } from '../widgets/QuestionHtml';
import { QuestionPicture } from '../widgets/QuestionPicture';
import type { WritingTask } from './correction';
import css from './WritingQuesWidget.module.css';

/** What an essay is about: a text and its pictures. */
export const WritingQuesWidget = ({ task }: { task: WritingTask }) => (
  <div className={css.question}>
    <QuestionHtml html={task.questionText} />
    {task.imgList.map((name) => (
      <QuestionPicture key={name} name={name} />
    ))}
  </div>
);
