import type { EduUnit } from './api';

const counters: Record<string, string> = {
  section: '课时',
  sync: '道题',
  exam: '套试题',
  audio: '段音频',
};

/** What a unit holds, as in 含2课时 | 5道题. What there is none of leaves its place empty. */
export function summaryOf({ total }: Pick<EduUnit, 'total'>): string {
  const parts = total.map(({ type, num }) => {
    const counter = counters[type];
    return counter && num > 0 ? num + counter : '';
  });
  return `含${parts.join(' | ')}`;
}
