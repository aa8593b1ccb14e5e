/*
 * Shows a bear frightened by a giant on a rock that is really the shadow of a small rabbit, and
 * paints any instant of this. `rabbitAt` draws the rabbit twice in a picture, once small beside
 * the lantern and once through the shadow's pen in `rock`, so a new pose or step reaches both. The
 * rabbit is there from the start, and the shots keep it out of sight until the camera swings over
 * at 9.98. The scene is built from back to front, and what moves depends on the stage's time
 * alone.
 */
import { bear, rabbit } from '../stage/cast.ts';
import { figure } from '../stage/figure.ts';
import { lot, type Pen } from '../stage/pen.ts';
import type { Stage } from '../stage/stage.ts';
import type { Story } from '../story.ts';

/**
 * Monster and Pip are two voices of one animal, and `rabbitAt` changes from one to the other at
 * moment 10. Up to 9.98 the views reach no further right than about 470 + 320 / 1.25 = 726, short
 * of the rabbit at 760; a wider shot there would give the ending away.
 */
export const theBigShadow: Story = {
  id: 8301,
  title: 'The Big Shadow',
  chinese: '大大的影子',
  grade: 3,
  tags: ['冒险', '搞笑'],
  words: [
    ['cookie', '/ˈkʊki/', 'n.', '饼干'],
    ['hungry', '/ˈhʌŋɡri/', 'adj.', '饥饿的'],
    ['monster', '/ˈmɒnstə/', 'n.', '怪物'],
    ['shadow', '/ˈʃædəʊ/', 'n.', '影子'],
  ],
  voices: {
    Bruno: { speaker: 'rms', pitch: 112, lively: 26, small: 0.93, slower: 1.25 },
    Monster: {
      speaker: 'rms',
      pitch: 80,
      lively: 18,
      small: 0.84,
      slower: 1.45,
      effects: 'bass 4 echo 0.8 0.75 120 0.2 240 0.1',
    },
    Pip: { speaker: 'slt', pitch: 310, lively: 40, small: 1.3, slower: 1.3 },
  },
  script: [
    2.2,
    ['Bruno', 'I love my cookies!', '我爱我的饼干！'],
    1.5,
    ['Monster', 'Hello! I am very hungry.', '你好！我很饿。'],
    0.9,
    ['Bruno', 'Help! A big monster!', '救命！大怪物！'],
    0.8,
    ['Monster', 'Can I have a cookie, please?', '请问我可以吃一块饼干吗？'],
    0.9,
    ['Bruno', "Take them all! Don't eat me!", '全拿走吧！别吃我！'],
    2.6,
    ['Pip', 'One is OK. Thank you!', '一块就行。谢谢！'],
    0.9,
    ['Bruno', 'You are so small!', '你这么小啊！'],
    0.8,
    ['Pip', 'But my shadow is very big!', '可是我的影子非常大！'],
    3.6,
  ],
  shots: [
    [0, [260, 170, 1], [230, 180, 1.2]],
    [2, [330, 170, 1], [390, 165, 1.05]],
    [4.6, [150, 190, 1.7], [152, 186, 1.85]],
    [6.5, [470, 165, 1.25], [470, 160, 1.4]],
    [8.6, [160, 190, 1.6], [165, 190, 1.7]],
    [9.98, [330, 180, 1.05], [700, 190, 1.15]],
    [11, [760, 240, 2], [760, 238, 2.1]],
    [12.5, [176, 185, 1.6]],
    [14.6, [760, 236, 1.9]],
    [15.95, [470, 180, 0.8], [470, 184, 0.84]],
  ],
  music: [
    [
      0,
      {
        pace: 200,
        parts: [
          ['guitar', 0.5, 'C3 G3 E4 G3 | A2 E3 C4 E3 | F2 C3 A3 C4 | G2 D3 B3 D4'],
          ['clarinet', 0.3, '. . . . | C5 - B4 A4 | A4 - . . | G4 - - .'],
        ],
      },
    ],
    [
      2,
      {
        pace: 190,
        parts: [
          ['strings', 0.7, 'A2+E3 - - - | - - - - | A#2+F3 - - - | - - - -'],
          ['bass', 0.5, 'A1 . . A1 | . . . . | A#1 . . A#1 | . . . .'],
          ['bell', 0.16, 'E5 . D#5 . | E5 . . . | F5 . E5 . | D#5 . . .'],
          ['drum', 0.6, 'x . . x | . . . .'],
        ],
      },
    ],
    [
      10.45,
      {
        pace: 252,
        parts: [
          ['marimba', 0.5, 'C5 . E5 G5 . E5 | D5 . F5 A5 . F5 | E5 . C5 B4 . D5 | C5 . G4 C5 . .'],
          [
            'guitar',
            0.3,
            'C3 . G3+E4 . G3+E4 . | F2 . A3+C4 . A3+C4 . | G2 . B3+D4 . B3+D4 . | C3 . G3+E4 . C3 .',
          ],
          ['tick', 0.3, 'x . x x . x'],
        ],
      },
    ],
  ],
  noises: [
    [0, 'fire', 0.4],
    [0, 'crickets', 0.1],
    [0.5, 'crunch', 0.4],
    [2.1, 'wind', 0.5, 10],
    [2.35, 'whoosh', 0.6],
    [5, 'thud', 0.5],
    [10.5, 'boing', 0.4],
    [11.9, 'crunch', 0.25],
    [16.3, 'twinkle', 0.3],
  ],
  cover: 7.6,
  draw,
};

/**
 * The height of the feet of bear, rabbit and lantern; smaller numbers are higher up.
 */
const ground = 316;

function draw(stage: Stage) {
  const { pen, seconds } = stage;
  stage.layer(0.15, () => sky(pen, seconds));
  stage.layer(0.45, () => trees(pen, '#1d3a56', 214, 0.9, 3));
  stage.layer(0.7, () => trees(pen, '#17304a', 252, 1.25, 11));
  stage.layer(1, () => {
    pen.shape(
      pen.blend(270, 420, '#2f6b52', '#173a36'),
      'M-400 286Q0 262 400 286T1300 280V560H-400Z',
    );
    rock(stage);
    tent(pen);
    // Between 0.7 and 1. Two waves of different speed keep the firelight from pulsing evenly.
    const flicker = 0.85 + 0.1 * Math.sin(seconds * 13) + 0.05 * Math.sin(seconds * 29);
    pen.glow('#ff9d3c', 282, ground - 20, 230, 0.42 * flicker);
    // The trembling starts at 4.9, with the dismay, and ends at 10.2, before the surprise at 10.4.
    const shake = stage.since(4.9) > 0 && stage.since(10.2) < 0 ? Math.sin(seconds * 40) * 1.2 : 0;
    // The cookie is in the paw until 4.9, the moment the pose changes to dismay; after that
    // nothing is held.
    pen.at(
      150 + shake,
      ground,
      () =>
        figure(
          pen,
          { ...bear, held: stage.since(4.9) < 0 ? () => cookie(pen, 0, -12, 13) : undefined },
          {
            face: stage.face(
              'Bruno',
              '0 glad, 2.4 surprised, 4.8 scared, 9.3 hurting, 10.4 surprised, 13.9 happy',
              '0 0.3 0.5, 2.4 0.9 -0.2, 10.5 1 0.3',
            ),
            pose: stage.pose(
              '0 show, 0.4 munch, 0.9 show, 4.9 dismay, 9 offer, 10.8 rest, 13 point, 14 rest, 15.9 hurray',
            ),
            seconds,
          },
        ),
      { size: 0.95 },
    );
    fire(pen, 282, ground + 4, seconds);
    // While Bruno speaks entry 9, the jar hops from 215 to 340, past the fire, which is why it is
    // drawn after it. Halfway it is 34 higher.
    const pushed = stage.glide(9.2, 9.7);
    pen.at(215 + pushed * 125, ground + 14 - Math.sin(pushed * Math.PI) * 34, () => jar(pen), {
      turn: Math.sin(pushed * 6) * 0.2,
    });
    lantern(pen, 838, ground, seconds);
    pen.at(760, ground, () => rabbitAt(pen, stage), { size: 0.42 });
    // Nine fireflies, each drifting about a place of its own. Their strength swings between 0 and
    // 1, so they go out completely now and then.
    for (let at = 0; at < 9; at++)
      pen.glow(
        '#e9ff9a',
        60 + lot(at) * 900 + Math.sin(seconds * 0.7 + at) * 20,
        190 + lot(at + 40) * 90 + Math.cos(seconds + at * 2) * 9,
        7,
        0.5 + 0.5 * Math.sin(seconds * 2 + at * 1.7),
      );
  });
}

/** Pip, in the light of the lantern or as the shadow on the rock: both move alike. */
function rabbitAt(pen: Pen, stage: Stage) {
  // The pen comes in separately and must be used here in place of the stage's own: for the shadow
  // it is another one.
  const { seconds } = stage;
  // Hops from moment 16 on, up to 14 high; the minus sign points them upwards.
  const dance = stage.since(16) > 0 ? Math.abs(Math.sin(seconds * 6.6)) * -14 : 0;
  // The name picks the mouth movements, so the lips follow the deep voice before 10 and the high
  // one after it. With a name that has no cues, the mouth would stay shut.
  const who = stage.since(10) < 0 ? 'Monster' : 'Pip';
  pen.at(
    0,
    dance,
    () =>
      figure(pen, rabbit, {
        face: stage.face(who, '0 happy, 12 glad, 13.5 happy', '0 -0.8 0'),
        pose: stage.pose(
          '0 rest, 3 claws, 5 cheer, 7 claws, 9 cheer, 10.6 wave, 11.8 munch, 13 hips, 15 pointUp, 15.9 cheer, 16.3 shrug, 16.6 cheer',
        ),
        seconds,
      }),
    { size: [-1, 1] },
  );
}

function sky(pen: Pen, seconds: number) {
  pen.box(pen.blend(-40, 300, '#14254d', '#2b4f7d', '#54799c'), -300, -200, 1300, 760);
  // Place across, height and size ask `lot` with different numbers (`at`, `at + 100`, `at + 200`),
  // so that they don't depend on each other.
  for (let at = 0; at < 70; at++)
    pen.at(
      0,
      0,
      () =>
        pen.oval('#fff', lot(at) * 900 - 130, lot(at + 100) * 210 - 30, 0.7 + lot(at + 200) * 1.3),
      {
        strength: 0.45 + 0.45 * Math.sin(seconds * 2.2 + at * 2),
      },
    );
  pen.glow('#fff3c9', 470, 62, 90, 0.35);
  pen.oval('#fff3c9', 470, 62, 27);
  pen.oval('#f0dfa8', 462, 56, 6);
  pen.oval('#f0dfa8', 478, 70, 4);
}

/**
 * `seed` shifts the numbers that go to `lot`, so the two rows of trees differ in spacing and size.
 * The box starts above the feet of the trees and closes the gaps between them.
 */
function trees(pen: Pen, colour: string, y: number, size: number, seed: number) {
  pen.box(colour, -400, y + 20, 1700, 300);
  for (let at = 0; at < 19; at++)
    pen.at(
      -360 + at * 78 + lot(at + seed) * 40,
      y + 34,
      () => pen.shape(colour, 'M-34 0L-14 -36H-24L-7 -68H-15L0 -104L15 -68H7L24 -36H14L34 0Z'),
      {
        size: size * (0.8 + lot(at + seed * 3) * 0.5),
      },
    );
}

/**
 * Both the shape of the rock and the border for what falls on it, so light and shadow end exactly
 * at its edge.
 */
const cliff = 'M372 300C362 210 380 96 430 52C480 18 560 20 600 64C640 120 650 220 640 300Z';

function rock(stage: Stage) {
  const { pen } = stage;
  pen.shape('#6c7b91', cliff);
  pen.inside(cliff, () => {
    pen.shape('#596880', 'M372 300C420 250 400 120 440 40L340 30V310Z');
    pen.glow('#ffe6a3', 520, 170, 190, 0.75 * stage.glide(2, 2.5));
    // How far the shadow has risen: 0 to 1 between 2.1 and 2.9, then back to 0.9 once the secret
    // is out. At 0 its feet are at 306 + 280 = 586, far below the rock; at 0.9 they are at 334.
    const grown = stage.glide(2.1, 2.9) - 0.1 * stage.glide(10, 10.5);
    // Has to draw with `shade`, the pen it is given, or the rabbit would appear in its own
    // colours.
    pen.shadow('#1b2440', 0.86, (shade) =>
      shade.at(512, 306 + (1 - grown) * 280, () => rabbitAt(shade, stage), { size: [1.15, 1.02] }),
    );
    // Comes after the shadow and lies on top of it, and rises by the same `(1 - grown) * 280`, so
    // the two stay together. It disappears at 10.4, when Bruno sees the truth.
    if (stage.since(10.4) < 0) pen.at(512, 168 + (1 - grown) * 280, () => fearsomeFace(stage));
  });
  // The bushes stand outside the border and hide the line where rock and ground meet.
  for (const [x, size] of [
    [380, 1],
    [430, 0.7],
    [560, 0.8],
    [636, 1.1],
  ] as const)
    pen.at(
      x,
      306,
      () =>
        pen.shape(
          '#23543f',
          'M-36 0C-40 -22 -22 -30 -12 -24C-4 -38 18 -36 20 -22C34 -24 40 -10 36 0Z',
        ),
      { size },
    );
}

/** What Bruno believes he sees. */
function fearsomeFace(stage: Stage) {
  const { pen } = stage;
  // Just the mouth is used, so that the false face speaks along with the Monster's voice; the
  // feeling is given because `face` asks for one.
  const { mouth } = stage.face('Monster', '0 cross');
  // One eye is drawn and flipped for the right side, so that both slant towards the middle.
  for (const side of [-1, 1])
    pen.at(side * 22, -6, () => pen.shape('#ffd84a', 'M-13 -9Q2 -4 13 4Q0 11 -9 3Z'), {
      size: [side * -1, 1],
    });
  // How far the jaw hangs: 8 with the mouth shut and 32 when it is fully open, which puts the
  // lowest point at 34 and 58.
  const deep = 8 + mouth[0] * 24;
  const teeth = `M-32 22L-22 ${28 - deep * 0.1}L-14 24L-5 30L4 24L13 30L22 24L32 22Q22 ${24 + deep} 0 ${26 + deep}Q-22 ${24 + deep} -32 22Z`;
  pen.shape('#ffb52e', teeth);
}

function tent(pen: Pen) {
  pen.shape('#f08a4b', 'M-60 300L14 150L96 300Z');
  pen.shape('#d96f34', 'M14 150L96 300H40Z');
  pen.shape('#5b2f2a', 'M14 176L40 300H-12Z');
  pen.line('#ffd9a8', 3, 'M14 150L-76 306M14 150L108 306');
}

function fire(pen: Pen, x: number, y: number, seconds: number) {
  pen.at(x, y, () => {
    pen.line('#7a4a2c', 11, 'M-28 -2L26 -12');
    pen.line('#935a36', 11, 'M28 -2L-26 -12');
    // Three flames inside each other, the largest first: about 66, 47 and 28 high, and narrower
    // each time. `at` also shifts their waves, so they flicker apart.
    for (const [at, colour] of ['#ff7a2f', '#ffae3b', '#ffe38a'].entries()) {
      const tall = (66 - at * 19) * (1 + 0.12 * Math.sin(seconds * 9 + at * 2));
      const sway = Math.sin(seconds * 6 + at) * 5;
      const wide = 25 - at * 7;
      pen.shape(
        colour,
        `M${-wide} -12C${-wide} ${-tall * 0.6} ${sway - 6} ${-tall * 0.6} ${sway} ${-tall - 8}C${sway + 4} ${-tall * 0.7} ${wide} ${-tall * 0.6} ${wide} -12Q0 2 ${-wide} -12Z`,
      );
    }
    for (let at = 0; at < 6; at++) {
      // The way of a spark from 0 to 1, which takes about 1.7 seconds. It rises by 90 and fades to
      // nothing, so its return to the bottom can't be seen.
      const rise = (seconds * 0.6 + lot(at)) % 1;
      pen.at(
        0,
        0,
        () => pen.oval('#ffd27a', Math.sin(at * 3 + rise * 6) * 20, -50 - rise * 90, 2),
        { strength: 1 - rise },
      );
    }
  });
}

function lantern(pen: Pen, x: number, y: number, seconds: number) {
  // The glow goes first, so that the lantern stands in front of its own light.
  pen.glow('#ffe6a3', x, y - 50, 150 + Math.sin(seconds * 8) * 3, 0.6);
  pen.shape('#7a4a2c', `M${x - 30} ${y + 4}l4 -26h52l4 26Z`);
  pen.oval('#b98252', x, y - 22, 26, 6);
  pen.line('#39465c', 4, `M${x - 12} ${y - 62}a12 13 0 0 1 24 0`);
  pen.box('#ffe9ae', x - 14, y - 60, 28, 34, 5);
  pen.oval('#fff', x, y - 42, 6, 10);
  for (const height of [-64, -30]) pen.box('#39465c', x - 17, y + height, 34, 7, 3);
}

function jar(pen: Pen) {
  // The glass is slightly see-through, but the cookies are drawn over it at full strength, and the
  // lid last.
  pen.at(0, 0, () => pen.box('#d8f0fa', -21, -46, 42, 46, 9), { strength: 0.8 });
  for (const [x, y] of [
    [-9, -9],
    [9, -10],
    [0, -20],
    [-10, -30],
    [10, -29],
  ] as const)
    cookie(pen, x, y, 9);
  pen.box('#e4573d', -22, -52, 44, 10, 4);
}

function cookie(pen: Pen, x: number, y: number, size: number) {
  pen.at(
    x,
    y,
    () => {
      // Drawn with a radius of 10 and then scaled, so `size` is the radius: 13 for the one in the
      // paw gives a scale of 1.3, and the crumbs of chocolate grow along.
      pen.oval('#c98a4b', 0, 0, 10);
      pen.oval('#dba463', -1, -1, 8);
      for (const [at, down] of [
        [-4, -2],
        [3, -4],
        [2, 3],
        [-3, 4],
      ] as const)
        pen.oval('#6b3f22', at, down, 1.7);
    },
    { size: size / 10 },
  );
}
