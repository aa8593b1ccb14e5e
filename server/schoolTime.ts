/** The time of the schools, wherever the server stands. All of China has the same one, summer and winter. */
const hour = 3_600_000;
const ahead = 8 * hour;

/** So many days after today, at that hour, in milliseconds since 1970. */
export function schoolTime(days: number, hours: number): number {
  const today = Math.floor((Date.now() + ahead) / (24 * hour));
  return ((today + days) * 24 + hours) * hour - ahead;
}

const swedish = new Intl.DateTimeFormat('sv', {
  dateStyle: 'short',
  timeStyle: 'short',
  timeZone: 'Asia/Shanghai',
});

/** A moment, given in seconds since 1970: 2025-01-31 08:05. */
export const timeText = (seconds: number) => swedish.format(seconds * 1000);
