/** How a spoken answer is compared with what should have been said. */
import { type EvaluateEntity, evaluateEntity, type RecordEvaluateType } from '@/speech';

/**
 * What a record must have to be scored; either of the two text fields may be empty.
 */
interface Scorable {
  recordType: RecordEvaluateType;
  recordRealText: string;
  recordRealTextList: string[];
  keywords: string[];
  unKeywords: string[];
}

/**
 * These types are compared with the whole list. If it is empty, they go on to the single text like
 * the others.
 */
const severalAnswers = ['multiAnswer', 'retellStory', 'oralAnswerPic'];

/** A record without any text is scored against a text that nobody says. */
export function scoringRequest(record: Scorable, path: string): EvaluateEntity {
  const { recordType, keywords, unKeywords, recordRealText, recordRealTextList } = record;
  const common = { path, recordType, keywords, unKeywords };
  if (severalAnswers.includes(recordType) && recordRealTextList.length) {
    const text = recordRealTextList.map(plainPunctuation);
    return evaluateEntity.create({ ...common, text, isMutiAnswer: true });
  }
  if (recordRealText) {
    return evaluateEntity.create({ ...common, text: [plainPunctuation(recordRealText)] });
  }
  // Asked after the single text, so a "freedom" record that has one is compared with it.
  if (recordType === 'freedom') return evaluateEntity.create(common);
  // The type comes after the spread, as it has to replace the record's own.
  return evaluateEntity.create({
    ...common,
    recordType: 'sentence',
    text: ['No valid score text'],
  });
}

const marks: Record<string, string> = {
  '？': '?',
  '，': ',',
  '。': '.',
  '：': ':',
  '；': ';',
  '！': '!',
};
/**
 * The pattern and the table list the same signs: "Hi，Tom！" becomes "Hi,Tom!".
 */
const plainPunctuation = (text: string) =>
  text.replace(/[？，。：；！]/g, (mark) => marks[mark] ?? mark);
