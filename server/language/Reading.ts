import tokenizer from 'llama-tokenizer-js';
import { decode, type Next, type Past } from './languageModel.ts';

export interface Variant {
  text: string;
  /** Variants of the same place are rivals. */
  place: string;
  /** By how much it has to be likelier, in nats. */
  margin: number;
}

interface Row {
  /** Its place among the variants. */
  at: number;
  tokens: number[];
  /** Where it begins to differ, and where it counts no more. */
  from: number;
  to: number;
  /** What its first own token weighs, and what the sentence itself does in its stead. */
  first: number;
  rival: number;
}

/** A sentence that was read once, so that its variants are quickly compared with it. */
export class Reading {
  /** How likely each token is after those before it, as a logarithm. */
  private readonly weights: number[];

  private constructor(
    private readonly before: string,
    private readonly tokens: number[],
    /** What may follow each of the tokens. */
    private readonly nexts: Next[],
    private readonly past: Past,
  ) {
    this.weights = tokens.map((token, at) => nexts[at - 1]?.weigh(token) ?? 0);
  }

  static async of(sentence: string, before: string): Promise<Reading> {
    const tokens = encode(before + sentence);
    const { logits, past } = await decode([tokens]);
    const nexts = tokens.map((_, at) => logits.after(0, at));
    return new Reading(before, tokens, nexts, past);
  }

  /** How likely its tokens are in the mean. */
  get ease(): number {
    const own = this.weights.slice(encode(this.before).length - 1);
    return sum(own) / own.length;
  }

  /** How much likelier each variant is than the sentence itself; -Infinity if it is hopeless. */
  async compare(variants: Variant[]): Promise<number[]> {
    const gains = variants.map(() => -Infinity);
    for (const rows of inBatches(this.hopeful(variants))) {
      const known = rows[0]?.from ?? 0;
      const texts = rows.map(({ tokens, to }) => tokens.slice(known, to - 1));
      const { logits } = await decode(texts, this.past, known);
      for (const [place, { at, tokens, from, to, first, rival }] of rows.entries()) {
        const rest = tokens
          .slice(from + 1, to)
          .map((token, next) => logits.after(place, from + next - known).weigh(token));
        gains[at] = first + sum(rest) - rival;
      }
    }
    return gains;
  }

  /** The two of each place that begin best. */
  private hopeful(variants: Variant[]): Row[] {
    const rows = variants.flatMap((variant, at) => {
      const row = this.rowOf(variant, at);
      return row ? { ...row, place: variant.place } : [];
    });
    return [...groupBy(rows, ({ place }) => place).values()].flatMap((rivals) =>
      rivals.sort((one, other) => other.first - one.first).slice(0, 2),
    );
  }

  private rowOf({ text, margin }: Variant, at: number): Row | undefined {
    const tokens = encode(this.before + text);
    const from = tokens.findIndex((token, place) => token !== this.tokens[place]);
    if (from < 0) return undefined;
    const first = this.nexts[from - 1]?.weigh(tokens[from] as number) ?? 0;
    const [own = 0, next = 0, second = 0] = this.weights.slice(from);
    // A rough guess spares most of the work: it neither begins better, nor was what follows a surprise.
    if (first - own - (next + second) / 2 < margin - 1) return undefined;
    const most = Math.min(tokens.length, this.tokens.length) - from;
    let same = 0;
    while (same < most && tokens.at(-1 - same) === this.tokens.at(-1 - same)) same += 1;
    const ignored = Math.max(0, same - reach);
    const rival = sum(this.weights.slice(from, this.tokens.length - ignored));
    return { at, tokens, from, to: tokens.length - ignored, first, rival };
  }
}

/** So many tokens after a change tell whether it is right. */
const reach = 4;
/** To ask the model once more costs as much as so many tokens. */
const call = 5;

/** What is best read together, each batch from where its first row begins to differ. */
function inBatches(rows: Row[]): Row[][] {
  const sorted = rows.toSorted((one, other) => one.from - other.from);
  // The cheapest way to read the first rows, for each number of them.
  const best: { cost: number; batches: Row[][] }[] = [{ cost: 0, batches: [] }];
  for (let end = 1; end <= sorted.length; end++) {
    const ways = best.map(({ cost, batches }, start) => {
      const batch = sorted.slice(start, end);
      const longest = Math.max(...batch.map(({ to }) => to)) - (batch[0]?.from ?? 0);
      return { cost: cost + call + longest * batch.length, batches: [...batches, batch] };
    });
    best.push(ways.reduce((least, way) => (way.cost < least.cost ? way : least)));
  }
  return best.at(-1)?.batches ?? [];
}

const [start, end] = [1, 2];
const encode = (text: string) => [start, ...tokenizer.encode(text, false), end];

function groupBy<Item, Key>(items: Item[], keyOf: (item: Item) => Key): Map<Key, Item[]> {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return groups;
}

const sum = (values: number[]) => values.reduce((total, each) => total + each, 0);
