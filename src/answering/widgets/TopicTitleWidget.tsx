import css from './TopicTitleWidget.module.css';

interface Props {
  title: string;
  /** Marks content that is there for members only. */
  showBadge?: boolean;
  /** What the question asks for, line by line; empty lines are left out. */
  subTitles?: readonly string[];
}

/** The head of a question: its title over a line, and what it asks for. */
export function TopicTitleWidget({ title, showBadge, subTitles = [] }: Props) {
  const lines = subTitles.filter(Boolean);
  return (
    <header>
      <h2 className={css.title}>
        {title}
        {showBadge && <VipView />}
      </h2>
      {lines.length > 0 && (
        <div className={css.lines}>
          {lines.map((line) => (
            <p key={line}>{line}</p>
          ))}
        </div>
      )}
    </header>
  );
}

/** The golden mark of exclusive content. */
const VipView = () => <span className={css.badge}>专属</span>;
