import { useMedia } from '@/answering/widgets/mediaSource';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { Picture } from '@/ui/Picture';
import css from './MatchPicture.module.css';

/** Without the picture there is nothing to match, so the student is told when it is missing. */
export const MatchPicture = ({ name }: { name: string }) =>
  useMedia(name) ? (
    <QuestionPicture name={name} />
  ) : (
    <p className={css.missing}>
      <Picture name="topic/picture_missing" className={css.icon} />
      图片加载失败
    </p>
  );
