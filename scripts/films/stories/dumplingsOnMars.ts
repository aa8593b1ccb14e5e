/*
 * Tells a story as data and paints any instant of it with `draw`, from nothing but the `Stage` it
 * gets. The picture is built from back to front: sky and two ranges of hills in layers of smaller
 * depth, then the near layer with the rocket, the ground, the flag, Lin and Kit. The bag of
 * dumplings is drawn in three places, by `courier`, by `draw` while it flies and by `lin`, and the
 * moments in `thrown` decide whose turn it is. Those moments count entries of the script, so
 * script and drawing have to be changed together.
 */
import { bird } from '../stage/bird.ts';
import { astronaut } from '../stage/cast.ts';
import { figure } from '../stage/figure.ts';
import { lot, mix, type Pen } from '../stage/pen.ts';
import type { Moment, Stage } from '../stage/stage.ts';
import type { Story } from '../story.ts';

/**
 * In `script`, the numbers stand at even places and the spoken lines at odd ones, counted from 0:
 * moment 3 is where Kit's "Excuse me!" begins, and 12 is the 2 between two of Kit's lines. An
 * entry put in or taken out shifts the ones after it, and then the shots and the moments in the
 * functions below no longer fit.
 */
export const dumplingsOnMars: Story = {
  id: 8801,
  title: 'Dumplings on Mars',
  chinese: '火星外卖',
  grade: 8,
  tags: ['科幻', '搞笑', '冒险'],
  words: [
    ['Mars', '/mɑːz/', 'n.', '火星'],
    ['order', '/ˈɔːdə/', 'v.', '点（菜）；订购'],
    ['dumpling', '/ˈdʌmplɪŋ/', 'n.', '饺子'],
    ['as many as', '/əz ˈmeni əz/', 'phr.', '像……一样多'],
  ],
  voices: {
    Lin: { speaker: 'slt', pitch: 190, lively: 36, small: 0.97, slower: 1.35 },
    Kit: { speaker: 'rms', pitch: 225, lively: 30, small: 1.25, slower: 1.3 },
  },
  script: [
    2,
    ['Lin', 'No one has ever been here before!', '以前从来没有人到过这里！'],
    2.3,
    ['Kit', 'Excuse me! Did you order dumplings?', '打扰一下！是您点的饺子吗？'],
    0.9,
    ['Lin', 'But how did you get here?', '可你是怎么到这儿来的？'],
    0.8,
    ['Kit', 'I took the second road on the left.', '我走的是左边第二条路。'],
    0.9,
    ['Lin', 'I ordered them last year, on Earth!', '我是去年在地球上点的！'],
    0.8,
    ['Kit', 'Yes. Sorry, I am a little late.', '是的。抱歉，我来晚了一点。'],
    2,
    ['Kit', 'Could you give me five stars?', '您能给我个五星好评吗？'],
    1,
    ['Lin', 'Sure. Take as many as you like!', '当然。你想要几颗就拿几颗！'],
    3.6,
  ],
  shots: [
    [0, [330, 150, 1], [280, 178, 1.15]],
    [1, [232, 180, 1.6], [236, 176, 1.72]],
    [2.1, [360, 185, 1], [380, 190, 1.05]],
    [3, [500, 205, 1.75]],
    [4.6, [232, 176, 1.65]],
    [6.5, [500, 203, 1.7], [500, 200, 1.85]],
    [8.5, [234, 176, 1.6], [234, 172, 1.75]],
    [10.5, [390, 195, 1.25], [375, 195, 1.35]],
    [13, [500, 200, 1.8]],
    [14.4, [236, 172, 1.6]],
    [15.8, [350, 180, 1.1], [350, 118, 1.02]],
  ],
  music: [
    [
      0,
      {
        pace: 168,
        parts: [
          ['strings', 0.6, 'D3+A3 - - - | - - - - | A#2+F3 - - - | C3+G3 - - -'],
          ['whistle', 0.26, 'D5 - - A5 | - - G5 F5 | A5 - - - | G5 - E5 -'],
          ['bell', 0.12, 'D6 . A5 . | F5 . A5 . | D6 . A#5 . | E6 . C6 .'],
        ],
      },
    ],
    [
      2.25,
      {
        pace: 268,
        parts: [
          [
            'bass',
            0.55,
            'D2 . D3 . A2 . D3 . | G2 . D3 . G2 . B2 . | A2 . E3 . A2 . C#3 . | D2 . A2 . D3 . A2 .',
          ],
          [
            'guitar',
            0.24,
            '. . F#4+A4 . . . F#4+A4 . | . . G4+B4 . . . G4+B4 . | . . G4+C#5 . . . G4+C#5 . | . . F#4+A4 . . F#4+A4 . .',
          ],
          [
            'whistle',
            0.14,
            'A5 - F#5 - D5 - E5 F#5 | G5 - B5 - A5 - G5 - | E5 - G5 - F#5 - E5 - | F#5 - D5 - - - . .',
          ],
          ['brush', 0.3, 'x . x x'],
        ],
      },
    ],
  ],
  noises: [
    [0, 'wind', 0.3],
    [0.62, 'thud', 0.5],
    [2.05, 'motor', 0.35, 2.8],
    [2.2, 'horn', 0.45],
    [12.1, 'whoosh', 0.4],
    [12.75, 'pop', 0.5],
    [15.9, 'twinkle', 0.6],
    [16.4, 'twinkle', 0.35],
  ],
  cover: 11.6,
  draw,
};

/**
 * Where Lin, the flag and the scooter stand. Heights grow downwards, so things are lifted by
 * taking something away from it.
 */
const ground = 312;
/** When the bag flies from Kit to Lin, slowly, as things fall on Mars. */
const thrown: [Moment, Moment] = [12.1, 12.75];

function draw(stage: Stage) {
  const { pen, seconds } = stage;
  stage.layer(0.25, () => sky(stage));
  stage.layer(0.5, () =>
    pen.shape(
      pen.blend(200, 330, '#c9664a', '#a94d3d'),
      'M-400 250Q-250 190 -90 232T180 222Q300 168 420 226T700 216T1100 240V560H-400Z',
    ),
  );
  stage.layer(0.75, () =>
    pen.shape(
      pen.blend(230, 360, '#d97a4f', '#bd5c41'),
      'M-400 270Q-160 226 40 264T400 250T760 262T1100 250V560H-400Z',
    ),
  );
  stage.layer(1, () => {
    // The rocket's feet reach down to 296, a little below the edge of the ground there. The ground
    // is drawn next and covers them, so that the rocket stands behind the rise.
    rocket(pen, 66, 296);
    pen.shape(
      pen.blend(280, 430, '#ea965d', '#c96a44'),
      'M-400 300Q-100 272 160 290T560 286T1100 296V600H-400Z',
    );
    for (const [x, y, wide] of [
      [120, 330, 34],
      [420, 344, 46],
      [610, 322, 26],
      [300, 322, 18],
    ] as const) {
      pen.oval('#c4683f', x, y, wide, wide * 0.24);
      pen.oval('#b25a38', x, y - 2, wide * 0.8, wide * 0.15);
    }
    flag(pen, 322, ground, seconds, stage.glide(0.45, 0.62));
    // Lin comes in from 166 and stops at 226 at moment 0.4. `lin` moves the legs over the same
    // span, so the two have to end together.
    pen.at(226 - 60 * (1 - stage.share(0, 0.4)), ground, () => lin(stage));
    courier(stage);
    // The noises at 12.1 and 12.75 repeat the moments of `thrown` as plain numbers, and have to be
    // moved along with it.
    const flight = stage.share(...thrown);
    // Both ends are left out: Kit's bag is gone from `thrown[0]` on, and Lin's appears after
    // `thrown[1]`. Halfway the bag is at 361, and at 225 - 74 = 151, the top of its arc, where it
    // also leans the most.
    if (flight > 0 && flight < 1)
      pen.at(
        mix(446, 276, flight),
        mix(232, 218, flight) - Math.sin(flight * Math.PI) * 74,
        () => bag(pen, seconds),
        {
          turn: Math.sin(flight * Math.PI) * -0.5,
        },
      );
  });
}

function lin(stage: Stage) {
  const { pen, seconds } = stage;
  const hasBag = stage.since(thrown[1]) > 0;
  // The bag in the hand is turned by the opposite of the `turn` it gets, to take that lean out
  // again. `steps` runs from 0.001 to about 2 during the walk and is 0 afterwards; the small extra
  // keeps the very first instant of the walk apart from standing still.
  figure(
    pen,
    {
      ...captain,
      held: hasBag
        ? (_, turn) => pen.at(0, 0, () => bag(pen, seconds), { turn: -turn })
        : undefined,
    },
    {
      face: stage.face(
        'Lin',
        '0 happy, 1 proud, 2.3 surprised, 5 puzzled, 9 surprised, 11 puzzled, 12.5 happy, 15 glad',
        '0 0.4 0.1, 2.3 0.9 0.1, 14.2 0.6 -0.9, 15 0.9 0, 15.9 0.5 -1',
      ),
      pose: stage.pose(
        '0 rest, 0.4 take, 0.8 hips, 1.4 cheer, 2.2 rest, 5 shrug, 6 hips, 9 point, 10 hips, 12.1 take, 12.8 bag, 15 bagUp',
      ),
      steps: stage.since(0.4) < 0 ? stage.share(0, 0.4) * 2 + 0.001 : 0,
      seconds,
    },
  );
}

/**
 * Made once when the module loads. `lin` spreads it into a new object and adds `held` there, so
 * this one stays as it is from picture to picture.
 */
const captain = astronaut(
  { skin: '#ffd9b8', shade: '#eeb48c', hair: '#2b2230', style: 'bob' },
  0.5,
);

/** Kit comes over the hill on the scooter, and brakes. */
function courier(stage: Stage) {
  const { pen, seconds } = stage;
  // Fast at first and then slower, which looks like braking: after half the time, `way` is already
  // 1 - 0.25 = 0.75 and the scooter has come from 860 to 590, with 90 left to go.
  const way = 1 - (1 - stage.share(2.05, 2.85)) ** 2;
  if (way === 0) return;
  const x = mix(860, 500, way);
  const isRiding = way < 1;
  // `Math.abs` turns the wave into hops, so the wheels leave the ground but don't sink into it. At
  // rest there is no hop.
  const hop = isRiding ? Math.abs(Math.sin(seconds * 12)) * 5 : 0;
  // Seven puffs of dust trail to the right, as the scooter drives to the left. They grow and fade
  // with distance: the first has a radius of 10 and strength 0.6, the last 34 and 0.12. The
  // `pen.at(0, 0, ...)` moves nothing and is there for the strength.
  if (isRiding)
    for (let at = 0; at < 7; at++)
      pen.at(
        0,
        0,
        () => pen.oval('#f3b98a', x + 60 + at * 22, ground - lot(at) * 14 - 4, 10 + at * 4),
        { strength: 0.6 - at * 0.08 },
      );
  pen.at(
    x,
    ground - hop,
    () => {
      // Rises to 1 shortly before the throw and sinks back to 0 shortly after it begins, so the
      // arm is already up when the bag leaves.
      const hold = stage.glide(11.9, 12.05) - stage.glide(thrown[0], thrown[0] + 0.2);
      // From 15.4 on this swings between 0 and 1, and lifts both the arms and the whole bird.
      const joy = stage.since(15.4) > 0 ? 0.5 + 0.5 * Math.sin(seconds * 13) : 0;
      pen.at(0, 0, () => pen.oval('#0b1630', 4, 2, 82, 6), { strength: 0.25 });
      // The bird is handed over as a function, because `scooter` has to draw it between its own
      // parts. Of the three reasons to raise `left` (holding the bag, joy, pointing out the road
      // at 7), the largest wins; added up, they could go beyond 1.
      scooter(pen, seconds, isRiding, () =>
        pen.at(
          2,
          -26 - joy * 6,
          () =>
            bird(
              pen,
              stage.face(
                'Kit',
                '0 happy, 7 proud, 9.5 puzzled, 11 calm, 12 happy, 16 glad',
                '0 -0.9 0, 15.8 -0.3 -1',
              ),
              {
                hasHelmet: true,
                left: Math.max(
                  hold * 0.75,
                  joy,
                  stage.glide(7, 7.2) * 0.7 - stage.glide(7.8, 8.2) * 0.7,
                ),
                right: joy,
                held:
                  hold > 0.05 && stage.since(thrown[0]) < 0
                    ? () => pen.at(-4, 0, () => bag(pen, seconds))
                    : undefined,
              },
            ),
          { size: 0.92 },
        ),
      );
    },
    { turn: isRiding ? 0.04 : 0 },
  );
}

function scooter(pen: Pen, seconds: number, isRiding: boolean, rider: () => void) {
  pen.box('#ffb84d', 30, -96, 62, 50, 8);
  pen.box('#e99a2c', 30, -96, 62, 12, [8, 8, 0, 0]);
  pen.shape('#fff', 'M44 -70h34q-2 15 -17 15t-17 -15Z');
  pen.line('#fff', 2.5, 'M54 -74q-3 -5 0 -9M62 -74q-3 -5 0 -9');
  pen.line('#55657d', 8, 'M-50 -22L-34 -86');
  // What comes before this lies behind the rider, and the body and wheels that follow cover the
  // rider's lower part.
  rider();
  pen.shape(
    '#3a97cc',
    'M-62 -36Q-54 -84 -40 -84L-32 -84L-36 -32H18Q22 -50 46 -50H82Q92 -36 84 -22H-46Q-60 -24 -62 -36Z',
  );
  pen.shape('#2a7fc0', 'M-36 -32H18Q22 -40 46 -40H88Q90 -30 84 -22H-46Z');
  pen.line('#39465c', 7, 'M-34 -88l-14 -4');
  pen.oval('#fff3b0', -50, -70, 8);
  for (const x of [-54, 62]) {
    pen.oval('#39465c', x, -15, 17);
    pen.oval('#cfd8e4', x, -15, 8);
    // A parked wheel gets a fixed angle, since `seconds` runs on. The spoke goes through the hub,
    // with its ends 8 away on opposite sides.
    const turn = isRiding ? seconds * 22 : 0.4;
    pen.line(
      '#39465c',
      2,
      `M${x - Math.cos(turn) * 8} ${-15 - Math.sin(turn) * 8}L${x + Math.cos(turn) * 8} ${-15 + Math.sin(turn) * 8}`,
    );
  }
}

function bag(pen: Pen, seconds: number) {
  pen.line('#e9e2d4', 3, 'M-12 14a12 14 0 0 1 24 0');
  pen.shape('#fff8ea', 'M-20 12h40l-4 36h-32Z');
  pen.shape('#e4573d', 'M-11 24h22q-1 12 -11 12t-11 -12Z');
  // Two wisps of steam; `x` is both their place and a shift in time, so they don't sway alike.
  for (const x of [-6, 4])
    pen.at(0, 0, () => pen.line('#fff', 2.5, `M${x} 6q${4 * Math.sin(seconds * 4 + x)} -7 0 -14`), {
      strength: 0.6,
    });
}

function flag(pen: Pen, x: number, y: number, seconds: number, up: number) {
  // The flag comes down from above: with `up` at 0.25 its foot hangs 45 over `y`, and at 1 it
  // stands there. Before that it must not be drawn, or it would wait in the air.
  if (up === 0) return;
  pen.at(x, y - (1 - up) * 60, () => {
    pen.line('#e6ebf2', 5, 'M0 0V-118');
    const wave = Math.sin(seconds * 5) * 5;
    // `wave` is added at one bend and taken away at the next, so the cloth ripples while the edge
    // at the pole keeps still.
    pen.shape(
      '#35a7f0',
      `M2 -118C24 ${-126 + wave} 40 ${-108 - wave} 66 -116V-74C40 ${-66 - wave} 24 ${-84 + wave} 2 -76Z`,
    );
    pen.at(33, -97 + wave * 0.2, () =>
      pen.shape('#fff', 'M0 -11L3 -4L11 -3L5 2L7 10L0 6L-7 10L-5 2L-11 -3L-3 -4Z'),
    );
  });
}

function rocket(pen: Pen, x: number, y: number) {
  pen.at(x, y, () => {
    pen.line('#8b97a8', 7, 'M-30 -40L-50 0M30 -40L50 0');
    pen.shape('#f28c38', 'M-32 -92L-56 -30H-26ZM32 -92L56 -30H26Z');
    pen.shape('#f6f8fb', 'M-32 -30C-46 -110 -30 -176 0 -206C30 -176 46 -110 32 -30Z');
    pen.shape('#d6dfe9', 'M32 -30C46 -110 30 -176 0 -206C16 -160 20 -100 10 -30Z');
    pen.shape('#f28c38', 'M-22 -176Q0 -190 22 -176Q14 -194 0 -206Q-14 -194 -22 -176Z');
    pen.oval('#39465c', 0, -126, 16);
    pen.oval('#8fd0f8', 0, -126, 11);
    pen.box('#8b97a8', -20, -32, 40, 10, 3);
  });
}

function sky(stage: Stage) {
  const { pen, seconds } = stage;
  const dusk = stage.glide(14, 16);
  // Much larger than the canvas, so that no edge shows when the camera moves.
  pen.box(pen.blend(-160, 270, '#2c1c4d', '#7c3a5e', '#e58a63'), -300, -300, 1300, 800);
  // Stars twinkle out of step because `at` shifts the phase. As `dusk` goes from 0 to 1, their
  // greatest strength rises from 0.35 to 0.75.
  for (let at = 0; at < 90; at++)
    pen.at(
      0,
      0,
      () =>
        pen.oval(
          '#fff',
          lot(at + 9) * 1000 - 180,
          lot(at + 300) * 330 - 180,
          0.7 + lot(at + 50) * 1.4,
        ),
      {
        strength: (0.35 + 0.4 * dusk) * (0.7 + 0.3 * Math.sin(seconds * 2 + at)),
      },
    );
  pen.glow('#9fd8ff', 560, 66, 50, 0.4);
  pen.oval('#4aa3e8', 560, 66, 17);
  pen.inside('M543 66a17 17 0 1 0 34 0a17 17 0 1 0 -34 0Z', () =>
    pen.shape('#7ed09a', 'M542 60q12 -10 18 0t10 8q-8 12 -16 4t-12 -12ZM568 50q10 4 10 12l-8 -2Z'),
  );
  // Five stars pop up 0.22 seconds apart, the last one 0.88 seconds after the first.
  for (let at = 0; at < 5; at++) {
    const since = stage.since(15.85) - at * 0.22;
    if (since < 0) continue;
    // A spring: 0 at the start, about 1.13 after 0.29 seconds, then settling near 1. The second
    // factor keeps the star pulsing by 8 percent after that.
    const size =
      (1 - Math.exp(-7 * since) * Math.cos(since * 11)) * (1 + 0.08 * Math.sin(seconds * 6 + at));
    // They stand in an arch, the middle one 22 higher than the outer two.
    pen.at(
      196 + at * 54,
      96 - Math.sin((at / 4) * Math.PI) * 22,
      () => {
        pen.glow('#ffe38a', 0, 0, 34, 0.6);
        pen.shape('#ffd84a', 'M0 -18L5 -6L18 -5L8 3L11 16L0 9L-11 16L-8 3L-18 -5L-5 -6Z');
      },
      { size },
    );
  }
}
