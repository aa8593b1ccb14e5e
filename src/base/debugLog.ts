import { settings } from './settings';

const levels = { trace: 1000, debug: 2000, warning: 4000, error: 5000 };
type DebugLevel = keyof typeof levels;

const secret = /token|pwd|psd|password|secret|appkey|^key$|policy|signature|shk|ticket/i;

/** The one way to the log. Nothing is written unless the build's settings raise the level. */
export function debugLog(message: unknown, debugLevel: DebugLevel = 'debug'): void {
  if (levels[debugLevel] < (settings.logLevel ?? Number.POSITIVE_INFINITY)) return;
  console.info(`[${debugLevel}]`, masked(message));
}

/** The value with everything hidden that opens a door. */
function masked(value: unknown): unknown {
  // An error may carry the whole request that failed: its text and its cause's say enough.
  if (value instanceof Error) {
    const text = value.stack ?? String(value);
    return value.cause ? `${text}\nCaused by: ${masked(value.cause)}` : text;
  }
  return typeof value === 'object' && value !== null
    ? JSON.parse(JSON.stringify(value, (key, each) => (secret.test(key) ? '***' : each)))
    : value;
}
