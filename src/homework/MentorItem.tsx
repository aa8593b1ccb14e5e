import { showLeftTime } from '@/base/text';
import { Picture } from '@/ui/Picture';
import { isDoing, openMentor } from './engine';
import css from './MentorItem.module.css';
import { iconOf, SendBackMark } from './marks';
import type { Mentor } from './mentor';

interface Props {
  mentor: Mentor;
  /** What the statistics call the list. */
  from: string;
}

/** A homework in a list: what it is, what has become of it, how long there is left; a tap opens it. */
export const MentorItem = ({ mentor, from }: Props) => (
  <button type="button" className={css.item} onClick={() => openMentor(mentor, from)}>
    <Picture name={iconOf(mentor)} className={css.icon} />
    <span className={css.text}>
      <span className={css.title}>
        <span className={css.name}>{mentor.name}</span>
        <HwStateWidget mentor={mentor} />
      </span>
      <span className={css.left}>
        {mentor.leftTime >= 0 && '剩余时间：'}
        {showLeftTime(mentor.leftTime)}
      </span>
    </span>
    <Picture name="home/home_mentor_item_right" className={css.arrow} />
  </button>
);

function HwStateWidget({ mentor }: { mentor: Mentor }) {
  if (mentor.hwState === 'sendBack') return <SendBackMark />;
  return isDoing(mentor) ? null : <span className={css.fresh}>NEW</span>;
}
