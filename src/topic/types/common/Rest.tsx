import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import type { TopicBreakItem } from '../../model/records';
import css from './Rest.module.css';

/** What stands on the page while the student rests. */
export const Rest = ({ showImgAndAudio, imgUrl }: TopicBreakItem) => (
  <div className={css.rest}>{showImgAndAudio && <QuestionPicture name={imgUrl} />}</div>
);
