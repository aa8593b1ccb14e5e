/** By what the lists of homework tell one from another. */
import css from './marks.module.css';
import type { Mentor } from './mentor';

/** The teacher, or the pass mark, wants the homework done again. */
export const SendBackMark = () => <span className={css.sendBack}>退</span>;

const icons: Record<string, string> = {
  sync: 'sync',
  expa: 'exec',
  phonetic: 'phonetic',
  dubb: 'dubbing',
  summer: 'summer',
  special: 'special',
};

export function iconOf({ type, hwType }: Pick<Mentor, 'type' | 'hwType'>): string {
  const kind = Object.hasOwn(icons, type) ? icons[type] : 'exam';
  return `mentor/mentor_home_${hwType === 'holiday' ? 'holiday' : kind}`;
}
