import type { Mentor } from '@/base/homework';
import { showLeftTime } from '@/base/text';
import { Picture } from '../Picture';
import css from './MentorItem.module.css';

interface Props {
  mentor: Mentor;
  /** The student has begun it on this device. */
  isDoing: boolean;
  /** How much room a long name gets. */
  nameLines?: number;
  onTap: () => void;
}

/** A homework in a list: what it is, what has become of it, and how long there is left. */
export const MentorItem = ({ mentor, isDoing, nameLines = 1, onTap }: Props) => (
  <button type="button" className={css.item} onClick={onTap}>
    <Picture name={iconOf(mentor)} className={css.icon} />
    <span className={css.text}>
      <span className={css.title}>
        <span className={css.name} style={{ WebkitLineClamp: nameLines }}>
          {mentor.name}
        </span>
        <HwStateWidget mentor={mentor} isDoing={isDoing} />
      </span>
      <span className={css.left}>剩余时间：{showLeftTime(mentor.leftTime)}</span>
    </span>
    <Picture name="home/home_mentor_item_right" className={css.arrow} />
  </button>
);

function HwStateWidget({ mentor, isDoing }: Pick<Props, 'mentor' | 'isDoing'>) {
  if (mentor.hwState === 'sendBack') return <span className={css.sendBack}>退</span>;
  return isDoing ? null : <span className={css.fresh}>NEW</span>;
}

const icons: Record<string, string> = {
  sync: 'sync',
  expa: 'exec',
  phonetic: 'phonetic',
  dubb: 'dubbing',
  summer: 'summer',
  special: 'special',
};

function iconOf({ type, hwType }: Mentor): string {
  const kind = Object.hasOwn(icons, type) ? icons[type] : 'exam';
  return `mentor/mentor_home_${hwType === 'holiday' ? 'holiday' : kind}`;
}
