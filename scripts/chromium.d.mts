/**
 * Tells TypeScript what the JavaScript module exports, so its callers type-check.
 */
export function chromium(): string;
