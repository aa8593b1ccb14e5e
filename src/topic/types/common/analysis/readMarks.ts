/** How a sentence that was read stands in the analysis: in pieces, each in the colour of its score. */
import { numberFor } from '@/answering/numbering';
import { isSpoken } from '@/answering/slots';
import type { TextMarkModel } from '@/answering/widgets/ReadMarkParagraph';
import { type EvaluateResult, symbolCodes } from '@/speech';
import type { TopicRecord } from '../../../model/records';

/** Codes whose texts are single words, set apart from each other, and the code of phonetic symbols. */
const wordLists = ['2014', '2028'];
const phonetic = '2013';
const gap = ' '.repeat(4);

export function readMarks(record: TopicRecord, biz: string, isNumbered = true): TextMarkModel[] {
  const { recordResult, recordText } = record;
  const number = isNumbered ? numberFor(record, 'analysis').trim() : '';
  const plain = (...texts: string[]) => texts.filter(Boolean).map((text) => ({ text, score: -1 }));
  const { symbols = [], words = [] } = recordResult;
  const isRead = isSpoken(recordResult);
  if (isRead && biz === phonetic && symbols.length) {
    return [...plain(number), ...symbolMarks(recordText, symbols)];
  }
  if (!isRead || !words.length) return plain(number, recordText);

  // The engine names some words otherwise than the text does.
  const isOther = words[0] && !recordText.includes(words[0].text);
  const space = wordLists.includes(biz) ? gap : '';
  return [
    ...plain(number, isOther ? recordText : ''),
    ...words.map(({ text, score }) => ({ text: text + space, score })),
  ];
}

type Symbols = NonNullable<EvaluateResult['symbols']>;

/** The symbols of a text such as "/ə/ /ɪə/"; one that the engine hears as two sounds has their mean. */
function symbolMarks(text: string, heard: Symbols): TextMarkModel[] {
  const marks: TextMarkModel[] = [];
  let at = 0;
  for (const symbol of text.replaceAll('/', '').split(' ').filter(Boolean)) {
    const sounds = symbolCodes.get(symbol)?.split(' ') ?? [];
    const scored = heard.slice(at, at + Math.max(1, sounds.length));
    at += Math.max(1, sounds.length);
    if (!sounds.length) continue;
    if (scored.length < sounds.length) break;
    const sum = scored.reduce((total, { score }) => total + score, 0);
    marks.push({
      text: `/${sounds.length === 1 ? scored[0]?.text : symbol}/${gap}`,
      score: Math.trunc(sum / sounds.length),
    });
  }
  return marks;
}
