/*
 * Turns the server's question data into one flat list of units to read. The codec records name the
 * server's keys and their defaults; each parse function reads the question with one of them,
 * shapes the units and hands them to followItem. Texts carry one sound for all units, of which
 * each unit holds a start and a duration, while words bring a sound of their own.
 */
import { int, nameConf, text } from '@/answering/questionFields';
import { field, list, maybe, sparse } from '@/base/codec';
import type { RecordEvaluateType } from '@/speech';
import { type ExerciseRecord, exerciseRecord } from '../../model/records';
import { spokenText } from '../common/practiceData';
import { type ExerciseSentenceFollow, sentenceFollow } from './item';

const shownAndScored = {
  recordText: spokenText('en_text'),
  recordRealText: spokenText('real_text'),
};

const sentence = sparse({
  recordId: text('sentence_id', ''),
  originalAudioStart: int('start'),
  originalAudioDuration: int('duration'),
  countdownTime: int('record_duration', 0),
  ...shownAndScored,
});
const sentenceText = {
  nameConf: field('name_conf', nameConf),
  audio: text('audio'),
};
const bySentence = sparse({
  ...sentenceText,
  paragraphs: list('item', sparse({ sentences: list('juzi', sentence) })),
});

const paragraph = sparse({
  recordId: text('paragraph_id', ''),
  originalAudioStart: int('duan_start'),
  originalAudioDuration: int('duan_duration'),
  countdownTime: int('p_record_duration', 0),
  role: maybe(text('role')),
  sentences: list('juzi', sparse(shownAndScored)),
});
const byParagraph = sparse({ ...sentenceText, paragraphs: list('item', paragraph) });

/** A text that is read sentence by sentence, or paragraph by paragraph. */
export function parseText(question: unknown, biz: string): ExerciseSentenceFollow {
  // Only '2015' makes each sentence a unit; any other code that arrives here makes each paragraph
  // one.
  if (biz === '2015') {
    const { nameConf, audio, paragraphs } = bySentence.read(question);
    const units = paragraphs.flatMap(({ sentences }) => sentences);
    return followItem(nameConf.name, units, audio);
  }
  const { nameConf, audio, paragraphs } = byParagraph.read(question);
  // The sentences are joined in order with nothing between them, so spaces have to come from the
  // texts themselves. Start, duration and role belong to the whole paragraph.
  const units = paragraphs.map(({ sentences, ...unit }) => ({
    ...unit,
    recordType: 'paragraph' as const,
    recordText: sentences.map(({ recordText }) => recordText).join(''),
    recordRealText: sentences.map(({ recordRealText }) => recordRealText).join(''),
  }));
  return followItem(nameConf.name, units, audio);
}

const word = sparse({
  recordId: text('id', ''),
  /** Misspelt by the server, as are the two keys of the example. */
  translations: list(
    'transaltion',
    sparse({ wordClass: text('cixing', ''), meaning: text('zh_text', '') }),
  ),
  phonetic: text('yinbiao', ''),
  sentenceText: text('setence', ''),
  sentenceTextZH: text('setence_transaltion', ''),
  picUrl: text('pic_file', ''),
  originalAudioUrl: text('audio'),
  originalAudioDuration: int('duration', 0),
  countdownTime: int('record_duration', 0),
  type: text('type', 'word'),
  ...shownAndScored,
});
type Word = ReturnType<typeof word.read>;

const wordList = sparse({ title: text('name'), words: list('word', word) });
const pronunciationList = sparse({
  title: text('name'),
  text: field('text', sparse({ words: list('list', word, []) })),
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

/**
 * Maps the server's type to the kind of evaluation. A type that isn't listed becomes 'sentence' in
 * wordUnit, while a missing one was already read as 'word'.
 */
const kinds: Record<string, RecordEvaluateType> = {
  word: 'word',
  phonetic: 'alpha',
  paragraph: 'paragraph',
};

/**
 * Takes the first translation only: "n." and "apple" give "n.apple", and an empty list gives an
 * empty text. A record_duration of 0 falls back to the length of the sound, so 0 with a duration
 * of 1800 gives 1800.
 */
const wordUnit = ({ translations: [translation], ...unit }: Word) => ({
  ...unit,
  wordTextZH: translation ? translation.wordClass + translation.meaning : '',
  countdownTime: unit.countdownTime || unit.originalAudioDuration,
  recordType: kinds[unit.type] ?? 'sentence',
});

/**
 * Numbers the units over the whole list: paragraphs of 2 and 3 sentences give 0 to 4. Words leave
 * audio empty, which makes the runner play each unit's own sound.
 */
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
