import { ImageNormal } from '@/ui/ImageNormal';
import { useMedia } from './mediaSource';
import css from './QuestionPicture.module.css';

/** A picture of the question, as wide as there is room. Nothing when the question has none. */
export function QuestionPicture({ name }: { name: string }) {
  const source = useMedia(name);
  return source && <ImageNormal name={source} isFile className={css.picture} />;
}
