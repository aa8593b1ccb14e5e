/*
 * Draws one instant of a named film on a single reused canvas and offers that to the page's
 * scripts as `window.paint`.
 */
import { films } from '../films.ts';
import { Pen } from './pen.ts';
import { type Cues, Stage } from './stage.ts';

const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
const pen = new Pen(
  canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D,
);

/** The picture of a film at a second, as a data address. */
function paint(name: string, cues: Cues, second: number): string {
  // The cast checks nothing: a name that `films` lacks throws below.
  const film = films[name] as (typeof films)[string];
  film.draw(new Stage(pen, second, cues, film.shots));
  return canvas.toDataURL();
}

declare global {
  interface Window {
    paint: typeof paint;
  }
}
window.paint = paint;
