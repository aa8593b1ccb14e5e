import type { ReactNode } from 'react';
import { LoadingAnimationWidget, LoadingStill, type LoadingType } from '@/ui/LoadingAnimation';
import { Picture } from '@/ui/Picture';
import type { AbilityState } from './ChatAbilities';
import css from './ChatCellTip.module.css';

/** What a student can do with a sentence, side by side under it. */
export const ChatCellTip = ({ children }: { children: ReactNode }) => (
  <div className={css.bar}>{children}</div>
);

interface TipProps {
  /** What a tap does, for those who can't see the icon. */
  label: string;
  onTap: () => void;
  children: ReactNode;
}

export const Tip = ({ label, onTap, children }: TipProps) => (
  <button type="button" className={css.tip} aria-label={label} onClick={onTap}>
    {children}
  </button>
);

/** Reads the sentence aloud. */
export const ReadAloudTip = ({ state, onTap }: { state: AbilityState; onTap: () => void }) => (
  <Tip label="AI朗读" onTap={onTap}>
    <b>AI</b>
    <SoundIcon type="rightHorn" state={state} />
  </Tip>
);

/** A drawing that takes the edition's colour once the student has what it stands for. */
export function TipIcon({ name, state }: { name: string; state: AbilityState }) {
  if (state === 'loading') return <WaitingPoints />;
  return (
    <span className={css.icon} data-on={state === 'on'}>
      <Picture name={name} />
    </span>
  );
}

/** Stands still until the sound is heard. */
export function SoundIcon({ type, state }: { type: LoadingType; state: AbilityState }) {
  if (state === 'loading') return <WaitingPoints />;
  return (
    <span className={css.icon}>
      {state === 'on' ? (
        <LoadingAnimationWidget type={type} width={20} height={20} />
      ) : (
        <LoadingStill type={type} />
      )}
    </span>
  );
}

/** A sentence with its horn, which never stands alone in a line. */
export const HeardSentence = ({ text, state }: { text: string; state: AbilityState }) => (
  <>
    <span className={css.heard}>{text}</span>
    <SoundIcon type="rightHorn" state={state} />
  </>
);

export const WaitingPoints = () => <LoadingAnimationWidget type="point" height={16} />;
