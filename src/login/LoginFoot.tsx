/*
 * Draws the tick for the agreement with links to the policies and, in some editions, buttons to
 * sign in by a scan or to register. The tick is kept in the `form` that the page passes in, so
 * page and foot share one value. Both buttons look at it when they are tapped.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { edition, isEdition, policyPages } from '@/base/edition';
import { lazyView, nav, useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { PolicyLink } from '@/ui/PolicyLink';
import { scanCode } from '@/ui/scan/ScanPage';
import { toast } from '@/ui/toast';
import { handleScanResult } from './center/centerLogin';
import css from './login.module.css';

const BookRegisterPage = lazyView(() => import('./register/BookRegisterPage'));

const policies = [
  { title: '用户服务协议', url: policyPages.serviceAgreement },
  { title: '隐私保护政策', url: policyPages.privacyPolicy },
  { title: '儿童隐私政策', url: policyPages.childPrivacyPolicy },
];

interface Props {
  /**
   * The foot writes to this object as well as reading it, so `agreed` has to be observable, or the
   * box would not redraw when ticked.
   */
  form: { agreed: boolean };
}

/**
 * Settled once, as the module loads; an edition named in neither line gets no buttons.
 */
const showScanLogin = isEdition('nubo', 'quillo', 'pagella');
const showRegister = isEdition('pellin');

/** The foot of the sign-in pages: the agreement, other ways in, and the edition's filing line. */
export const LoginFoot = observer(({ form }: Props) => (
  <footer className={css.foot}>
    <div className={css.agreement}>
      <input
        type="checkbox"
        className={css.tick}
        aria-label="我已阅读并同意"
        checked={form.agreed}
        onChange={(event) => {
          form.agreed = event.target.checked;
        }}
      />
      <p>
        我已阅读并同意
        {policies.map((policy, at) => (
          <Fragment key={policy.title}>
            {at > 0 && '、'}
            <PolicyLink {...policy} />
          </Fragment>
        ))}
      </p>
    </div>
    {(showScanLogin || showRegister) && <Entries form={form} />}
    <p className={css.record}>{edition.educationNum}</p>
  </footer>
));

function Entries({ form }: Props) {
  const route = useRoute();
  // Makes a click handler out of an action: the tick is checked at the tap, and without it a toast
  // appears and `open` does not run.
  const agreed = (open: () => void) => () => (form.agreed ? open() : toast('请先同意隐私协议'));
  const scanLogin = async () => {
    const text = await scanCode();
    // A scan can end without a text, or after the student has left this page; the result is
    // dropped in both cases.
    if (text && route.isOpen) handleScanResult(text, route);
  };
  return (
    <div className={css.entries}>
      {showScanLogin && (
        <button type="button" onClick={agreed(() => void scanLogin())}>
          <Picture name="login/scan_icon" />
          扫码登录
        </button>
      )}
      {showRegister && (
        <button type="button" onClick={agreed(() => nav.open(<BookRegisterPage />))}>
          <Picture name="login/register_icon" />
          自主注册
        </button>
      )}
    </div>
  );
}
