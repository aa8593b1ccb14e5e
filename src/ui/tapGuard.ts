/** Makes a test for taps that come too soon after the last one that counted. */
export function tapGuard(within: number): () => boolean {
  let lastTap = Number.NEGATIVE_INFINITY;
  return () => {
    const now = performance.now();
    if (now - lastTap < within) return true;
    lastTap = now;
    return false;
  };
}

/**
 * The second tap of a double tap often lands on the next step or page, which the first one has just
 * opened, so all buttons that lead on share one guard.
 */
export const isQuickTap = tapGuard(800);
