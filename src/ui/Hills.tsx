import css from './Hills.module.css';

/** The end of a page that may have little on it. It stands last in a `scroller`. */
export const Hills = () => <div className={css.hills} />;
