import { useEffect, useState } from 'react';
import css from './Picture.module.css';

/** The app's own drawings, by group and name. They take their colours from the edition. */
const sources = import.meta.glob<string>('./pictures/**/*.svg', {
  query: '?raw',
  import: 'default',
});
const loaded = new Map<string, string>();

export const isPicture = (name: string) => `./pictures/${name}.svg` in sources;

interface Props {
  name: string;
  className?: string;
  /** What the picture says to someone who can't see it; most only decorate. */
  label?: string;
}

/** Shows nothing for an empty name. */
export function Picture({ name, className = '', label }: Props) {
  const [drawing, setDrawing] = useState(() => loaded.get(name));
  useEffect(() => {
    const load = sources[`./pictures/${name}.svg`];
    setDrawing(loaded.get(name));
    if (!load || loaded.has(name)) return;
    let current = true;
    void load().then((source) => {
      loaded.set(name, source);
      if (current) setDrawing(source);
    });
    return () => {
      current = false;
    };
  }, [name]);
  if (!name) return null;
  return (
    <span
      className={`${css.picture} ${className}`}
      {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: the drawings are files of this project
      dangerouslySetInnerHTML={{ __html: drawing ?? '' }}
    />
  );
}
