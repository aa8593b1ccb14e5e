import { reaction } from 'mobx';
import { nav } from './Navigator';
import css from './secondTap.module.css';

/**
 * The one guard against double taps. Pages and dialogs that come up call it by themselves; whoever
 * changes what lies under the student's finger, without another page, calls it too. What asks the
 * server stands behind `busy`, which lets nothing through.
 */
export let coverLastTap: () => void = () => {};

/** How many ms the two taps of a slow double tap lie apart. */
export const doubleTap = 500;

/**
 * The second tap of a double tap is meant for what the first one hit. Where the student has just
 * tapped, a page or dialog that comes up therefore takes no taps for a moment; elsewhere it takes
 * them at once.
 */
export function catchSecondTaps(): void {
  const shield = document.createElement('div');
  shield.className = css.shield as string;
  let timer: ReturnType<typeof setTimeout>;
  const stand = () => {
    clearTimeout(timer);
    timer = setTimeout(() => shield.remove(), doubleTap);
  };
  // Whoever goes on tapping still means the same.
  shield.addEventListener('pointerdown', stand);

  let last: PointerEvent | undefined;
  const remember = (event: PointerEvent) => {
    last = event;
  };
  window.addEventListener('pointerdown', remember, true);
  coverLastTap = () => {
    if (!last) return;
    shield.style.transform = `translate(${last.clientX}px, ${last.clientY}px)`;
    document.body.append(shield);
    stand();
  };
  reaction(() => nav.top, coverLastTap);
}
