import { nameConf, textForm } from '@/answering/questionFields';
import { field, list, maybe, record, text } from '@/base/codec';
import type { RecordEvaluateType } from '@/speech';
import { type ExerciseRecord, exerciseRecord } from '../../model/records';
import { cleanText, strictWhole, writtenTime } from '../common/practiceData';
import { type ExerciseSentenceFollow, sentenceFollow } from './item';

const shownAndScored = { recordText: cleanText('en_text'), recordRealText: cleanText('real_text') };

const sentence = record({
  recordId: textForm('sentence_id'),
  originalAudioStart: writtenTime('start'),
  originalAudioDuration: writtenTime('duration'),
  countdownTime: strictWhole('record_duration'),
  ...shownAndScored,
});
const sentenceText = {
  nameConf: field('name_conf', nameConf),
  audio: text('audio'),
};
const bySentence = record({
  ...sentenceText,
  paragraphs: list('item', record({ sentences: list('juzi', sentence) })),
});

const paragraph = record({
  recordId: textForm('paragraph_id'),
  originalAudioStart: writtenTime('duan_start'),
  originalAudioDuration: writtenTime('duan_duration'),
  countdownTime: strictWhole('p_record_duration'),
  role: maybe(text('role')),
  sentences: list('juzi', record(shownAndScored)),
});
const byParagraph = record({ ...sentenceText, paragraphs: list('item', paragraph) });

/** A text that is read sentence by sentence, or paragraph by paragraph. */
export function parseText(question: unknown, biz: string): ExerciseSentenceFollow {
  if (biz === '2015') {
    const { nameConf, audio, paragraphs } = bySentence.read(question);
    const units = paragraphs.flatMap(({ sentences }) => sentences);
    return followItem(nameConf.name, units, audio);
  }
  const { nameConf, audio, paragraphs } = byParagraph.read(question);
  const units = paragraphs.map(({ sentences, ...unit }) => ({
    ...unit,
    recordType: 'paragraph' as const,
    recordText: sentences.map(({ recordText }) => recordText).join(''),
    recordRealText: sentences.map(({ recordRealText }) => recordRealText).join(''),
  }));
  return followItem(nameConf.name, units, audio);
}

const word = record({
  recordId: textForm('id'),
  /** Misspelt by the server, as are the two keys of the example. */
  translations: list(
    'transaltion',
    record({ wordClass: textForm('cixing'), meaning: textForm('zh_text') }),
  ),
  phonetic: text('yinbiao', ''),
  sentenceText: text('setence', ''),
  sentenceTextZH: text('setence_transaltion', ''),
  picUrl: text('pic_file', ''),
  originalAudioUrl: text('audio'),
  originalAudioDuration: strictWhole('duration'),
  countdownTime: strictWhole('record_duration'),
  type: text('type', 'word'),
  ...shownAndScored,
});
type Word = ReturnType<typeof word.read>;

const wordList = record({ title: text('name'), words: list('word', word) });
const pronunciationList = record({
  title: text('name'),
  text: field('text', record({ words: list('list', word, []) }), { words: [] }),
});

/** Words with their meanings, each with a sound of its own. */
export function parseWords(question: unknown): ExerciseSentenceFollow {
  const { title, words } = wordList.read(question);
  return followItem(title, words.map(wordUnit));
}

export function parsePronunciation(question: unknown): ExerciseSentenceFollow {
  const { title, text } = pronunciationList.read(question);
  return followItem(title, text.words.map(wordUnit));
}

const kinds: Record<string, RecordEvaluateType> = {
  word: 'word',
  phonetic: 'alpha',
  paragraph: 'paragraph',
};

const wordUnit = ({ translations: [translation], ...unit }: Word) => ({
  ...unit,
  wordTextZH: translation ? translation.wordClass + translation.meaning : '',
  countdownTime: unit.countdownTime || unit.originalAudioDuration,
  recordType: kinds[unit.type] ?? 'sentence',
});

const followItem = (
  topicTitle: string,
  units: Partial<ExerciseRecord>[],
  audio = '',
): ExerciseSentenceFollow =>
  sentenceFollow.create({
    topicTitle,
    audio,
    recordList: units.map((unit, index) => exerciseRecord.create({ ...unit, index })),
  });
