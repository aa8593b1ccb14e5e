import { Picture } from '@/ui/Picture';
import css from './FrameButton.module.css';

interface Props {
  text: string;
  icon: string;
  onTap: () => void;
  color?: string;
}

/** A small labelled button on the right of a title bar. */
const FrameButton = ({ text, icon, onTap, color }: Props) => (
  <button type="button" className={css.button} style={{ color }} onClick={onTap}>
    {text}
    <Picture name={icon} className={css.icon} />
  </button>
);

export const SheetButton = (props: Pick<Props, 'onTap' | 'color'>) => (
  <FrameButton text="答题卡" icon="base/answer_sheet_icon" {...props} />
);

/** Leads to the information that a student can send along with a complaint. */
export const FeedbackButton = (props: Pick<Props, 'onTap' | 'color'>) => (
  <FrameButton text="反馈" icon="base/feedback_icon" {...props} />
);
