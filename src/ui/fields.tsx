/** The input rows of the account pages: a grey box with a field, and what stands at its end. */
import { type ComponentProps, type ReactNode, useState } from 'react';
import css from './fields.module.css';

export function FieldBox({ children }: { children: ReactNode }) {
  return <div className={css.box}>{children}</div>;
}

interface TextFieldProps extends Omit<ComponentProps<'input'>, 'onChange'> {
  value: string;
  onChange: (text: string) => void;
}

export function LoginTextField({ onChange, ...rest }: TextFieldProps) {
  return (
    <input
      type="text"
      className={css.field}
      autoComplete="off"
      autoCapitalize="off"
      spellCheck={false}
      aria-label={rest.placeholder}
      onChange={(event) => onChange(event.target.value)}
      {...rest}
    />
  );
}

/** Ties a field to a text of a form: `<LoginTextField {...boundTo(form, 'name')} />`. */
export const boundTo = <Key extends string>(form: Record<Key, string>, key: Key) => ({
  value: form[key],
  onChange(text: string) {
    form[key] = text;
  },
});

/** A cross that empties the field; it is there only while there is something to empty. */
export function ClearButton({ visible, onTap }: { visible: boolean; onTap: () => void }) {
  if (!visible) return null;
  return (
    <button type="button" className={css.icon} aria-label="清除" onClick={onTap}>
      <svg width="18" height="18" viewBox="0 0 18 18" aria-hidden>
        <circle cx="9" cy="9" r="8" fill="currentColor" />
        <path d="m6 6 6 6m0-6-6 6" stroke="#fff" strokeWidth="1.6" strokeLinecap="round" />
      </svg>
    </button>
  );
}

interface EyeProps {
  open: boolean;
  onChanged: (open: boolean) => void;
}

/** Shows or hides a password. */
function EyeButton({ open, onChanged }: EyeProps) {
  return (
    <button
      type="button"
      className={css.icon}
      aria-label="显示密码"
      aria-pressed={open}
      onClick={() => onChanged(!open)}
    >
      <svg width="18" height="18" viewBox="0 0 18 18" fill="none" stroke="currentColor" aria-hidden>
        <path d="M1.5 9S4.5 4 9 4s7.5 5 7.5 5-3 5-7.5 5-7.5-5-7.5-5Z" strokeWidth="1.5" />
        <circle cx="9" cy="9" r="2.2" fill="currentColor" />
        {!open && <path d="m3 15 12-12" strokeWidth="1.5" strokeLinecap="round" />}
      </svg>
    </button>
  );
}

interface PasswordProps extends TextFieldProps {
  /** Whether the typed text may be looked at. */
  canShow?: boolean;
}

/** A whole password row. */
export function PasswordWidget({ canShow = true, ...rest }: PasswordProps) {
  const [shown, setShown] = useState(false);
  const filled = rest.value !== '';
  return (
    <FieldBox>
      <LoginTextField maxLength={20} {...rest} type={shown && canShow ? 'text' : 'password'} />
      <ClearButton visible={filled} onTap={() => rest.onChange('')} />
      {filled && canShow && <EyeButton open={shown} onChanged={setShown} />}
    </FieldBox>
  );
}
