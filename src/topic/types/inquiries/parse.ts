/*
 * Reads a stored inquiry question into a SpokenItem, with the head and the instructions as hints
 * and the inquiries as records.
 */
import { int } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { inquiriesFile, inquiriesOf } from '../common/parse/inquiries';
import { chapter, commonKeys } from '../common/parse/questionFile';
import { sectionHead } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';

/**
 * The chapter fields are spread into the question itself, so its own introduction can be handled
 * like an entry of chap_info.
 */
const questionFile = sparse({
  ...commonKeys,
  ...chapter.fields,
  ...inquiriesFile,
  prepareTime: int('prepare_time', 0),
});

export function parseInquiries(file: unknown, context: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  // The question's own introduction, the situation, comes first and the rules follow. With an
  // empty chap_info the slice is empty and the rules are simply absent; chapters after the first
  // do not become hints.
  const instructions = [question, ...question.chapters.slice(0, 1)];
  return spokenItem.create({
    topicHintList: [
      sectionHead(file, context, true),
      ...instructions.map(({ text, audio }) =>
        topicHintHead.create({ hintText: text, hintAudioUrl: audio }),
      ),
    ],
    recordList: inquiriesOf(question, question.prepareTime, context.entry),
  });
}
