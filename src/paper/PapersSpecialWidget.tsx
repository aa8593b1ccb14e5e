/*
 * Draws a card for each configured drill, which opens the drill page with the kinds that it stands
 * for. The table `drills` decides what can be drawn: configured keys without an entry in it are
 * passed over, so a new card needs an entry here as well.
 */
import { nav } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { SectionTitle } from '@/ui/SectionTitle';
import css from './PapersSpecialWidget.module.css';

/** The drills that the configuration may put on the tab, and which kinds each card opens. */
const drills = {
  special_spoken: {
    title: '听说专项',
    subtitle: '专项练习，精准提升 >',
    picture: 'paper/paper_spoken_special',
    background: 'var(--base-color19)',
    from: [1, 2],
  },
  special_write: {
    title: '笔试专项',
    subtitle: 'AI写作，智能批改 >',
    picture: 'paper/paper_write_special',
    background: 'var(--write-special-gradient)',
    from: [3],
  },
};
/**
 * `Object.hasOwn` leaves out inherited names such as "toString", which `in` would accept. As a
 * type guard it lets the filtered keys index the table.
 */
const isDrill = (key: string): key is keyof typeof drills => Object.hasOwn(drills, key);

/** The ways to the special drills, in the order of the configuration. */
export function PapersSpecialWidget({ paperModule }: { paperModule: readonly string[] }) {
  // Of "paper" and "special_write" just the second stays. With none left, the heading goes too.
  const keys = paperModule.filter(isDrill);
  if (!keys.length) return null;
  return (
    <section className={css.section}>
      <SectionTitle>专项突破</SectionTitle>
      <div className={css.cards}>
        {keys.map((key) => {
          const { title, subtitle, picture, background, from } = drills[key];
          return (
            <button
              key={key}
              type="button"
              className={css.card}
              style={{ background }}
              onClick={() => nav.push('/special/main', { from })}
            >
              <b>{title}</b>
              {subtitle}
              <Picture name={picture} className={css.picture} />
            </button>
          );
        })}
      </div>
    </section>
  );
}
