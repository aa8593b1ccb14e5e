/*
 * Renders a fixed menu of practices, where each row opens the practice list page with its own
 * module code and text.
 */
import { nav } from '@/platform/nav';
import { Hills } from '@/ui/Hills';
import { Picture } from '@/ui/Picture';
import { TabTitle } from '@/ui/TabTitle';
import css from './PracticeMenuPage.module.css';

/**
 * The module picks the list on the page that opens and is also the React key here, so it must be
 * unique. The text labels the row and becomes that page's title.
 */
const lists = [
  { module: 'practice_phonetics', text: '音标专练', icon: 'mentor/mentor_home_phonetic' },
  { module: 'practice_dub', text: '趣味配音', icon: 'mentor/mentor_home_dubbing' },
];

/** The tab "练习": the practices that follow no textbook. */
export default function PracticeMenuPage() {
  return (
    <div className={`scroller ${css.page}`}>
      <TabTitle>练习</TabTitle>
      <div className="columns">
        {lists.map(({ module, text, icon }) => (
          <button
            key={module}
            type="button"
            className={css.row}
            onClick={() => nav.push('/oral/practice_list', { module, text })}
          >
            <Picture name={icon} />
            <span>{text}</span>
            <Picture name="home/home_mentor_item_right" />
          </button>
        ))}
      </div>
      <Hills />
    </div>
  );
}
