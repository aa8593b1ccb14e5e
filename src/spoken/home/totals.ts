const most = 9999;

/** How many turns a student has talked. */
export const turnsText = (turns: number): string => (turns > most ? '1w+' : String(turns));

/** How long a student has talked, in minutes that have begun. */
export function minutesText(seconds: number): string {
  if (seconds < 0) return '';
  const minutes = Math.ceil(seconds / 60);
  return `${minutes > most ? '1w+' : minutes}min`;
}
