import { type Face, type Feeling, feelings, type Mouth } from './face.ts';
import { between, lot, mix, type Pen, type Point, smooth } from './pen.ts';

/** When something happens: 3 is where the script's entry 3 begins, 3.5 is halfway through it. */
export type Moment = number;

/** The camera cuts to a view and glides on to the next one, if there is one. A view: x, y, zoom. */
export type View = [x: number, y: number, zoom: number];
export type Shot = [from: Moment, view: View, to?: View];

/** What the sounds tell the pictures. */
export interface Cues {
  /** Where each entry of the script begins, in seconds, and at last where the film ends. */
  starts: number[];
  /** Who opens the mouth how far, and when. */
  mouths: Record<string, [second: number, ...Mouth][]>;
}

/** One instant of a film, and the pen that draws it. */
export class Stage {
  private readonly view: View;

  constructor(
    readonly pen: Pen,
    readonly seconds: number,
    private readonly cues: Cues,
    shots: Shot[],
  ) {
    const at = shots.findLastIndex(([from]) => this.since(from) >= 0);
    const [from, start, end = start] = shots[Math.max(0, at)] as Shot;
    const share = this.share(from, shots[at + 1]?.[0] ?? cues.starts.length - 1);
    this.view = start.map((value, axis) => mix(value, end[axis] as number, smooth(share))) as View;
  }

  /** Far things, with a depth below 1, move less than near ones when the camera moves. */
  layer(depth: number, draw: () => void) {
    const [x, y, zoom] = this.view;
    const size = 1 + (zoom - 1) * depth;
    this.pen.at(320, 180, () => this.pen.at(-mix(320, x, depth), -mix(180, y, depth), draw), {
      size,
    });
  }

  when(moment: Moment): number {
    const { starts } = this.cues;
    const at = between(0, Math.floor(moment), starts.length - 2);
    return mix(starts[at] as number, starts[at + 1] as number, moment - at);
  }

  /** Seconds since a moment; below 0 before it. */
  since(moment: Moment): number {
    return this.seconds - this.when(moment);
  }

  /** How much of the time from one moment to another has gone: 0 to 1. */
  share(from: Moment, to: Moment): number {
    return between(0, this.since(from) / (this.when(to) - this.when(from)), 1);
  }

  /** The same, slow at both ends. */
  glide(from: Moment, to: Moment): number {
    return smooth(this.share(from, to));
  }

  /** The values that hold from their moments on. They swing in softly, a little too far, and rest. */
  step<Values extends number[]>(steps: [Moment, Values][], pace = 0.6): Values {
    let values = (steps[0] as [Moment, Values])[1];
    for (const [moment, next] of steps) {
      const past = (this.since(moment) / pace) * 5;
      if (past <= 0) break;
      const share = past > 10 ? 1 : 1 - Math.exp(-past) * (Math.cos(past) + Math.sin(past));
      values = values.map((value, at) => mix(value, next[at] as number, share)) as Values;
    }
    return values;
  }

  /** `0 150 120, 2 300 80`: points, and when each is headed for. */
  point(notes: string, pace: number): Point {
    return this.step<Point>(
      read(notes).map(([moment, x, y]) => [moment, [Number(x), Number(y)]]),
      pace,
    );
  }

  /**
   * The face of someone who speaks in the script: feelings (`0 calm, 3 happy`), and where the eyes
   * look (`0 0.5 -1`: half to the right, and up). Everyone blinks in their own time.
   */
  face(who: string, feels: string, looks = '0 0 0'): Face {
    const seed = who.length + who.charCodeAt(0);
    const round = Math.floor((this.seconds + seed) / 2.7);
    const past = ((this.seconds + seed) % 2.7) - 0.4 - lot(round + seed) * 1.8;
    return {
      feeling: this.step<Feeling>(
        read(feels).map(([moment, name]) => [moment, known(feelings, name)]),
        0.3,
      ),
      mouth: this.mouth(who),
      look: this.point(looks, 0.25),
      blink: past > 0 && past < 0.16 ? Math.sin((past / 0.16) * Math.PI) : 0,
    };
  }

  /** Shapes run into each other, as lips do. */
  private mouth(who: string): Mouth {
    const shapes = this.cues.mouths[who] ?? [];
    const at = [-0.05, -0.025, 0, 0.025, 0.05].map((away) => {
      const shape = shapes.findLast(([second]) => second <= this.seconds + 0.03 + away);
      return shape ?? [0, 0, 1];
    });
    const mean = (axis: 1 | 2) =>
      at.reduce((sum, shape) => sum + (shape[axis] ?? 0), 0) / at.length;
    return [mean(1), mean(2)];
  }
}

const read = (notes: string) =>
  notes.split(', ').map((note): [Moment, ...string[]] => {
    const [moment, ...words] = note.split(' ');
    return [Number(moment), ...words];
  });

function known<Thing>(things: Record<string, Thing>, name = ''): Thing {
  const thing = things[name];
  if (!thing) throw new Error(`Nobody can look ${name}.`);
  return thing;
}
