import { observer } from 'mobx-react-lite';
import { BaseConstants, edition } from '@/base/edition';
import { openWebPage } from '@/ui/WebPage';
import css from './login.module.css';

const policies = [
  { name: '用户服务协议', url: BaseConstants.serviceAgreement },
  { name: '隐私保护政策', url: BaseConstants.privacyPolicy },
  { name: '儿童隐私政策', url: BaseConstants.childPrivacyPolicy },
];

interface Props {
  form: { agreed: boolean };
}

/** The foot of the sign-in pages: the agreement with its tick, and the edition's filing line. */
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
        {policies.map(({ name, url }, at) => (
          <span key={name}>
            {at > 0 && '、'}
            <button
              type="button"
              className={css.link}
              onClick={() => openWebPage(url, { title: name })}
            >
              《{name}》
            </button>
          </span>
        ))}
      </p>
    </div>
    <p className={css.record}>{edition.educationNum}</p>
  </footer>
));
