import { useRoute } from '@/platform/nav';
import { HeaderHistory } from '@/ui/HeaderHistory';
import { Picture } from '@/ui/Picture';
import css from './HistoryBar.module.css';

interface Props {
  title: string;
  /** What the way to the history is called, where it isn't the usual one. */
  history?: { text: string; icon: string };
  onHistory: () => void;
}

/** The bar of a page with a history. */
export function HistoryBar({ title, history, onHistory }: Props) {
  const route = useRoute();
  return (
    <header className={css.bar}>
      <button
        type="button"
        className={css.back}
        aria-label={`返回，${title}`}
        onClick={() => route.close()}
      >
        <Picture name="base/back" />
        <h1>{title}</h1>
      </button>
      <HeaderHistory {...history} onTap={onHistory} />
    </header>
  );
}
