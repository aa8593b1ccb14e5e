/** What stands where there is nothing else to show: still loading, failed, or empty. */
import type { ReactNode } from 'react';
import { Button } from './Button';
import css from './defaultPages.module.css';
import { Picture } from './Picture';

export function LoadingMark({ text }: { text?: string }) {
  return (
    <output className={css.box}>
      <svg className={css.spinner} width="36" height="36" viewBox="0 0 36 36" aria-label="加载中">
        {[0, 45, 90, 135, 180, 225, 270, 315].map((angle) => (
          <path
            key={angle}
            d="M18 4v7"
            stroke="currentColor"
            strokeWidth="3"
            strokeLinecap="round"
            opacity={(angle + 45) / 360}
            transform={`rotate(${angle} 18 18)`}
          />
        ))}
      </svg>
      {text}
    </output>
  );
}

interface NetworkErrorProps {
  /** What went wrong, where anybody has said it. */
  text?: string;
  onTap: () => void;
}

export function NetworkError({ text, onTap }: NetworkErrorProps) {
  return (
    <div className={css.box}>
      <Picture name="base/network_error" />
      <p className={css.message} role="alert">
        {text || '呀，页面走丢了~'}
      </p>
      <Button className={css.way} onClick={onTap}>
        重新加载
      </Button>
    </div>
  );
}

interface DefaultPageProps {
  text: string;
  image?: string;
  /** A way on, for pages that offer one. */
  buttonText?: string;
  onTap?: () => void;
  /** What else can be done. */
  children?: ReactNode;
}

export function DefaultPage({
  text,
  image = 'common/common_default_page_logo',
  buttonText,
  onTap,
  children,
}: DefaultPageProps) {
  return (
    <div className={css.box}>
      <Picture name={image} />
      <p className={css.message}>{text}</p>
      {buttonText && (
        <Button className={css.way} onClick={onTap}>
          {buttonText}
        </Button>
      )}
      {children}
    </div>
  );
}
