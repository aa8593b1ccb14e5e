import { Button } from './Button';
import css from './SectionFailure.module.css';

interface Props {
  msg: string;
  onRetry: () => void;
}

/** Stands in a section that couldn't be loaded at all. */
export const SectionFailure = ({ msg, onRetry }: Props) => (
  <div className={css.failure}>
    <p role="alert">{msg || '加载失败'}</p>
    <Button look="outline" onClick={onRetry}>
      重新加载
    </Button>
  </div>
);
