/** The day on which a conversation ended. `seconds` count from 1970. */
export function dayText(seconds: number): string {
  const day = new Date(seconds * 1000);
  const yesterday = new Date();
  yesterday.setDate(yesterday.getDate() - 1);
  if (day.toDateString() === new Date().toDateString()) return '今天';
  if (day.toDateString() === yesterday.toDateString()) return '昨天';
  return `${day.getFullYear()}-${day.getMonth() + 1}-${day.getDate()}`;
}

/** How long a conversation took: "2min 5s". */
export function durationText(seconds: number): string {
  const [minutes, rest] = [Math.trunc(seconds / 60), seconds % 60];
  if (!seconds) return '0s';
  return (minutes ? `${minutes}min` : '') + (rest ? ` ${rest}s` : '');
}
