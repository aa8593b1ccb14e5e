/**
 * Corrects essays with marked mistakes, and tells what was missed and what was spoilt:
 * `node --import tsx server/networks/teach/measure.ts FILES`. Measure with essays that were not learned.
 */
import { readFileSync } from 'node:fs';
import { differencesBetween } from '../../language/grammar/differences.ts';
import { readEssay } from '../../teacher/essay.ts';
import { cutRunOn } from '../../teacher/runOn.ts';

/**
 * A line that starts with "# " ends one essay and begins the next. These lines are dropped, and so
 * are pieces without text.
 */
const essays = process.argv
  .slice(2)
  .flatMap((file) => readFileSync(file, 'utf8').split(/^# .*$/m))
  .map((essay) => essay.trim())
  .filter(Boolean);

const total = { marks: 0, mended: 0, right: 0, spoilt: 0 };
for (const essay of essays) {
  // With '$1' the words before the ">" stay, with '$2' those behind it: "to {>the} zoo" gives "to
  // zoo" and "to the zoo". An empty side leaves two spaces in a row, which the last step makes
  // one.
  const side = (group: string) =>
    essay.replace(/\{([^{}>]*)>([^{}>]*)\}/g, group).replace(/\s+/g, ' ');
  const [written, meant] = [side('$1'), side('$2')];
  const { sentences } = await readEssay(written, []);
  const corrected = sentences.map(({ corrected }) => cutRunOn(corrected) ?? corrected).join(' ');

  const missed = differencesBetween(corrected, meant);
  const marks = differencesBetween(written, meant);
  const startOf = ({ before }: (typeof marks)[number]) => before.length;
  const endOf = ({ before, to }: (typeof marks)[number]) => before.length + to.length;
  for (const mark of marks) {
    // Ranges that only touch count as the same place, too: for a mark from 5 to 9, a difference
    // from 9 to 12 means it was missed.
    const left = missed.find(
      (each) => startOf(each) <= endOf(mark) && startOf(mark) <= endOf(each),
    );
    total.marks += 1;
    if (left) {
      const place = `${mark.before.slice(-40)}[${mark.from}>${mark.to}]${mark.after.slice(0, 25)}`;
      console.log(`missed: ${place}${left.from === mark.from ? '' : ` as "${left.from}"`}`);
    } else total.mended += 1;
  }
  // A sentence counts as right if it stands word for word in the meant text, and as spoilt by
  // whatever change was made to it.
  for (const { text, corrected } of sentences.filter(({ text }) => meant.includes(text))) {
    total.right += 1;
    if (text === corrected) continue;
    total.spoilt += 1;
    console.log(`spoilt: ${text}\n     -> ${corrected}`);
  }
}
const { marks, mended, right, spoilt } = total;
const share = (part: number, whole: number) => `${((100 * part) / whole).toFixed(1)} %`;
console.log(`${mended} of ${marks} mistakes put right: ${share(mended, marks)}`);
console.log(`${spoilt} of ${right} right sentences changed: ${share(spoilt, right)}`);
// Ends at once, even if something that was loaded still keeps the process open.
process.exit();
