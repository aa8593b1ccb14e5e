/*
 * Renders the rows for a phone number and its code, with a button that requests the code. Both
 * fields write into the PhoneCode passed in, so the caller reads the input from there when the
 * form is submitted.
 */
import { observer } from 'mobx-react-lite';
import { boundTo } from '@/ui/fields';
import { LoginPhoneTextField } from '../LoginPhoneTextField';
import { TextRow } from '../TextRow';
import type { PhoneCode } from './PhoneCode';
import css from './PhoneCodeFields.module.css';

interface Props {
  /**
   * Its countdown disables the button while seconds are left; undefined before the first request
   * and 0 at the end both enable it.
   */
  entry: PhoneCode;
  phoneHint?: string;
}

/** The rows for a phone number and for the code that is sent to it. */
export const PhoneCodeFields = observer(({ entry, phoneHint = '请输入手机号' }: Props) => (
  <>
    <TextRow
      Field={LoginPhoneTextField}
      placeholder={phoneHint}
      enterKeyHint="next"
      {...boundTo(entry, 'phoneText')}
    />
    <TextRow
      placeholder="请输入验证码"
      inputMode="numeric"
      autoComplete="one-time-code"
      enterKeyHint="next"
      maxLength={6}
      {...boundTo(entry, 'codeText')}
    >
      <button
        type="button"
        className={css.code}
        disabled={!!entry.countdown.left}
        onClick={() => void entry.getCode()}
      >
        {entry.countdown.label}
      </button>
    </TextRow>
  </>
));
