/*
 * Stages a short museum comedy: a guard tickles a painted lady's nose, she sneezes, his cap flies
 * off and the pictures hang askew. The exported story holds the data (lines, shots, music, noises)
 * and hands over `draw`, which paints one instant. That function first works out the morning light
 * and the time since the sneeze, then passes them to the parts that depend on them. Nothing here
 * is remembered between calls; each position is computed from the stage's clock. Within a call the
 * order counts, because later shapes cover earlier ones.
 */
import { person } from '../stage/cast.ts';
import { figure } from '../stage/figure.ts';
import { head, type Looks } from '../stage/head.ts';
import { mix, type Pen } from '../stage/pen.ts';
import type { Stage } from '../stage/stage.ts';
import type { Story } from '../story.ts';

/**
 * The whole numbers in `shots`, `music`, `noises` and `cover` line up with the entries of `script`
 * counted from 0, silences included: entry 11 is the sneeze line, and the whoosh at 11.15 falls on
 * it. The drawing functions below use the same moments, so adding or removing a script entry means
 * going through them all.
 */
export const theLadysSmile: Story = {
  id: 8901,
  title: "The Lady's Smile",
  chinese: '画中人的微笑',
  grade: 9,
  tags: ['生活', '搞笑'],
  words: [
    ['mind', '/maɪnd/', 'v.', '介意'],
    ['itch', '/ɪtʃ/', 'v.', '发痒'],
    ['hold still', '/həʊld ˈstɪl/', 'phr.', '别动'],
    ['masterpiece', '/ˈmɑːstəpiːs/', 'n.', '杰作'],
  ],
  voices: {
    Sam: { speaker: 'rms', pitch: 132, lively: 30, small: 1.06, slower: 1.15 },
    Lady: {
      speaker: 'slt',
      pitch: 178,
      lively: 40,
      small: 0.94,
      slower: 1.2,
      effects: 'reverb 30 40 70',
    },
  },
  script: [
    2,
    [
      'Sam',
      'Another quiet night. Nothing ever happens here.',
      '又是一个安静的夜晚。这里从来没什么事。',
    ],
    1,
    ['Lady', 'Excuse me. Would you mind helping me?', '打扰一下。你介意帮我个忙吗？'],
    1,
    ['Sam', 'Who said that? I thought I was alone!', '谁在说话？我还以为只有我一个人！'],
    0.9,
    ['Lady', 'My nose has been itching for two hundred years.', '我的鼻子已经痒了两百年了。'],
    0.9,
    ['Sam', 'All right, madam. Please hold still.', '好的，夫人。请别动。'],
    2.6,
    [
      'Lady',
      "Achoo! Oh, that's much better.",
      '阿嚏！哦，舒服多了。',
      "Ah choo! Oh, that's much better.",
    ],
    1.2,
    ['Sam', 'But now you are smiling! What will people say?', '可您现在在笑啊！人们会怎么说？'],
    0.9,
    ['Lady', 'They will say it is a masterpiece.', '他们会说这是一幅杰作。'],
    3.4,
  ],
  shots: [
    [0, [330, 185, 1], [290, 185, 1.1]],
    [1, [192, 175, 1.6], [200, 175, 1.7]],
    [2.4, [396, 150, 1.5], [402, 140, 1.95]],
    [4.2, [204, 172, 1.6], [196, 172, 1.75]],
    [6.4, [402, 138, 1.95], [398, 134, 2.1]],
    [8.5, [310, 175, 1.25], [330, 165, 1.4]],
    [10.15, [372, 140, 1.7], [386, 132, 2.1]],
    [10.99, [330, 180, 1], [330, 180, 1.05]],
    [11.5, [400, 138, 1.8], [400, 138, 1.85]],
    [11.98, [330, 180, 1], [320, 180, 1.05]],
    [12.7, [204, 172, 1.65], [210, 170, 1.75]],
    [14.4, [402, 140, 1.8], [400, 134, 2]],
    [15.95, [340, 172, 1.2], [350, 180, 1]],
  ],
  music: [
    [
      0,
      {
        pace: 176,
        parts: [
          ['bass', 0.5, 'A2 . E2 . | A2 . E2 . | D2 . A2 . | E2 . G#2 .'],
          ['clarinet', 0.24, 'A3 . C4 B3 | A3 . E3 . | F3 . A3 G#3 | E3 - . .'],
          ['tick', 0.25, 'x . . x'],
        ],
      },
    ],
    [
      10,
      {
        pace: 300,
        parts: [
          ['strings', 0.5, 'E3+G#3 - - - F3+A3 - - - F#3+A#3 - - - G3+B3 - - - G#3+C4 - - -'],
          ['drum', 0.35, 'x'],
        ],
      },
    ],
    [11, { pace: 200, parts: [['bell', 0.1, '. . . . . . E6 .']] }],
    [
      11.7,
      {
        pace: 270,
        parts: [
          [
            'strings',
            0.4,
            'C3+E4 - - G3+E4 - - | F3+A3 - - F3+C4 - - | G3+B3 - - G3+D4 - - | C3+C4 - - G3+E4 - -',
          ],
          ['bell', 0.2, 'G5 . E5 C5 . E5 | A5 . F5 C5 . F5 | B5 . G5 D5 . G5 | C6 . G5 E5 . .'],
          ['bass', 0.4, 'C2 . . . . . | F2 . . . . . | G2 . . . . . | C2 . . . . .'],
        ],
      },
    ],
  ],
  noises: [
    [0.2, 'step', 0.5],
    [0.45, 'step', 0.5],
    [0.7, 'step', 0.5],
    [4.5, 'boing', 0.35],
    [10.1, 'tickle', 0.35],
    [10.5, 'tickle', 0.4],
    [11.15, 'whoosh', 1.2],
    [11.22, 'rattle', 0.5],
    [11.5, 'thud', 0.4],
    [16.2, 'twinkle', 0.3],
  ],
  cover: 14.7,
  draw,
};

/**
 * Sam's feet stand at this height, and his fallen cap comes to rest 6 above it.
 */
const floor = 318;

function draw(stage: Stage) {
  const { pen, seconds } = stage;
  const morning = stage.glide(15.9, 16.6);
  const sneezed = stage.since(11.14);
  // A damped swing: 0 until the sneeze, then settling at 1. At 0.26 after it the cosine is near -1
  // and the value near 1.27, so the pictures overshoot before they come to rest. Each picture
  // multiplies this by its own angle and therefore stays crooked: the cat's ends at 0.2, the
  // lady's at 0.03.
  const crooked = sneezed > 0 ? 1 - Math.exp(-5 * sneezed) * Math.cos(sneezed * 12) : 0;
  stage.layer(1, () => {
    wall(pen, morning);
    pen.at(120, 112, () => frame(pen, 116, 92, () => seaside(pen, seconds)), {
      turn: crooked * -0.16,
    });
    pen.at(592, 118, () => frame(pen, 96, 120, () => cat(pen, stage)), { turn: crooked * 0.2 });
    pen.at(392, 138, () => frame(pen, 150, 184, () => lady(stage)), { turn: crooked * 0.03 });
    // Painted after the portrait and before Sam, so the barrier stands between the two.
    ropes(pen);
    lamp(stage, morning);
    sam(stage, sneezed);
    // Streaks of breath fly left from the portrait. The limit of 0.5 is where their strength, 0.7
    // - 0.5 * 1.4, reaches 0; by then they have travelled 150.
    if (sneezed > 0 && sneezed < 0.5)
      for (const [at, turn] of [-0.5, -0.25, 0, 0.25].entries())
        pen.at(380, 150, () => pen.line('#fff', 5, `M${-40 - sneezed * 300} ${at * 8}h-50`), {
          turn,
          strength: 0.7 - sneezed * 1.4,
        });
  });
}

function sam(stage: Stage, sneezed: number) {
  const { pen, seconds } = stage;
  // The blast moves him 18 to the left within 0.2, and he stays there.
  const blown = sneezed > 0 ? Math.min(1, sneezed * 5) * -18 : 0;
  // Rises to 94 as he steps up to the portrait and falls back to 0 after the sneeze. The entry
  // walk ends at 186, so he dusts at 280.
  const nearer = stage.glide(9.1, 9.9) * 94 - stage.glide(11.7, 12.2) * 94;
  const steps = stage.share(0, 0.85) * 4;
  // `steps` is 0 only while he stands: `nearer % 94` is 0 at both ends of the short walk, and the
  // added 0.001 keeps a walk above 0 from its first instant. From 10 until the sneeze his clock
  // swings by up to 1 second either way, so whatever moves by it shakes.
  pen.at(mix(36, 186, stage.share(0, 0.85)) + nearer + blown, floor, () =>
    figure(pen, guard(sneezed < 0.05), {
      face: stage.face(
        'Sam',
        '0 happy, 1 tired, 2.9 surprised, 5 scared, 6.5 surprised, 9 happy, 10 calm, 11.15 hurting, 11.5 surprised, 13 surprised, 15.9 glad',
        '0 0.2 0.2, 3.2 -0.9 0, 3.7 0.9 0, 5 -0.9 0, 5.5 0.9 0, 6.5 0.9 -0.5',
      ),
      pose: stage.pose(
        '0 rest, 1 shrug, 2 rest, 3.1 startle, 5.8 rest, 9 show, 10.05 tickle, 11.14 startle, 11.8 rest, 13 shrug, 14.2 rest',
      ),
      steps: steps < 4 ? steps + 0.001 : nearer % 94 ? (nearer / 94) * 3 + 0.001 : 0,
      seconds: seconds + (stage.since(10) > 0 && sneezed < 0 ? Math.sin(seconds * 22) : 0),
    }),
  );
  // The same limit takes the cap off his head above, so there is one cap at any instant. Change
  // both together.
  if (sneezed < 0.05) return;
  // Runs from 0 to 1 in about 0.9. The cap moves evenly sideways, while its height uses the square
  // less a sine hump of 70, so it rises before it drops: halfway it is at 172, 96.5, higher than
  // its start at 118. The turn goes from 3.14 to -6.28, which leaves it upright on the floor.
  const fall = Math.min(1, sneezed * 1.1);
  pen.at(
    mix(270, 74, fall),
    mix(118, floor - 6, fall ** 2) - Math.sin(fall * Math.PI) * 70,
    () => cap(pen),
    { turn: -fall * 6.28 * 1.5 + 3.14, size: 0.8 },
  );
}

/**
 * Built anew for each drawing, because `hat` has to know whether the cap is still on.
 */
const guard = (hasCap: boolean) => ({
  ...person(
    {
      skin: '#f2c39b',
      shade: '#d99a6c',
      hair: '#3d2a22',
      style: 'short',
      hat: (pen) => hasCap && pen.at(0, -36, () => cap(pen)),
    },
    {
      shirt: '#3b5b92',
      dark: '#2b4677',
      trousers: '#2b3a5c',
      shoes: '#1d2233',
      details: (pen) => {
        pen.shape('#f4f6fa', 'M-12 -128L0 -96L12 -128Z');
        pen.shape('#1d2a45', 'M-4 -116h8l3 34 -7 8 -7 -8Z');
        pen.shape('#ffd166', 'M16 -104l3 -5 3 5 5 1 -4 4 1 6 -5 -3 -5 3 1 -6 -4 -4Z');
        pen.box('#1d2233', -34, -62, 68, 8);
      },
    },
    0.5,
  ),
  held: duster,
});

function duster(pen: Pen) {
  pen.line('#a8703f', 5, 'M0 16V-26');
  // The remainder picks the colour: -0.7, 0 and 0.7 leave 0 and get the pale pink, the two
  // feathers between them the stronger one, so neighbours stand apart.
  for (const turn of [-0.7, -0.35, 0, 0.35, 0.7])
    pen.at(
      0,
      -24,
      () =>
        pen.shape(
          turn % 0.7 ? '#f7a8c4' : '#ffc7da',
          'M0 4C-13 -8 -11 -30 0 -40C11 -30 13 -8 0 4Z',
        ),
      { turn },
    );
}

/**
 * Drawn around its own origin, so that one shape serves both on the head and in flight.
 */
function cap(pen: Pen) {
  pen.shape('#2b4677', 'M-44 6C-56 -34 56 -34 44 6Q0 -8 -44 6Z');
  pen.shape('#1d2a45', 'M-45 4Q0 -10 45 4L43 14Q0 0 -43 14Z');
  pen.shape('#ffd166', 'M0 -18l4 7 7 1 -5 5 1 8 -7 -4 -7 4 1 -8 -5 -5 7 -1Z');
}

const looks: Looks = {
  skin: '#f9d9c0',
  shade: '#dfa686',
  hair: '#e9e0d0',
  style: 'tower',
  iris: '#3f7358',
  brow: '#8a6b50',
  lip: '#c4384e',
  earrings: '#8fd0f8',
  hat: (pen) => {
    // Each strand starts closer to the middle than it ends and is pulled outwards on the way: for
    // 30 it starts at 21, bends towards 45 and ends at 30.
    for (const x of [-30, -10, 10, 30])
      pen.line('#cfc2ac', 3, `M${x * 0.7} -50Q${x * 1.5} -72 ${x} -98`);
    pen.shape('#f7a8c4', 'M26 -92C30 -128 60 -132 74 -112C62 -112 46 -104 34 -84Z');
    pen.shape('#d8567f', 'M22 -86C36 -118 66 -106 70 -88C56 -92 44 -88 34 -78Z');
    // The jewel comes after the feathers to cover the place where they start.
    pen.oval('#8fd0f8', 28, -82, 9);
    pen.oval('#fff', 28, -82, 4);
  },
};

function lady(stage: Stage) {
  const { pen } = stage;
  // The head draws back to 1, is thrown to -1.2 and returns to 0, because 1 - 2.2 + 1.2 is 0. Keep
  // that sum when changing the weights, or the head will not come back to its place.
  const sneeze =
    stage.glide(10.5, 10.98) - stage.glide(11.1, 11.2) * 2.2 + stage.glide(11.25, 11.6) * 1.2;
  // A little larger than the 150 by 184 opening of the frame, which cuts off the rest, so no gap
  // shows at the edge.
  pen.box(pen.blend(-92, 92, '#6b7d5c', '#3f5246'), -80, -96, 160, 192);
  pen.shape('#8a9a72', 'M-80 20Q-40 -10 0 16T80 6V96H-80Z');
  pen.shape('#a33a52', 'M-70 100C-66 50 -34 40 0 40C34 40 66 50 70 100Z');
  pen.shape('#7f2a40', 'M70 100C66 50 34 40 20 41Q44 70 30 100Z');
  pen.box(looks.shade, -11, 16, 22, 34, 8);
  // The row bends down towards the shoulders: the middle oval sits at 48.4, the outer two at 54.
  for (let at = -4; at <= 4; at++)
    pen.oval('#fffaf0', at * 11, 50 - (16 - at * at) * 0.35 + 4, 9, 8);
  pen.oval('#8fd0f8', 0, 62, 5, 7);
  pen.at(
    sneeze * 5,
    -14 - sneeze * 5,
    () =>
      pen.at(
        0,
        0,
        () =>
          head(
            pen,
            looks,
            stage.face(
              'Lady',
              '0 still, 3 calm, 6.5 tired, 8 puzzled, 10 puzzled, 10.3 hurting, 11.5 glad, 12.6 happy, 16.5 glad',
              '0 0 0, 2.5 -0.9 0.4, 10.05 -0.3 0.9, 14.6 -0.8 0.3, 15.9 0 0',
            ),
            -0.2,
          ),
        { size: 0.82 },
      ),
    {
      turn: sneeze * 0.12,
    },
  );
}

/**
 * `wide` and `high` measure the opening; the wood reaches 14 further on each side. Everything is
 * centred on 0, so the caller's turn swings the picture around its middle.
 */
function frame(pen: Pen, wide: number, high: number, draw: () => void) {
  const [x, y] = [-wide / 2, -high / 2];
  pen.at(5, 8, () => pen.box('#000', x - 14, y - 14, wide + 28, high + 28, 8), { strength: 0.25 });
  pen.box('#c8923a', x - 14, y - 14, wide + 28, high + 28, 8);
  pen.box('#f0c766', x - 11, y - 11, wide + 22, high + 22, 6);
  pen.box('#b27d2c', x - 4, y - 4, wide + 8, high + 8, 3);
  for (const across of [-1, 1])
    for (const down of [-1, 1])
      pen.oval('#f7dc93', across * (wide / 2 + 7), down * (high / 2 + 7), 8);
  // The picture is painted last and clipped to the opening, so it can be drawn larger without
  // spilling over the wood.
  pen.inside(`M${x} ${y}h${wide}v${high}h${-wide}Z`, draw);
}

function seaside(pen: Pen, seconds: number) {
  pen.box(pen.blend(-46, 20, '#f6c48e', '#fbe6bd'), -60, -48, 120, 96);
  pen.oval('#f08a5b', 24, -8, 13);
  pen.box('#4f8fae', -60, 4, 120, 50);
  // The boat drifts 16 to either side and rocks faster than it drifts. It comes before the waves,
  // which therefore run across its hull.
  pen.at(
    -14 + Math.sin(seconds * 0.5) * 16,
    8,
    () => {
      pen.shape('#fffaf0', 'M0 -4V-38Q22 -20 20 -4ZM-3 -4V-30Q-16 -16 -16 -4Z');
      pen.shape('#7a4a2c', 'M-20 0H24L16 10H-14Z');
    },
    { turn: Math.sin(seconds * 1.6) * 0.06 },
  );
  // Adding `y` to the time shifts each row's phase, so the waves do not move as one.
  for (const y of [16, 26, 36])
    pen.line(
      '#a9d3e2',
      2,
      `M${-50 + Math.sin(seconds + y) * 6} ${y}q8 -5 16 0t16 0t16 0t16 0t16 0`,
    );
}

/** The cat watches it all. */
function cat(pen: Pen, stage: Stage) {
  // Only the look and the blink are taken from the face; the cat draws its own head. It turns its
  // eyes straight ahead just after the sneeze.
  const { look, blink } = stage.face(
    'cat',
    '0 calm',
    '0 -0.6 0.3, 3 -0.9 0, 5 -0.9 0.2, 11.2 0 0, 14 -0.9 0',
  );
  pen.box(pen.blend(-60, 60, '#8a6d9c', '#54406b'), -50, -62, 100, 124);
  pen.shape('#e9a25b', 'M-34 70C-38 20 -22 8 0 8C22 8 38 20 34 70Z');
  pen.shape('#e9a25b', 'M-32 -6L-34 -44L-14 -30H14L34 -44L32 -6C30 20 -30 20 -32 -6Z');
  pen.shape('#c97d3b', 'M-5 -30h10l-5 14ZM-32 -6l14 3M32 -6l-14 3');
  for (const side of [-1, 1]) {
    // The added 0.5 leaves a thin line instead of nothing when `blink` is 1.
    pen.oval('#d9f0a3', side * 14, -9, 8, 8 * (1 - blink) + 0.5);
    pen.oval('#26301c', side * 14 + look[0] * 3, -9 + look[1] * 3, 2.6, 6 * (1 - blink) + 0.4);
    pen.line('#fff3df', 1.4, `M${side * 10} 4l${side * 24} -3M${side * 10} 6l${side * 24} 3`);
  }
  pen.shape('#d2605e', 'M-4 0h8l-4 4Z');
  pen.shape('#e9f0f7', 'M-24 16Q0 30 24 16L20 30Q0 40 -20 30Z');
}

function wall(pen: Pen, morning: number) {
  pen.box(pen.blend(-60, 300, '#2f5a5e', '#24474f'), -200, -160, 1040, 470);
  for (let x = -180; x < 840; x += 64)
    pen.at(x, 0, () => pen.shape('#5b8c8a', 'M0 -160V470h2V-160Z'), { strength: 0.3 });
  pen.box('#173238', -200, 254, 1040, 50);
  pen.box('#3d6a6b', -200, 250, 1040, 7);
  pen.box(pen.blend(296, 440, '#9c6a42', '#6e452b'), -200, 296, 1040, 240);
  // The boards fan out from x = 320 to give depth: one at 520 would run 120 to the right on its
  // way down, one at 320 straight down.
  for (let x = -200; x < 900; x += 90) pen.line('#84552f', 2, `M${x} 298l${(x - 320) * 0.6} 130`);
  // These places repeat the x of the three frames in `draw`; a picture that moves needs its lamp
  // moved too.
  for (const [x, wide] of [
    [120, 100],
    [392, 130],
    [592, 90],
  ] as const) {
    pen.box('#d9b45b', x - 18, 8, 36, 7, 3);
    pen.glow('#ffe3a1', x, 100, wide + 30, 0.42);
  }
  // Wrapped in `at` only for the strength, which grows with the morning. As the wall is painted
  // first, this light lies behind the pictures and Sam.
  pen.at(0, 0, () => pen.box('#ffd9a0', -200, -160, 1040, 700), { strength: morning * 0.16 });
  pen.at(0, 0, () => pen.shape('#fff1c9', 'M-120 -160H40L330 460H40ZM120 -160H200L520 460H420Z'), {
    strength: morning * 0.2,
  });
}

function ropes(pen: Pen) {
  for (const x of [318, 466]) {
    pen.oval('#c8923a', x, 316, 13, 4);
    pen.box('#e0b04f', x - 3, 258, 6, 58, 3);
    pen.oval('#f7dc93', x, 256, 6);
  }
  // The rope hangs between the posts at 318 and 466, centred on the portrait at 392. Its lowest
  // point is 285, halfway to the control point at 306.
  pen.line('#b8324a', 7, 'M318 264Q392 306 466 264');
}

/** Sam's round of light on the wall. */
function lamp(stage: Stage, morning: number) {
  // The light visits the seaside picture at 3.4, the cat at 4.2 and the lady from 6.3 on, then
  // fades as morning comes.
  const [x, y] = stage.point(
    '0 150 120, 0.6 330 150, 1 250 200, 3.4 110 110, 4.2 580 110, 6.3 392 120',
    0.6,
  );
  stage.pen.glow('#fff3c4', x, y, 110, 0.2 * (1 - morning));
}
