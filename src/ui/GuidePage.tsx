import { useState } from 'react';
import { getPreference, savePreference } from '@/platform/files';
import css from './GuidePage.module.css';
import { Picture } from './Picture';

/**
 * Pictures that explain a page, over it, one a tap; after the last one they never come back. The
 * first picture's name is the preference that remembers it.
 */
export function GuidePage({ pic }: { pic: readonly [string, ...string[]] }) {
  const [name] = pic;
  const [index, setIndex] = useState(() => (getPreference(name, false) ? pic.length : 0));
  const current = pic[index];
  if (!current) return null;

  const next = () => {
    setIndex(index + 1);
    if (index + 1 === pic.length) void savePreference(name, true);
  };
  return (
    <button type="button" className={css.guide} aria-label="下一步" onClick={next}>
      <Picture name={current} />
    </button>
  );
}
