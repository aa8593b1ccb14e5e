import { field, list, type RecordOf, record, text } from '@/base/codec';
import { baseItem, topicHintHead, topicSelect } from '../../model/records';

export const comprehensionItem = record({
  selectList: list('selectList', topicSelect),
  /** The title, and what to do. */
  topicHint: field('topicHint', topicHintHead),
  /** A further line about the text; often empty. */
  furtherHint: field('topicHint1', topicHintHead),
  /** The text to read, with its blanks. */
  originalText: text('originalText'),
  centerTitle: text('centerTitle', ''),
  ...baseItem,
});
export type Comprehension = RecordOf<typeof comprehensionItem>;

/** How the options of a question stand, which also tells the three types apart. */
export function layoutOf({ biz }: Comprehension): 'wrap' | 'grid' | 'list' {
  if (biz === '3001') return 'wrap';
  return biz === '3002' ? 'grid' : 'list';
}
