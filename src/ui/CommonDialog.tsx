import type { ReactNode } from 'react';
import { onAbort } from '@/platform/abort';
import { nav, useRoute } from '@/platform/nav';
import { Button } from './Button';
import { CloseButton } from './CloseButton';
import css from './CommonDialog.module.css';

export interface CommonDialogOptions {
  title?: string;
  content: ReactNode;
  contentAlign?: 'center' | 'left';
  confirmContent: string;
  /** Text of the second button. There is none when this is null. */
  cancelContent?: string | null;
  confirmStyle?: ButtonStyle;
  cancelStyle?: ButtonStyle;
  showClose?: boolean;
  /** Whether the back key closes the dialog; a tap beside it never does. */
  cancelable?: boolean;
  /** Address of a picture strip above the title. */
  dialogTopBg?: string;
}

export interface ButtonStyle {
  background?: string;
  color?: string;
}

interface ShowOptions extends CommonDialogOptions {
  /** What the second button does in place of closing: the dialog stays, also below a page. */
  onCancel?: () => void;
}

/** How a dialog was closed; nothing when the back key did it. */
type DialogChoice = 'confirm' | 'cancel' | 'close';

/** Shows the dialog and waits for the student's choice. An abort closes it without one. */
export function showCommonDialog(
  options: ShowOptions,
  signal?: AbortSignal,
): Promise<DialogChoice | undefined> {
  const route = nav.open<DialogChoice>(<DialogRoute {...options} />, {
    layer: 'dialog',
    barrier: 'var(--barrier)',
    cancelable: options.cancelable,
  });
  onAbort(signal, () => route.close());
  return route.result;
}

function DialogRoute({ onCancel, ...options }: ShowOptions) {
  const route = useRoute<DialogChoice>();
  const choose = (choice: DialogChoice) => {
    if (choice === 'cancel' && onCancel) onCancel();
    else route.close(choice);
  };
  return <CommonDialog {...options} onChoice={choose} />;
}

/** The card itself, for dialogs that stand above all routes. */
export function CommonDialog({
  title,
  content,
  contentAlign = 'center',
  confirmContent,
  cancelContent = '取消',
  confirmStyle,
  cancelStyle,
  showClose,
  dialogTopBg,
  onChoice,
}: CommonDialogOptions & { onChoice: (choice: DialogChoice) => void }) {
  return (
    <section className={css.card} role="dialog" aria-modal aria-label={title ?? confirmContent}>
      {dialogTopBg && <img className={css.strip} src={dialogTopBg} alt="" />}
      {title !== undefined && <h2 className={css.title}>{title}</h2>}
      <div
        className={css.content}
        data-untitled={title === undefined}
        style={{ textAlign: contentAlign }}
      >
        {content}
      </div>
      <div className={css.buttons}>
        {cancelContent !== null && (
          <Button
            look="outline"
            style={cancelStyle?.background ? { ...cancelStyle, border: 0 } : cancelStyle}
            onClick={() => onChoice('cancel')}
          >
            {cancelContent}
          </Button>
        )}
        <Button style={confirmStyle} onClick={() => onChoice('confirm')}>
          {confirmContent}
        </Button>
      </div>
      {showClose && <CloseButton onTap={() => onChoice('close')} />}
    </section>
  );
}
