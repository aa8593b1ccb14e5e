import css from './Picture.module.css';

/** The app's own drawings, by group and name. They take their colours from the edition. */
const drawings = import.meta.glob<string>('./pictures/**/*.svg', {
  query: '?raw',
  import: 'default',
  eager: true,
});
const drawingOf = (name: string) => drawings[`./pictures/${name}.svg`];

export const isPicture = (name: string) => drawingOf(name) !== undefined;

interface Props {
  name: string;
  className?: string;
  /** What the picture says to someone who can't see it; most only decorate. */
  label?: string;
}

/** Shows nothing for an empty name. */
export function Picture({ name, className = '', label }: Props) {
  if (!name) return null;
  return (
    <span
      className={`${css.picture} ${className}`}
      {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: the drawings are files of this project
      dangerouslySetInnerHTML={{ __html: drawingOf(name) ?? '' }}
    />
  );
}
