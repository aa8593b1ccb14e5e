import { Picture } from '@/ui/Picture';
import css from './PartStart.module.css';

/** Opens a part of a paper. */
export const PartStart = ({ title }: { title: string }) => (
  <div className={css.start}>
    <Picture name="topic/topic_start_home_tit" className={css.picture} />
    <h2>{title}</h2>
  </div>
);
