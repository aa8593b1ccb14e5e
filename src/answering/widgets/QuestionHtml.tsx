import DOMPurify from 'dompurify';
import parse, { type DOMNode, Element, Text } from 'html-react-parser';
import { Fragment, type ReactNode, useMemo } from 'react';
import css from './QuestionHtml.module.css';
import { QuestionPicture } from './QuestionPicture';

interface Props {
  html: string;
  /** What stands in place of the blanks, by their places; without it they are gaps. */
  blankAt?: (place: number) => ReactNode;
}

/** A text of a question with its formatting and its pictures. */
export function QuestionHtml({ html, blankAt }: Props) {
  const clean = useMemo(() => DOMPurify.sanitize(html, allowed), [html]);
  let blanks = 0;
  const replace = (node: DOMNode) => {
    if (!(node instanceof Element)) return undefined;
    if (node.name === 'img') return <QuestionPicture name={node.attribs.src ?? ''} />;
    if (!blankAt || !isBlank(node)) return undefined;
    blanks += 1;
    return <Fragment>{blankAt(blanks - 1)}</Fragment>;
  };
  return (
    <div className={css.text} data-plain={!blocks.test(clean)}>
      {parse(clean, { replace })}
    </div>
  );
}

const allowed = {
  ALLOWED_TAGS:
    'p div span br b strong i em u s del sub sup h1 h2 h3 h4 h5 h6 ul ol li table tbody thead tr th td img'.split(
      ' ',
    ),
  ALLOWED_ATTR: ['src', 'style', 'align', 'colspan', 'rowspan'],
  // A picture is the name of a file, or a web address.
  ALLOWED_URI_REGEXP: /^(?:https?:\/\/|(?!\/\/|[a-z][a-z\d+.-]*:))/i,
};

/** Only a text without any of these has lines of its own. */
const blocks = /<(p|div|br|h\d|li|tr)\b/;

const isBlank = ({ name, children: [child] }: Element) =>
  name === 'u' && child instanceof Text && /^[ \u00a0]{6}$/.test(child.data);
