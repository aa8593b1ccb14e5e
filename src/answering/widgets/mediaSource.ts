import { createContext, use } from 'react';

/**
 * Finds the media of the questions that are on the page. Whoever shows questions provides it, so that
 * their parts can name a sound or a picture as the question file does.
 */
export const MediaSource = createContext<(reference: string) => string | undefined>(
  () => undefined,
);

/** The address or file behind a name of a question file; nothing when there is none. */
export function useMedia(reference: string): string | undefined {
  return use(MediaSource)(reference);
}
