import { createContext, use } from 'react';
import type { PaperSession } from '../../../model/PaperSession';

/** The paper whose questions are on the page. */
export const PaperContext = createContext<PaperSession | undefined>(undefined);

export function usePaper(): PaperSession {
  const paper = use(PaperContext);
  if (!paper) throw new Error('this view belongs to no paper');
  return paper;
}
