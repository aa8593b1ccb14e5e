import { field, list, maybe, optional, type RecordOf, reading, record, text } from '@/base/codec';

const example = record({ realtext: text('realtext', ''), audio: text('audio', '') });
/** A word or a sentence that has the sound. */
export type PhoneticExample = RecordOf<typeof example>;

const explanation = record({
  phonetic: text('phonetic', ''),
  content: text('content', ''),
  video: text('video', ''),
  words: list('words', example, []),
  sentence: list('sentence', example, []),
});
/** How a sound is made. Any part of it may be missing. */
export type PhoneticExplanation = RecordOf<typeof explanation>;

const content = record({ text: maybe(field('text', explanation)) });
const detail = optional(record({ content: field('content', content) }));

export const phoneticDetail = reading(
  (value, path) => detail.read(value, path)?.content.text ?? explanation.create(),
);
