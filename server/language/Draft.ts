import { type Edit, withEdit } from './mistakes/index.ts';
import { Reading } from './Reading.ts';

export interface Fault {
  /** In Chinese, as the reason is. */
  kind: string;
  from: string;
  /** Null where there is only a doubt. */
  to: string | null;
  why: string;
}

interface Place {
  start: number;
  end: number;
}

/** A sentence on its way to being right. */
export class Draft {
  /** How naturally it reads. */
  ease = 0;
  /** How much was missing at least for one more correction, in nats. */
  lack = Infinity;
  /** What was mended, and where: there nobody has second thoughts. */
  private mended: (Place & { fault: Fault })[] = [];
  /** What was clearly no better; there is no need to weigh it again while the words around stay. */
  private readonly refused = new Set<string>();

  constructor(
    public text: string,
    /** What the language model gets to read before. */
    private readonly before: string,
  ) {}

  get faults(): Fault[] {
    return this.mended.toSorted((one, other) => one.start - other.start).map(({ fault }) => fault);
  }

  /** Makes those of the edits that are surely right, unless a surer one is near, and gives them back. */
  async mend(edits: Edit[], apart = 16): Promise<Edit[]> {
    const open = edits.filter(
      (edit) =>
        !this.refused.has(this.around(edit)) && !this.mended.some((place) => touches(edit, place)),
    );
    this.lack = Infinity;
    if (!open.length) return [];
    const reading = await Reading.of(this.text, this.before);
    this.ease = reading.ease;
    const gains = await reading.compare(
      open.map((edit) => ({ ...edit, text: withEdit(this.text, edit) })),
    );
    const leads = open.map((edit, at) => ({ edit, lead: (gains[at] ?? 0) - edit.margin }));
    for (const { edit, lead } of leads)
      if (lead < -3 && lead > -Infinity) this.refused.add(this.around(edit));
    this.lack = Math.min(...leads.map(({ lead }) => (lead > 0 ? Infinity : -lead)));
    const sure = leads.filter(({ lead }) => lead > 0).sort((one, other) => other.lead - one.lead);
    const chosen: Edit[] = [];
    for (const { edit } of sure) {
      if (!chosen.some((each) => touches(edit, each, apart))) chosen.push(edit);
    }
    for (const edit of chosen.sort((one, other) => other.start - one.start)) this.make(edit);
    return chosen;
  }

  private around({ start, end, to }: Edit): string {
    return [
      this.text.slice(Math.max(0, start - 40), start),
      to,
      this.text.slice(end, end + 12),
    ].join('|');
  }

  private make(edit: Edit): void {
    const { start, end, from, to, kind, why } = edit;
    // "home" instead of "to home" tells more than nothing instead of "to".
    const next = to ? '' : (/^[\w']+/.exec(this.text.slice(end))?.[0] ?? '');
    const fault = { kind, from: (from + next).trim(), to: (to + next).trim(), why };
    this.text = withEdit(this.text, edit);
    const longer = to.length - from.length;
    for (const place of this.mended) {
      if (place.start < start) continue;
      place.start += longer;
      place.end += longer;
    }
    this.mended.push({ start, end: end + longer, fault });
  }
}

/** Whether two places overlap, or are only so many letters apart. */
const touches = (one: Place, other: Place, apart = 0) =>
  one.start < other.end + apart && other.start < one.end + apart;
