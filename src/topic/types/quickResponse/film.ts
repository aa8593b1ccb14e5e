import type { TopicRecord } from '../../model/records';

/** What a person says, as a film. */
export interface Film {
  video: string;
  cover: string;
  /** As text, such as "00:05". */
  duration: string;
}

/** A record has no fields for a film: it lies where other types keep a sound, a picture and a text. */
export const filmOf = (person: TopicRecord): Film => ({
  video: person.recordAudioUrl,
  cover: person.recordQuestionPicUrl,
  duration: person.recordQuestionText,
});

export const withFilm = ({ video, cover, duration }: Film): Partial<TopicRecord> => ({
  recordAudioUrl: video,
  recordQuestionPicUrl: cover,
  recordQuestionText: duration,
});
