import type { TopicRecord } from '../../../model/records';

/** How a question is shown. A record has no field for it: it lies where other types keep an address. */
export const withDisplay = (display: number): Partial<TopicRecord> => ({
  recordQuestionUrl: String(display),
});

/** Whether the student hears the question, but can't read it. */
export const isHeardOnly = ({ recordQuestionUrl }: TopicRecord): boolean =>
  recordQuestionUrl === '2';
