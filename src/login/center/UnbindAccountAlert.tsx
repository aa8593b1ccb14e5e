import { edition } from '@/base/edition';
import { onAbort } from '@/platform/abort';
import { nav, useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { CloseButton } from '@/ui/CloseButton';
import css from './UnbindAccountAlert.module.css';

/** The account that a platform account is linked to: one that exists, or one made for it. */
type ConnectType = 'oldAccount' | 'newAccount';

/** Tells that a platform account isn't linked yet and asks to which it shall be. */
export function askForAccount(signal: AbortSignal): Promise<ConnectType | undefined> {
  const route = nav.open<ConnectType>(<UnbindAccountAlert />, {
    layer: 'dialog',
    barrier: 'var(--barrier)',
  });
  onAbort(signal, () => route.close());
  return route.result;
}

function UnbindAccountAlert() {
  const route = useRoute<ConnectType>();
  const { appName } = edition;
  return (
    <section className={css.card} role="dialog" aria-modal aria-labelledby="unbound">
      <CloseButton onTap={() => route.close()} />
      <h2 id="unbound">未检测到平台关联账号</h2>
      <p>检测到该账号还未关联{appName}平台账号，你可以选择：</p>
      <Button onClick={() => route.close('oldAccount')}>关联已有{appName}账号</Button>
      <Button onClick={() => route.close('newAccount')}>生成新{appName}账号</Button>
    </section>
  );
}
