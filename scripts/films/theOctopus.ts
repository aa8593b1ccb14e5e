/*
 * Shows an octopus that leaves its tank in the dark, eats a crab from another tank and hurries
 * home. The exported film holds script, shots and sound, and its `draw` paints one instant from
 * the stage's clock. Darkness, the thief's place and the number of crabs are each computed afresh
 * from lists of moments, so nothing carries over between calls. The room and tanks are painted
 * first, then the darkness, then whatever must stay bright in it, and the caption last.
 */
import { caption } from './stage/caption.ts';
import { eyeball } from './stage/face.ts';
import { lot, mix, type Pen, type Point } from './stage/pen.ts';
import type { Moment, Stage } from './stage/stage.ts';
import type { Film } from './story.ts';

/** A thief in an aquarium. The text stands in the picture, so that a student can speak it. */
export const theOctopus: Film = {
  voices: { narrator: { speaker: 'slt', pitch: 185, lively: 34, slower: 1.42 } },
  script: [
    1.2,
    ['narrator', 'In one aquarium, crabs kept disappearing at night, and nobody knew why.'],
    0.7,
    ['narrator', 'Then the workers put up a camera.'],
    0.7,
    ['narrator', 'Every evening, when the lights went out, the octopus left its tank.'],
    0.6,
    ['narrator', 'It walked across the floor, ate a crab and was back home before breakfast.'],
    1.8,
  ],
  shots: [
    [0, [490, 226, 1.5], [490, 222, 1.6]],
    [3, [330, 190, 1.2], [330, 150, 1.4]],
    [5, [200, 214, 1.25], [280, 196, 1.03]],
    [6.5, [320, 206, 1.05]],
    [7.95, [160, 216, 1.45], [150, 216, 1.65]],
  ],
  music: [
    [
      0,
      {
        pace: 168,
        parts: [
          [
            'clarinet',
            0.16,
            'A3 . C4 . B3 - . . | E3 . A3 . G#3 - . . | A3 . C4 . E4 - D4 . | B3 - G#3 - A3 - . .',
          ],
          [
            'bass',
            0.4,
            'A2 . . . E2 . . . | A2 . . . E2 . . . | F2 . . . D2 . . . | E2 . . . A2 . . .',
          ],
          ['tick', 0.2, 'x . x x'],
        ],
      },
      0.8,
    ],
  ],
  noises: [
    [1.42, 'pop', 0.5],
    [1.74, 'pop', 0.5],
    [3.3, 'boing', 0.3],
    [7.56, 'crunch', 0.7],
    [8.3, 'pop', 0.6],
  ],
  draw,
};

const floor = 268;
/**
 * `x` is the middle of a tank and `rim` its upper edge. The thief's path, the trail and the glow
 * are worked out from these, so they follow when a tank moves.
 */
const home = { x: 150, rim: 112 };
const pantry = { x: 490, rim: 176 };

/** Each night in which the light goes out, and when it comes on again. */
const nights: [Moment, Moment][] = [
  [1.3, 1.5],
  [1.62, 1.82],
  [5.45, 7.93],
];

function draw(stage: Stage) {
  const { pen, seconds } = stage;
  // Each night becomes two steps, 1 when the light goes out and 0 when it returns: 1.3 to 1.5
  // gives [1.3, [1]] and [1.5, [0]]. The value sits in a list of one, hence the [0] at the end.
  const dark = stage.step<[number]>(
    [
      [0, [0]],
      ...nights.flatMap(([off, on]): [Moment, [number]][] => [
        [off, [1]],
        [on, [0]],
      ]),
    ],
    0.35,
  )[0];
  const thief = whereabouts(stage);
  stage.layer(0.8, () => room(pen, dark));
  stage.layer(1, () => {
    camera(stage);
    tank(pen, home, seconds);
    tank(pen, pantry, seconds);
    sign(pen, pantry.x, crabsLeft(stage));
    // The crabs stand at 444, 475, 506 and 537, and the rightmost vanishes first as the count
    // falls. Adding `at` to the time keeps them from moving in step.
    for (let at = 0; at < crabsLeft(stage); at++)
      crab(pen, pantry.x - 46 + at * 31, 238, seconds + at);
    // Darkens all that is painted so far. The glow, the trail and the octopus follow it and so
    // keep their full colours.
    pen.at(0, 0, () => pen.box('#0b1550', -400, -300, 1500, 1000), { strength: dark * 0.58 });
    for (const { x, rim } of [home, pantry]) {
      pen.glow('#3fb6e8', x, (rim + floor) / 2, 120, dark * 0.5);
    }
    trail(stage);
    octopus(stage, thief);
  });
  caption(stage, theOctopus.script);
}

/** One after the other is gone; the last one is seen to go. */
const crabsLeft = (stage: Stage) =>
  [1.42, 1.74, 7.56].reduce((left, gone) => left - (stage.since(gone) > 0 ? 1 : 0), 4);

/**
 * Each entry says when the octopus sets out for a point; it arrives at the moment of the next
 * entry. From 5.5 to 5.7 it climbs from 214 to 108, just above the rim at 112. The entries must
 * stay in order of time, and the one at 0 gives the search something to find from the start.
 */
function whereabouts(stage: Stage): Point {
  const steps: [Moment, Point][] = [
    [0, [home.x, 214]],
    [5.5, [home.x, 108]],
    [5.7, [home.x + 78, 100]],
    [5.9, [home.x + 104, floor - 34]],
    [7.05, [pantry.x - 108, floor - 34]],
    [7.36, [pantry.x - 62, 148]],
    [7.62, [pantry.x - 112, floor - 34]],
    [7.7, [home.x + 104, floor - 34]],
    [7.82, [home.x + 30, 100]],
    [7.9, [home.x, 214]],
  ];
  const at = steps.findLastIndex(([moment]) => stage.since(moment) >= 0);
  const [, from] = steps[Math.max(0, at - 1)] as [Moment, Point];
  const [moment, to] = steps[at] as [Moment, Point];
  // The last entry has no successor, so its move gets 0.1.
  const share = stage.glide(moment, steps[at + 1]?.[0] ?? moment + 0.1);
  return [mix(from[0], to[0], share), mix(from[1], to[1], share)];
}

function octopus(stage: Stage, [x, y]: Point) {
  const { pen, seconds } = stage;
  // Home means exactly on the tank's middle line and lower than 152, so while it climbs over the
  // rim it already counts as out and its arms move faster.
  const isHome = x === home.x && y > home.rim + 40;
  const isFast = stage.since(7.62) > 0 && !isHome;
  const pace = isHome ? 1.6 : isFast ? 16 : 7;
  const skin = '#e8604c';
  pen.at(x, y, () => {
    // Arms 0 to 3 go left and 4 to 7 right, each side reaching 18, 31, 44 and 57 at the tip. Every
    // arm is a chain of 15 ovals that shrink from 8 to 2.6.
    for (let arm = 0; arm < 8; arm++) {
      const side = arm < 4 ? -1 : 1;
      const out = (arm % 4) + 1;
      // The arm's number shifts the phase, so the arms do not swing together. Multiplied by `far`
      // below, the swing is 0 at the body and full at the tip, and only its positive half lifts
      // the arm.
      const swing = Math.sin(seconds * pace + arm * 1.9);
      for (let part = 0; part <= 14; part++) {
        const far = part / 14;
        pen.oval(
          arm % 2 ? skin : '#d24e3d',
          side * (5 + out * 13 * far ** 0.8) + swing * 7 * far,
          8 + 27 * Math.sin(far * 2) + (out % 2) * 3 - Math.max(0, swing) * 5 * far,
          mix(8, 2.6, far),
        );
      }
    }
    const bob = Math.sin(seconds * pace * 0.5) * 1.5;
    pen.shape(skin, `M-25 14C-40 -8 -38 -58 0 -60C38 -58 40 -8 25 14Q0 26 -25 14Z`);
    pen.at(0, 0, () => pen.oval('#fff', -14, -42, 9, 5, -0.6), { strength: 0.35 });
    for (const [spot, size] of [
      [14, 4],
      [4, 3],
      [20, 2.5],
    ] as const) {
      pen.oval('#c94636', spot, -46 + spot * 0.6, size);
    }
    const [lookX, lookY] = stage.point(
      '0 0 0, 3.4 0.9 -0.8, 5.5 -1 0, 5.62 1 0, 5.8 1 0.5, 7.62 -1 0, 7.92 0.8 -0.8, 8.2 0 0',
      0.3,
    );
    // The eyes close to 0.1 for 0.14 seconds out of every 2.9; here 1 means open.
    const blink = seconds % 2.9 < 0.14 ? 0.1 : 1;
    for (const side of [-1, 1]) {
      pen.at(side * 11, -12 + bob, () => eyeball(pen, blink, [lookX, lookY], '#2b2230'));
    }
    // After breakfast it looks as if nothing had happened.
    const isFull = stage.since(7.56) > 0;
    pen.line('#8c2f26', 2.6, isFull ? 'M-7 4Q0 10 7 4' : 'M-5 5H5');
    // The stolen crab is drawn in the octopus's own coordinates and so travels with it. Four times
    // the normal clock makes it wriggle.
    if (stage.since(7.5) > 0 && stage.since(7.7) < 0) crab(pen, 24, 12, seconds * 4);
  });
  const burp = stage.share(8.3, 9);
  // Outside the block above, so it needs the octopus's place added. The bubble rises 70 while its
  // radius grows from 4 to 8.
  if (burp > 0) pen.line('#d9f4ff', 2, bubble(x + 16, y - 20 - burp * 70, 4 + burp * 4));
}

/**
 * Two half circles, there and back, starting at the left end; `wide` is the radius.
 */
const bubble = (x: number, y: number, wide: number) =>
  `M${x - wide} ${y}a${wide} ${wide} 0 1 1 ${wide * 2} 0a${wide} ${wide} 0 1 1 ${-wide * 2} 0`;

/** What the octopus leaves on the floor. */
function trail(stage: Stage) {
  const { pen } = stage;
  // Grows during 7.05 to 7.36, the same span in which `whereabouts` crosses the floor. Keep the
  // two together.
  const to = mix(home.x + 90, pantry.x - 80, stage.glide(7.05, 7.36));
  if (stage.since(6) < 0) return;
  for (let x = home.x + 90; x < to; x += 17) {
    // The scatter is taken from the spot's x and not from the time.
    pen.at(0, 0, () => pen.oval('#9fe0f5', x, floor + 4 + lot(x) * 9, 8 + lot(x + 1) * 5, 2.6), {
      strength: 0.55,
    });
  }
}

function tank(pen: Pen, { x, rim }: typeof home, seconds: number) {
  const left = x - 74;
  pen.box('#5d6b86', left - 6, floor - 12, 160, 20, 4);
  pen.box(pen.blend(rim, floor, '#7fd3f0', '#2f93c4'), left, rim + 14, 148, floor - rim - 26, 4);
  pen.shape('#e9cf9a', `M${left} ${floor - 12}v-12q40 -9 74 0t74 -3v15Z`);
  for (const [at, height] of [
    [16, 46],
    [128, 34],
  ] as const) {
    // Only the bend of the plant sways; its root and tip stay in place.
    const sway = Math.sin(seconds * 1.4 + at) * 5;
    pen.line('#4aa66b', 6, `M${left + at} ${floor - 18}q${sway} ${-height / 2} 0 ${-height}`);
  }
  for (let at = 0; at < 4; at++) {
    // The remainder sends each bubble back to the bottom after about 2.9 seconds, and `lot` gives
    // it its own starting height.
    const up = (seconds * 0.35 + lot(at + x)) % 1;
    pen.at(
      0,
      0,
      () => pen.line('#fff', 1.5, bubble(left + 22 + at * 34, mix(floor - 26, rim + 22, up), 3)),
      {
        strength: 0.6,
      },
    );
  }
  // Left open at the top, where the octopus climbs out.
  pen.line('#dff3fb', 5, `M${left} ${rim}V${floor - 12}H${left + 148}V${rim}`);
}

function sign(pen: Pen, x: number, count: number) {
  pen.box('#fff', x - 44, 128, 88, 34, 6);
  // The text bypasses the pen's own methods, so font, alignment and colour are set here before
  // each use.
  pen.canvas.font = '700 20px sans-serif';
  pen.canvas.textAlign = 'center';
  pen.canvas.fillStyle = '#3a4660';
  pen.canvas.fillText(`Crabs: ${count}`, x, 152);
}

/**
 * `seconds` serves as a phase: callers shift it or speed it up to vary the movement.
 */
function crab(pen: Pen, x: number, y: number, seconds: number) {
  pen.at(x + Math.sin(seconds * 1.7) * 3, y, () => {
    for (const side of [-1, 1]) {
      pen.line('#d9822b', 2.4, `M${side * 7} 2l${side * 6} 5M${side * 8} -1l${side * 7} 3`);
      pen.line('#d9822b', 3, `M${side * 8} -4l${side * 5} -6`);
      pen.oval('#f2a13c', side * 14, -12 - Math.abs(Math.sin(seconds * 3)) * 2, 4, 3.4);
      pen.line('#d9822b', 2, `M${side * 3.5} -6v-4`);
      pen.oval('#2b2230', side * 3.5, -11, 1.9);
    }
    pen.oval('#f2a13c', 0, 0, 11, 7.5);
  });
}

function camera(stage: Stage) {
  const { pen, seconds } = stage;
  const size = stage.step<[number]>(
    [
      [0, [0]],
      [3.3, [1]],
    ],
    0.5,
  )[0];
  if (size <= 0) return;
  pen.at(
    320,
    70,
    () => {
      pen.box('#46536e', -5, -30, 10, 22, 3);
      pen.at(
        0,
        0,
        () => {
          pen.box('#e7ecf5', -30, -14, 60, 30, 8);
          pen.box('#2b3550', 22, -9, 16, 20, 4);
          if (seconds % 1 < 0.6) pen.oval('#ff3b3b', -18, 1, 4);
        },
        { turn: Math.PI - 0.3 + Math.sin(seconds * 0.8) * 0.12 },
      );
    },
    { size },
  );
}

function room(pen: Pen, dark: number) {
  pen.box(pen.blend(-60, floor, '#fbe3bd', '#f7d3a4'), -400, -300, 1500, 600);
  pen.box('#d99f6c', -400, floor - 40, 1500, 40);
  pen.box(pen.blend(floor, 400, '#6f86a6', '#566b8c'), -400, floor, 1500, 400);
  pen.oval('#b9794a', 322, 156, 52);
  pen.oval(pen.blend(110, 200, '#7cc8f0', '#cdeefa'), 322, 156, 44);
  pen.oval('#ffd45e', 336, 142, 13);
  // Night fades in over the painted day, sun included, and out again with the same value that
  // darkens the room.
  pen.at(322, 156, () => pen.oval('#152358', 0, 0, 44), { strength: dark });
  pen.at(322, 156, () => pen.shape('#fff3c9', 'M8 -22a15 15 0 1 0 14 22a19 19 0 0 1 -14 -22Z'), {
    strength: dark,
  });
}
