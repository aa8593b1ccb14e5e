import { createContext, use } from 'react';
import { inView } from '@/ui/inView';

/** The id of the answer that the student has tapped in the report. */
export const SoughtAnswer = createContext('');

/** A ref for what the analysis says of an answer: the one that was tapped comes into view. */
export function useSought(id: string) {
  const sought = use(SoughtAnswer);
  return sought && sought === id ? inView : undefined;
}
