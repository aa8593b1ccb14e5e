/*
 * Tells a story in which a robot gives away first a hand and then an eye, and paints any instant
 * of it. Two moments steer the picture: at 8 the hand passes from Bolt to Mia, and at 15.85 the
 * eye leaves for the box. Bolt is put together anew for each picture, with or without these parts,
 * and whoever has the part now draws it. `draw` goes from back to front, with the room in a
 * farther layer and Mia last, while the poses and faces come from small functions that read the
 * same moments.
 */
import { mitten, person, robot, robotEye } from '../stage/cast.ts';
import { figure } from '../stage/figure.ts';
import { mix, type Pen } from '../stage/pen.ts';
import type { Stage } from '../stage/stage.ts';
import type { Story } from '../story.ts';

/**
 * Spoken lines are the odd entries of `script`, so 7 is "Of course. Here it is." and 8 the number
 * after it, when the hand has changed owner. The noises at 7.9 and 15.85 belong to the two gifts
 * and have to move with the moments in `draw`.
 */
export const giveMeAHand: Story = {
  id: 8601,
  title: 'Give Me a Hand',
  chinese: '帮我一把',
  grade: 6,
  tags: ['科幻', '搞笑', '生活'],
  words: [
    ['heavy', '/ˈhevi/', 'adj.', '重的'],
    ['give me a hand', '/ˌɡɪv mi ə ˈhænd/', 'phr.', '帮我一把'],
    ['never mind', '/ˌnevə ˈmaɪnd/', 'phr.', '没关系；算了'],
    ['keep an eye on', '/kiːp ən ˈaɪ ɒn/', 'phr.', '照看；留意'],
  ],
  voices: {
    Mia: { speaker: 'slt', pitch: 235, lively: 40, small: 1.06, slower: 1.25 },
    Bolt: {
      speaker: 'rms',
      pitch: 150,
      lively: 6,
      small: 1.12,
      slower: 1.35,
      effects: 'echo 0.8 0.8 8 0.35',
    },
  },
  script: [
    1.6,
    ['Mia', 'Bolt, this big box is too heavy!', 'Bolt，这个大箱子太重了！'],
    0.8,
    ['Bolt', 'Do you need help?', '你需要帮忙吗？'],
    0.7,
    ['Mia', 'Yes, please! Give me a hand.', '要，谢谢！帮我一把。'],
    0.9,
    ['Bolt', 'Of course. Here it is.', '当然。给你。'],
    2,
    ['Mia', 'No, no! I mean, please help me!', '不，不！我是说，请帮帮我！'],
    0.9,
    ['Bolt', 'Then why do you want my hand?', '那你为什么要我的手？'],
    1,
    ['Mia', 'Never mind. Just keep an eye on the box.', '算了。你就看着点箱子吧。'],
    0.9,
    ['Bolt', 'One eye? No problem!', '一只眼睛？没问题！'],
    3.2,
  ],
  shots: [
    [0, [330, 190, 1], [310, 190, 1.12]],
    [3, [492, 172, 1.75]],
    [4.5, [222, 172, 1.7], [226, 172, 1.78]],
    [6.3, [370, 200, 1.3], [350, 195, 1.38]],
    [9, [224, 170, 1.75]],
    [10.6, [492, 170, 1.7], [490, 165, 1.8]],
    [12.5, [300, 190, 1.25], [330, 190, 1.2]],
    [15, [490, 168, 1.75]],
    [15.9, [350, 205, 1.35], [345, 215, 1.6]],
  ],
  music: [
    [
      0,
      {
        pace: 236,
        parts: [
          [
            'marimba',
            0.5,
            'G4 . E4 G4 . C5 B4 . | A4 . F4 A4 . D5 C5 . | B4 . G4 B4 . D5 F5 . | E5 . C5 . G4 . . .',
          ],
          [
            'bass',
            0.45,
            'C3 . . . G2 . . . | F2 . . . C3 . . . | G2 . . . D3 . . . | C3 . G2 . C3 . . .',
          ],
          [
            'guitar',
            0.16,
            '. . C4+E4 . . . C4+E4 . | . . C4+F4 . . . C4+F4 . | . . B3+F4 . . . B3+F4 . | . . C4+E4 . . . C4+E4 .',
          ],
          ['tick', 0.25, 'x . x x'],
        ],
      },
    ],
  ],
  noises: [
    [0.5, 'step', 0.5],
    [0.75, 'step', 0.5],
    [7.9, 'pop'],
    [8.45, 'rattle', 0.35],
    [15.85, 'pop'],
    [16.05, 'boing', 0.6],
    [16.75, 'twinkle', 0.35],
  ],
  cover: 8.8,
  draw,
};

const floor = 322;

function draw(stage: Stage) {
  const { pen, seconds } = stage;
  stage.layer(0.7, () => room(pen, seconds));
  stage.layer(1, () => {
    pen.oval('#f6b8a4', 330, floor + 6, 260, 26);
    pen.oval('#fbd3c4', 330, floor + 6, 226, 20);
    // This one switch takes the hand from the robot and puts it into `held`, so it can't be seen
    // in both places or in neither.
    const isGiven = stage.since(8) > 0;
    const handed = () => mitten(pen, isGiven ? stage.since(8) * 9 : 0);
    const bolt = robot({ hasHand: !isGiven, hasEye: stage.since(15.85) < 0 });
    // The size of -1 mirrors Bolt, who stands on the right and has to face Mia.
    pen.at(
      474,
      floor,
      () => figure(pen, bolt, { face: boltsFace(stage), pose: boltsPose(stage), seconds }),
      {
        size: [-1, 1],
      },
    );
    // The box trembles only in the middle of the pushing, while Mia rocks to and fro until moment
    // 1.
    const isPushed = stage.since(0.4) > 0 && stage.since(0.95) < 0;
    carton(pen, 356, floor, isPushed ? Math.sin(seconds * 26) * 0.012 : 0);
    // Drawn after the carton, so that the eye is in front of it. `hasEye` above changes at the
    // same moment.
    if (stage.since(15.85) > 0) eyeOnBox(stage);
    const pushing = stage.since(1) < 0 ? Math.sin(seconds * 7) * 3 : 0;
    const held = () => pen.at(0, -14, handed);
    // The spread makes a copy with the hand in it, so the shared `mia` stays without one.
    pen.at(238 + pushing, floor, () =>
      figure(pen, isGiven ? { ...mia, held } : mia, {
        face: miasFace(stage),
        pose: miasPose(stage),
        seconds,
      }),
    );
  });
}

/**
 * Bolt reaches out at 7 and rests from 8.1 on, so the arm is still stretched when the hand goes at
 * 8.
 */
const boltsPose = (stage: Stage) =>
  stage.pose('0 rest, 3 wave, 4 rest, 7 reach, 8.1 rest, 11 shrug, 12.4 rest, 15 think, 15.9 hips');

/**
 * Looks are written as if Bolt were not mirrored: 0.9 to the right ends up as a look to the left,
 * at Mia.
 */
const boltsFace = (stage: Stage) =>
  stage.face(
    'Bolt',
    '0 calm, 3 happy, 6 calm, 7 proud, 9 surprised, 11 puzzled, 13 calm, 15 proud',
    '0 0.9 0.2, 3 0.5 0, 16.2 0.8 0.4',
  );

/**
 * Mia starts to take at 7.6, before the hand comes at 8, and startles at 16.2, just after the eye
 * has landed.
 */
const miasPose = (stage: Stage) =>
  stage.pose(
    '0 push, 1 hips, 4.6 plead, 6 rest, 7.6 take, 8.3 show, 9 wave, 10.2 show, 13 shrug, 14 hips, 16.2 startle, 16.6 show',
  );

const miasFace = (stage: Stage) =>
  stage.face(
    'Mia',
    '0 cross, 1 tired, 4 happy, 8 surprised, 9 cross, 11 puzzled, 13 tired, 16.1 surprised, 16.5 glad',
    '0 0.8 0.5, 1 0.9 -0.1, 7.5 0.8 0.4, 9 0.9 0, 16 0.9 0.5',
  );

const mia = person(
  { skin: '#ffd9b8', shade: '#eeb48c', hair: '#5a3422', style: 'ponytail' },
  {
    shirt: '#ffca3a',
    dark: '#eda81f',
    trousers: '#4a6fb5',
    shoes: '#e4573d',
    isShort: true,
    details: (pen) => pen.shape('#fff', 'M-4 -92l4 -9 4 9 9 1-7 6 2 9-8-5-8 5 2-9-7-6Z'),
  },
  0.5,
);

/** The eye jumps onto the box and looks about on its spring. */
function eyeOnBox(stage: Stage) {
  const { pen } = stage;
  // The flight. Halfway, the eye is at 407 and at 188 - 46 = 142, higher than where it started; it
  // lands at 226, just inside the top of the carton.
  const way = stage.glide(15.85, 16.1);
  // Seconds since the landing, held at 0 during the flight, so that the wobble and the looking
  // about start from rest.
  const past = Math.max(0, stage.since(16.1));
  const wobble = Math.sin(past * 11) * Math.exp(-past * 2.2) * 0.5;
  pen.at(
    mix(458, 356, way),
    mix(floor - 172, floor - 96, way) - Math.sin(way * Math.PI) * 46,
    () => {
      // The spring shows once the eye has landed, and lifts it by 34.
      if (way === 1) pen.line('#8fa5bb', 4, 'M0 4q-10 -4 0 -7t0 -7t0 -7t0 -7');
      pen.at(0, way === 1 ? -34 : 0, () => robotEye(pen, [Math.sin(past * 2.6), 0.1]), {
        size: 1.15,
      });
    },
    { turn: wobble + (1 - way) * 5 },
  );
}

/**
 * The foot of the box is at 0, so a turn tips it about the ground and not about its middle.
 */
function carton(pen: Pen, x: number, y: number, turn: number) {
  pen.at(
    x,
    y,
    () => {
      pen.at(0, 0, () => pen.oval('#0b1630', 0, 1, 62, 6), { strength: 0.22 });
      pen.box('#d99b5c', -54, -94, 108, 94, 4);
      pen.box('#c58446', 20, -94, 34, 94, 4);
      pen.box('#eab878', -58, -100, 116, 14, 4);
      pen.box('#f4dcb4', -10, -100, 20, 44, 2);
      pen.line('#a86b34', 3, 'M-40 -22v-16m-6 6l6 -7 6 7M-24 -22v-16m-6 6l6 -7 6 7');
    },
    { turn },
  );
}

function room(pen: Pen, seconds: number) {
  pen.box(pen.blend(0, 300, '#a9dcea', '#cdeef0'), -200, -120, 1040, 420);
  for (let x = -180; x < 840; x += 56)
    pen.at(0, 0, () => pen.box('#fff', x, -120, 22, 420), { strength: 0.14 });
  pen.box(pen.blend(290, 420, '#d9a46c', '#c08a52'), -200, 290, 1040, 190);
  // The boards lean away from the middle of the picture, as if seen from there: the line at -200
  // runs 260 to the left on its way down, the one at 304 only 8.
  for (let x = -200; x < 840; x += 84) pen.line('#b57f49', 1.5, `M${x} 292l${(x - 320) * 0.5} 120`);
  pen.box('#fff', -200, 280, 1040, 12);
  pen.box('#fff', 58, 40, 160, 150, 10);
  pen.box(pen.blend(48, 182, '#6fc3f2', '#d6f1fb'), 66, 48, 144, 134, 6);
  // The same rectangle as the pane, so clouds and hills end at the window frame.
  pen.inside('M66 48h144v134h-144Z', () => {
    pen.oval('#ffe08a', 180, 76, 15);
    // A cloud travels from 20 to 250 in about 33 seconds and then starts again. Both ends lie
    // outside the window, which hides the jump.
    for (const [start, y, size] of [
      [0, 86, 1],
      [110, 118, 0.7],
    ] as const)
      pen.at(
        ((start + seconds * 7) % 230) + 20,
        y,
        () => pen.shape('#fff', 'M-26 12a12 12 0 0 1 4 -24a18 18 0 0 1 33 -1a12 12 0 0 1 4 25Z'),
        { size },
      );
    pen.oval('#8fce8a', 90, 196, 60, 34);
    pen.oval('#76bd78', 180, 198, 60, 30);
  });
  pen.box('#fff', 135, 48, 6, 134);
  pen.shape('#ff9f7f', 'M44 30h60q-6 90 -48 168h-12ZM232 30h-60q6 90 48 168h12Z');
  pen.box('#c58a58', 36, 24, 204, 9, 4);
  shelf(pen);
  plant(pen, seconds);
}

function shelf(pen: Pen) {
  pen.box('#b77b48', 252, 96, 136, 9, 3);
  const books = ['#e4573d', '#4fb3e8', '#ffca3a', '#5fb98a', '#8f7bd6', '#f08aa5'];
  // What is taken off the top is taken off the height too: the second book starts at 59 and is 37
  // high, so it still ends at 96, on the board.
  for (const [at, colour] of books.entries())
    pen.box(colour, 260 + at * 14, 52 + ((at * 7) % 12), 13, 44 - ((at * 7) % 12), 2);
  pen.oval('#2a9df4', 366, 80, 14);
  pen.shape('#7ed09a', 'M356 74q8 -7 13 0t7 7q-7 7 -12 2t-8 -9Z');
  pen.line('#b77b48', 4, 'M360 96h12');
}

function plant(pen: Pen, seconds: number) {
  pen.at(628, 282, () => {
    // The leaves sway out of step, and the pot that follows covers where they meet.
    for (const turn of [-0.9, -0.45, 0, 0.4, 0.85])
      pen.at(
        0,
        -30,
        () =>
          pen.shape(
            turn < 0 ? '#58ad74' : '#6fc587',
            'M0 0C-22 -30 -14 -72 0 -92C14 -72 22 -30 0 0Z',
          ),
        { turn: turn + Math.sin(seconds + turn * 4) * 0.025 },
      );
    pen.shape('#f2f2f2', 'M-26 -34h52l-7 50h-38Z');
    pen.shape('#dcdfe4', 'M10 -34h16l-7 50h-12Z');
  });
}
