import { onAbort } from '@/platform/abort';
import { nav, useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import css from './PauseDialog.module.css';

/**
 * Stands over a paused practice until the student goes on or wants to leave. `news` are what has
 * happened meanwhile.
 */
export async function showPauseDialog(
  signal: AbortSignal,
  news?: string,
): Promise<'continue' | 'exit'> {
  const route = nav.open<'continue' | 'exit'>(<PauseDialog news={news} />, {
    layer: 'dialog',
    barrier: 'var(--barrier)',
    cancelable: false,
  });
  onAbort(signal, () => route.close());
  return (await route.result) ?? 'continue';
}

function PauseDialog({ news }: { news?: string }) {
  const route = useRoute<'continue' | 'exit'>();
  return (
    <section className={css.choices} role="dialog" aria-modal aria-label="暂停">
      {news && <p>{news}</p>}
      <Button onClick={() => route.close('continue')}>继续答题</Button>
      <Button look="outline" className={css.exit} onClick={() => route.close('exit')}>
        退出训练
      </Button>
    </section>
  );
}
