/*
 * Turns the raw content of a task into the item that the page and the analysis work on. The
 * `sparse` readers translate the raw field names into those of the records; `parseAnswerQuestion`
 * reads the content with them and hands the results to the `create` functions. Hints, recordings
 * and the entries of `quesMap` belong together by their place alone, so their order must be kept
 * for `groupsOf`.
 */
import { int, integer, nameConf, string, text } from '@/answering/questionFields';
import { field, list, listOf, sparse } from '@/base/codec';
import { exerciseRecord } from '../../model/records';
import { exerciseHintHead, exerciseListenOriginal } from '../common/listening/records';
import { type ExerciseItemCommonSpoken, itemCommonSpoken } from './item';

const original = sparse({
  originalAudioUrl: text('audio', ''),
  originalText: text('text', ''),
  originalAudioDuration: int('duration', 0),
});

/**
 * The names on the left must be those of `exerciseRecord`, since the fields are spread into it;
 * only `ext` and `answers` are taken apart first.
 */
const answered = sparse({
  recordId: text('id'),
  countdownTime: int('record_duration', 0),
  recordText: text('title_text', ''),
  keywords: list('keywords', string, []),
  ext: field('ext', sparse({ unKeywords: list('unkey', string, []) })),
  /** Each answer begins with the way to show it, and ends with the way to score it. */
  answers: list('answer', listOf(string)),
});

const chapter = sparse({
  hintText: text('intro_text', ''),
  hintAudioUrl: text('intro_audio', ''),
});

const question = sparse({
  title: text('name'),
  nameConf: field('name_conf', nameConf),
  chapters: list('chap_info', chapter, []),
  originals: list('title', original, []),
  questions: list('ques_list', answered, []),
  quesMap: list('title_ques_map', listOf(integer), []),
});

export function parseAnswerQuestion(value: unknown): ExerciseItemCommonSpoken {
  const { title, nameConf, chapters, originals, questions, quesMap } = question.read(value);
  // Only the first hint gets a title. Of an answer `['a', 'b', 'c']`, 'a' is shown and 'c' is
  // scored; a single entry serves as both, and an empty answer gives two empty texts, so both
  // lists stay equally long.
  return itemCommonSpoken.create({
    topicTitle: title,
    topicHintList: chapters.map((chapter, at) =>
      exerciseHintHead.create({ ...chapter, hintTitle: at ? '' : nameConf.name }),
    ),
    listenOriginalList: originals.map((each) => exerciseListenOriginal.create(each)),
    recordList: questions.map(({ ext, answers, ...unit }, at) =>
      exerciseRecord.create({
        ...unit,
        ...ext,
        // Questions count from 1, unlike everything else that is said.
        index: at + 1,
        recordType: 'multiAnswer',
        recordTextList: answers.map(([shown = '']) => shown),
        recordRealTextList: answers.map((answer) => answer.at(-1) ?? ''),
      }),
    ),
    quesMap,
  });
}
