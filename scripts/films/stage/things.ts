/*
 * Draws the props that go with a figure: things in a hand, piles of books, glasses, a small boy on
 * the shoulders. Many are of the type of a bust's `before`; where colours have to match the
 * wearer, a function takes them first and returns the drawing. Later strokes cover earlier ones,
 * so the order of the pen calls decides what lies in front. Movement is worked out from `seconds`
 * alone, and nothing is kept from one picture to the next.
 */
import type { Bust } from './bust.ts';
import { glasses, head } from './head.ts';
import type { Pen } from './pen.ts';
import type { Stage } from './stage.ts';

type Drawn = NonNullable<Bust['before']>;

/** A hand that comes from below and holds something. */
const hand = (pen: Pen, skin: string, sleeve: string) => {
  pen.line(sleeve, 46, 'M16 130L6 60');
  pen.oval(skin, 0, 18, 24, 27);
  for (const y of [2, 15, 28]) pen.line(skin, 12, `M-24 ${y}Q-8 ${y + 3} 8 ${y}`);
};

export const emptyCup =
  (skin: string, sleeve: string): Drawn =>
  ({ pen, seconds }) =>
    pen.at(
      146,
      92,
      () => {
        hand(pen, skin, sleeve);
        pen.line('#e4573d', 9, 'M30 -14C58 -18 58 24 28 20');
        pen.shape('#e4573d', 'M-38 -34H34C34 0 26 34 14 38H-18C-30 34 -38 0 -38 -34Z');
        pen.oval('#c23d27', -2, -34, 36, 9);
        pen.oval('#8a5a34', -2, -31, 26, 4);
        // The cup has just covered the fingers that `hand` drew, so two more go on top and the
        // hand closes round it.
        for (const y of [4, 18]) pen.line(skin, 12, `M-34 ${y}Q-18 ${y + 4} -4 ${y}`);
        // The last drop.
        const fall = (seconds * 0.7) % 1;
        // The drop starts again about every 1.4 seconds (1 / 0.7). With `fall` at 0.5 it hangs 45
        // lower, at half strength. By the end it has faded out, which hides the jump back to the
        // rim.
        pen.at(
          -38,
          -26 + fall * 90,
          () => pen.shape('#a5672f', 'M0 -9C6 0 6 7 0 7C-6 7 -6 0 0 -9Z'),
          {
            strength: 1 - fall,
          },
        );
      },
      { turn: -0.5 },
    );

export const basket: Drawn = ({ pen }) =>
  pen.at(132, 128, () => {
    pen.line('#9a6232', 9, 'M-62 6C-54 -70 54 -70 62 6');
    pen.at(14, -14, () => pen.box('#e2a558', -12, -56, 24, 84, 12), { turn: 0.5 });
    pen.oval('#e4573d', -24, -8, 17);
    pen.line('#5a8a3c', 4, 'M-24 -24Q-20 -32 -14 -34');
    pen.shape('#fff', 'M-66 2L-40 -12L-10 0L24 -12L66 2V22H-66Z');
    pen.shape('#c98a4b', 'M-68 6H68L56 84H-56Z');
    // The bands shrink with the slanting sides: half a band is 62 wide at 24 and about 55 at 64.
    // The first minus sign is part of the text, so the number after it has to stay positive.
    for (const y of [24, 44, 64]) pen.line('#9a6232', 4, `M-${66 - y / 6} ${y}H${66 - y / 6}`);
    for (const x of [-40, -14, 14, 40]) pen.line('#b27438', 4, `M${x * 1.1} 8L${x * 0.92} 82`);
  });

const covers = ['#e4573d', '#4fb3e8', '#ffca3a', '#5fb98a', '#8f7bd6', '#f28c38', '#35a7f0'];

export const pilesOfBooks: Drawn = ({ pen }) => {
  for (const [x, high] of [
    [-178, 9],
    [172, 7],
    [0, 3],
  ] as const) {
    for (let at = 0; at < high; at += 1) {
      const y = 176 - at * 24;
      // `%` keeps the sign of its left side, so the lowest book of the left pile slips by -178 %
      // 13 - 4 = -13, while the other two piles stay between -4 and 8.
      const slip = ((at * 37 + x) % 13) - 4;
      // Steps of 3 through 7 colours: a colour comes back only after seven books.
      pen.box(covers[(at * 3 + high) % covers.length] as string, x - 62 + slip, y, 124, 23, 4);
      pen.box('#fffaf0', x + 44 + slip, y + 4, 18, 15, 2);
      pen.line('#ffffffaa', 3, `M${x - 48 + slip} ${y + 11}h34`);
    }
  }
};

/** Two fingers shut the nose. */
export const heldNose =
  (skin: string, shade: string, sleeve: string): Drawn =>
  ({ pen, seconds }) =>
    pen.at(8, 32 + Math.sin(seconds * 2) * 0.6, () => {
      pen.line(sleeve, 50, 'M96 190L82 92');
      pen.line(skin, 30, 'M80 84L62 40');
      pen.oval(skin, 52, 22, 27, 23, 0.5);
      for (const [y, to] of [
        [16, -7],
        [-2, -12],
      ] as const) {
        // The wider stroke below leaves a rim of 2 on both sides of the finger, which sets it off
        // from its neighbour.
        pen.line(shade, 17, `M46 ${y}Q24 ${y - 12} 9 ${to}`);
        pen.line(skin, 13, `M46 ${y}Q24 ${y - 12} 9 ${to}`);
      }
    });

/** They sit so low that the eyes look over them. */
export const lowGlasses = (pen: Pen) => pen.at(3, 13, () => glasses(pen, '#8a3b4a'));

export const microphone =
  (skin: string, sleeve: string): Drawn =>
  ({ pen, seconds }) =>
    pen.at(
      92,
      118,
      () => {
        // The handle comes before the hand, so that the fingers lie over it.
        pen.box('#39465c', -13, -40, 26, 100, 10);
        hand(pen, skin, sleeve);
        pen.oval('#5b6b86', 0, -58, 30, 32);
        pen.at(0, -58, () => pen.line('#8d9cb5', 2.5, 'M-28 -8H28M-28 8H28M-10 -29V29M10 -29V29'));
        pen.box('#e4573d', -20, -34, 40, 15, 4);
      },
      { turn: 0.12 + Math.sin(seconds * 1.4) * 0.03 },
    );

/** He sits on the shoulders, so the bust has to stand low. */
export const littleBoy = (stage: Stage) => {
  const { pen, seconds } = stage;
  pen.at(
    0,
    -126,
    () => {
      pen.shape('#ffca3a', 'M-52 130C-52 60 -40 44 0 44C40 44 52 60 52 130Z');
      pen.box('#eeb48c', -10, 34, 20, 22, 8);
      const looks = {
        skin: '#ffd9b8',
        shade: '#eeb48c',
        hair: '#7a4a2c',
        style: 'tousled',
      } as const;
      head(pen, looks, stage.face('boy', '0 glad, 1.5 happy'), -0.2);
    },
    { turn: Math.sin(seconds * 2.6) * 0.05, size: 0.92 },
  );
};

/** The boy's hands hold on to the hair, and his feet hang down. */
export const boysHandsAndFeet: Drawn = ({ pen, seconds }) => {
  for (const side of [-1, 1]) {
    pen.line('#ffca3a', 20, `M${side * 46} -84Q${side * 66} -66 ${side * 46} -50`);
    pen.oval('#ffd9b8', side * 40, -48, 13, 11);
    // Leg and shoe share this swing and stay joined; `side` shifts the phase, so the two legs
    // don't swing in step.
    const swing = Math.sin(seconds * 3 + side) * 3;
    pen.line('#3f6fb5', 30, `M${side * 66} 96Q${side * 84} 128 ${side * 78 + swing} 170`);
    pen.oval('#e4573d', side * 76 + swing, 192, 18, 24);
  }
};
