import { ImageNormal } from '@/ui/ImageNormal';
import { Picture } from '@/ui/Picture';
import { useMedia } from './mediaSource';
import css from './QuestionPicture.module.css';

interface Props {
  name: string;
  /** Nobody can answer without it: a question that has none lacks it. */
  isNeeded?: boolean;
}

/** A picture of the question, as wide as there is room. The student is told when it can't be shown. */
export function QuestionPicture({ name, isNeeded }: Props) {
  const source = useMedia(name);
  if (source) {
    return <ImageNormal name={source} isFile className={css.picture} instead={<Missing />} />;
  }
  return (name || isNeeded) && <Missing />;
}

const Missing = () => (
  <span className={css.missing}>
    <Picture name="topic/picture_missing" className={css.icon} />
    图片加载失败
  </span>
);
