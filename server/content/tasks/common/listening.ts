/** What the listening types have in common. */
import { sound } from '../../media.ts';

export interface Listening {
  /** For each question. */
  marks: number;
  /** What is heard. */
  script: string;
  plays?: number;
}

export const recording = ({ script, plays = 2 }: Omit<Listening, 'marks'>) => ({
  listen_ori: script,
  title_audio: sound(script),
  time_info: { play_num: plays },
});
