import { settings } from './settings';

const levels = { trace: 1000, debug: 2000, warning: 4000, error: 5000 };
type DebugLevel = keyof typeof levels;

const secret = /token|pwd|psd|password|secret|appkey|^key$|policy|signature|shk|ticket/i;

/** The one way to the log. Nothing is written unless the build's settings raise the level. */
export function debugLog(message: unknown, debugLevel: DebugLevel = 'debug'): void {
  if (levels[debugLevel] < (settings.logLevel ?? Number.POSITIVE_INFINITY)) return;
  console.info(`[${debugLevel}]`, message instanceof Error ? message : masked(message));
}

/** The value with everything hidden that opens a door. */
function masked(value: unknown): unknown {
  return typeof value === 'object' && value !== null
    ? JSON.parse(JSON.stringify(value, (key, each) => (secret.test(key) ? '***' : each)))
    : value;
}
