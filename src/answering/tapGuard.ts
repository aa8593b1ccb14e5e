let lastTap = Number.NEGATIVE_INFINITY;

/**
 * Whether a tap follows too soon on the last one that counted. The second tap of a double tap often
 * lands on the next step or page, which the first one has just opened, so all buttons that lead on
 * share one guard.
 */
export function isQuickTap(within = 800): boolean {
  const now = performance.now();
  if (now - lastTap < within) return true;
  lastTap = now;
  return false;
}
