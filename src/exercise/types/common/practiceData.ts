/**
 * What the questions of several types of practice have in common as the server writes them. One that
 * lacks something is left out of its practice.
 */
import { flag, int, nameConf, string, text } from '@/answering/questionFields';
import { field, list, listOf, reading, sparse, type Values } from '@/base/codec';
import { type ExerciseHintHead, exerciseHintHead } from './listening/records';

/** Marks in the server's texts that only its own scoring reads. */
const scoringMarks = /\((s:1|t:1|s:1, t:1)\)/g;
const spoken = reading((value, path) => string.read(value, path).replace(scoringMarks, ''));
/** A text to be said. */
export const spokenText = (key: string) => field(key, spoken);

/** For each gap the ways to write it. */
export const correctAns = list('answer', listOf(string), [[]]);

/** A recording, and what stands beside it. */
const material = sparse({
  originalText: text('listen_text', ''),
  originalAudioUrl: text('listen_audio', ''),
  originalImageUrl: text('listen_pic', ''),
  originalAudioDuration: int('duration', 0),
  picReplyShow: flag('pic_reply_show', false),
  picAnalyzeShow: flag('pic_analyze_show', false),
  articleText: text('article_text', ''),
});

export const listeningKeys = {
  nameConf: field('name_conf', nameConf),
  chapters: list('chap_info', sparse({ introText: text('intro_text', '') }), []),
  original: field('text', material),
  optionPic: text('option_pic', ''),
};

export const hintOf = ({
  nameConf,
  chapters: [chapter],
}: Values<typeof listeningKeys>): ExerciseHintHead =>
  exerciseHintHead.create(chapter && { hintTitle: nameConf.name, hintText: chapter.introText });
