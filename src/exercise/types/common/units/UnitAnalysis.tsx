/*
 * Shows how a text or its parts were read, once the answers are judged. The server's verdict on
 * the whole comes first, taken from the item's analyzeMap by readVerdict, and below it stands a
 * section for each record. A record with a score has its recording to play and its number in the
 * badge; one without a score has no player, and its badge says 未做.
 */
import type { SessionItem } from '@/answering/Session';
import { AudioPlayBlueRow } from '@/answering/widgets/AudioPlayBlueRow';
import { ReadAnalyzeCircles } from '@/answering/widgets/ReadAnalyzeCircles';
import { type ExerciseRecord, isScored } from '../../../model/records';
import { ScoreBadge } from './ScoreBadge';
import { readVerdict } from './textVerdict';
import css from './UnitAnalysis.module.css';
import { UnitText } from './UnitText';

interface Props {
  item: SessionItem & { recordList: readonly ExerciseRecord[] };
}

/** Every unit as it was read, with the recording and its score. */
export default function UnitAnalysis({ item }: Props) {
  return (
    <article>
      <Verdict value={item.analyzeMap} />
      {item.recordList.map((unit) => (
        <section key={unit.index} className={css.unit}>
          {unit.role && <b>{unit.role}:</b>}
          <div className={css.row}>
            {isScored(unit) && <AudioPlayBlueRow audio={unit.recordResult.audioUrl} />}
            <div className={css.text}>
              <UnitText unit={unit} className={css.words} withTenths />
              {unit.phonetic && <p className={css.phonetic}>{unit.phonetic}</p>}
            </div>
            <ScoreBadge score={isScored(unit) ? unit.recordResult.score : undefined} />
          </div>
        </section>
      ))}
    </article>
  );
}

function Verdict({ value }: { value: unknown }) {
  const { hasWords, hasDials, good, bad, fluency, integrity, accuracy } = readVerdict(value);
  // The two flags switch the two halves separately. An analyzeMap of undefined reads as both off,
  // so no empty box is drawn; with the dials on and only a fluency of 85 given, integrity shows as
  // 0.
  if (!hasWords && !hasDials) return null;
  return (
    <section className={css.summary}>
      {hasWords && (
        <p>
          <span>{good}</span>
          <span>{bad}</span>
        </p>
      )}
      {hasDials && (
        <ReadAnalyzeCircles fluency={fluency} integrity={integrity} pronunciation={accuracy} />
      )}
    </section>
  );
}
