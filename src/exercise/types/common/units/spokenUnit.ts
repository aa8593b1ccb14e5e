import { type AnswerSlot, recorded } from '@/answering/slots';
import type { ExerciseRecord } from '../../../model/records';

/** The answer that a unit is, with the sides of speaking that practices are judged by. */
export function spokenUnit(unit: ExerciseRecord): AnswerSlot {
  const slot = recorded(unit, unit.recordId, () => ({
    accuracy: unit.recordResult.pronunciation,
    fluency: unit.recordResult.fluency,
    integrity: unit.recordResult.integrity,
    record_type: unit.recordType,
  }));
  return {
    ...slot,
    fill(judged) {
      slot.fill(judged);
      // The server may have judged otherwise than the engine.
      unit.recordResult.score = Number(judged.stu_score) || 0;
    },
  };
}
