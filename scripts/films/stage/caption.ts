import type { Film } from '../story.ts';
import type { Stage } from './stage.ts';

const rowHeight = 33;
const rowWidth = 560;

/**
 * The line that is on or comes next, at the foot of the picture, so that a student can speak it. The
 * words that have been said are golden.
 */
export function caption(stage: Stage, script: Film['script']) {
  const at = script.findLastIndex(
    (entry, at) => typeof entry !== 'number' && stage.since(at - 1) >= 0,
  );
  const line = script[at];
  if (!line || typeof line === 'number' || stage.since(script.length - 1) > 0) return;

  const { pen } = stage;
  const { canvas } = pen;
  canvas.font = '600 25px sans-serif';
  canvas.textAlign = 'left';
  let whole = 0;
  const words = line[1].split(' ').map((word) => {
    const text = `${word} `;
    const wide = canvas.measureText(text).width;
    whole += wide;
    return { text, wide, from: whole - wide };
  });
  const count = Math.ceil(whole / rowWidth);
  const top = 352 - count * rowHeight;
  pen.at(0, 0, () => pen.box('#101a30', 16, top - 8, 608, count * rowHeight + 8, 10), {
    strength: 0.78,
  });
  const said = stage.share(at, at + 1) * whole;
  for (let row = 0; row < count; row++) {
    const inRow = words.filter(
      ({ from, wide }) => Math.floor(((from + wide / 2) / whole) * count) === row,
    );
    let x = 320 - inRow.reduce((sum, { wide }) => sum + wide, 0) / 2;
    for (const { text, wide, from } of inRow) {
      canvas.fillStyle = from < said ? '#ffd45e' : '#fff';
      canvas.fillText(text, x, top + 20 + row * rowHeight);
      x += wide;
    }
  }
}
