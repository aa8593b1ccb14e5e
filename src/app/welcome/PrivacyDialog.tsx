/*
 * Puts the question of consent in a dialog route of its own and turns the way that route closes
 * into a boolean. `askForConsent` opens the dialog and waits for the route's result; the component
 * inside gets the same route from `useRoute` and closes it with true or false from its buttons.
 */
import { edition, policyPages } from '@/base/edition';
import { onAbort } from '@/platform/abort';
import { nav, useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { PolicyLink } from '@/ui/PolicyLink';
import css from './PrivacyDialog.module.css';

/** Shows what the app does with personal data and gives whether the student agrees. */
export async function askForConsent(signal: AbortSignal): Promise<boolean> {
  const route = nav.open<boolean>(<PrivacyDialog />, {
    layer: 'dialog',
    barrier: '#4c4c4c',
    cancelable: false,
  });
  // The caller's signal may abort while the question still stands. Closing with false then settles
  // the wait below, so neither the dialog nor the promise outlives its caller.
  onAbort(signal, () => route.close(false));
  // A close without a value counts as a refusal.
  return (await route.result) ?? false;
}

function PrivacyDialog() {
  const route = useRoute<boolean>();
  const { appName } = edition;
  return (
    <section className={css.card} role="dialog" aria-modal aria-labelledby="consent">
      <h2 id="consent">个人隐私保护指引</h2>
      <div className={css.text}>
        <p>欢迎您使用{appName}！</p>
        <p>
          为了更好的保障您的个人权益，在使用{appName}前，请您认真阅读
          <PolicyLink title="隐私政策" url={policyPages.privacyPolicy} />和
          <PolicyLink title="使用条款" url={policyPages.serviceAgreement} />
          的全部内容，并确认{appName}对您个人信息的处理原则。
        </p>
        <p>
          如您是未满18周岁的未成年人，请您在法定监护人的陪同下阅读
          <PolicyLink title="未成年人个人信息保护规则" url={policyPages.childPrivacyPolicy} />
          ，并在征得您的监护人同意后，方可使用我们的服务或向我们提供个人信息。
        </p>
        <p>
          当您使用{appName}
          APP时，在您同意隐私政策后，我们将进行集成SDK的初始化工作，会收集您的Mac地址、IMEI、IMSI、android_id，以保障APP正常数据统计和反馈定位。您也可以在
          <b>【我的-设置-隐私保护】</b>处查看最新的内容。
        </p>
      </div>
      <div className={css.buttons}>
        <Button look="outline" onClick={() => route.close(false)}>
          不同意并退出
        </Button>
        <Button onClick={() => route.close(true)}>同意并使用</Button>
      </div>
    </section>
  );
}
