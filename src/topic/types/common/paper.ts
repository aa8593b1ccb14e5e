import { createContext, use } from 'react';
import type { TopicDelver } from '../../model/TopicDelver';

/** The paper whose questions are on the page. */
export const PaperContext = createContext<TopicDelver | undefined>(undefined);

export function usePaper(): TopicDelver {
  const paper = use(PaperContext);
  if (!paper) throw new Error('this view belongs to no paper');
  return paper;
}
