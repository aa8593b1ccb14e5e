import { observer } from 'mobx-react-lite';
import { CleanWidget, FieldBox, LoginTextField } from '@/ui/fields';
import { LoginPhoneTextField } from '../LoginPhoneTextField';
import type { PhoneCode } from './PhoneCode';
import css from './PhoneCodeFields.module.css';

interface Props {
  entry: PhoneCode;
  phoneHint?: string;
}

/** The rows for a phone number and for the code that is sent to it. */
export const PhoneCodeFields = observer(({ entry, phoneHint = '请输入手机号' }: Props) => (
  <>
    <FieldBox>
      <LoginPhoneTextField
        placeholder={phoneHint}
        enterKeyHint="next"
        value={entry.phoneText}
        onChange={(text) => {
          entry.phoneText = text;
        }}
      />
      <CleanWidget
        visible={entry.phoneText !== ''}
        onTap={() => {
          entry.phoneText = '';
        }}
      />
    </FieldBox>
    <FieldBox>
      <LoginTextField
        placeholder="请输入验证码"
        inputMode="numeric"
        autoComplete="one-time-code"
        enterKeyHint="next"
        maxLength={6}
        value={entry.codeText}
        onChange={(text) => {
          entry.codeText = text;
        }}
      />
      <CleanWidget
        visible={entry.codeText !== ''}
        onTap={() => {
          entry.codeText = '';
        }}
      />
      <button
        type="button"
        className={css.code}
        disabled={!!entry.countdown.left}
        onClick={() => void entry.getCode()}
      >
        {entry.countdown.label}
      </button>
    </FieldBox>
  </>
));
