import { useEffect } from 'react';
import type { PageRunner } from '../PageRunner';

/** Runs a page from when it is drawn on, and gives what its back arrow does. */
export function useRunner(runner: PageRunner): () => void {
  useEffect(() => runner.goOn(), [runner]);
  return () => void runner.toBack();
}
