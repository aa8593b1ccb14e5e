import type { EvaluateResult } from '@/speech';
import type { ExerciseRecord } from '../../../model/records';

type ScoredSymbol = NonNullable<EvaluateResult['symbols']>[number];

/** Below the first a sound is wrong, below the second it can be better. */
const [pass, good] = [60, 80];

/** The sounds of a scored unit to work on: the wrong ones, or those that can be better when none is. */
export function weakSymbols({ recordType, recordResult }: ExerciseRecord): ScoredSymbol[] {
  const { score, symbols, words } = recordResult;
  if (recordType === 'alpha') return score < good ? (symbols ?? []).slice(0, 1) : [];
  const said = (words ?? []).flatMap((word) => word.symbols ?? []);
  const wrong = said.filter((symbol) => symbol.score < pass);
  return wrong.length ? wrong : said.filter((symbol) => symbol.score < good);
}
