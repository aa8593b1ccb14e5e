import css from './PolicyLink.module.css';
import { openWebPage } from './WebPage';

interface Props {
  title: string;
  url: string;
}

/** A policy that a text names. A link breaks with the lines of the text, which a button doesn't. */
export const PolicyLink = ({ title, url }: Props) => (
  <a
    href={url}
    className={css.link}
    draggable={false}
    onClick={(event) => {
      event.preventDefault();
      void openWebPage(url, { title });
    }}
  >
    《{title}》
  </a>
);
