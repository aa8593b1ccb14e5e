/*
 * Offers schools on a single wheel, with the service phone below it for a school that isn't
 * listed.
 */
import { edition } from '@/base/edition';
import { callService } from '@/ui/callService';
import { pickFromWheels } from '@/ui/WheelPicker';
import type { School } from '../school/School';
import css from './pickSchool.module.css';

/** Lets the student choose one of an area's schools; nothing when it was cancelled. */
export async function pickSchool(
  schools: readonly School[],
  chosen: School | undefined,
  signal: AbortSignal,
): Promise<School | undefined> {
  const rows = schools.map(({ id, schoolName }) => ({ id, name: schoolName }));
  // `findIndex` gives -1 when nothing is chosen or the school isn't in this list; the wheel then
  // starts at row 0.
  const initial = Math.max(
    0,
    rows.findIndex(({ id }) => id === chosen?.id),
  );
  const help = (
    <p className={css.help}>
      未找到学校，联系客服：
      <button type="button" onClick={() => void callService()}>
        {edition.servicePhone}
      </button>
    </p>
  );
  const picked = await pickFromWheels(rows, { initial: [initial], foot: help }, signal);
  // The wheel gives row numbers, and rows stand in the order of `schools`.
  return picked && schools[picked[0] ?? 0];
}
