/** What the questions about a recording have in common, and how the server writes it. */
import { nameConf } from '@/answering/questionFields';
import { field, flag, int, list, type RecordOf, record, text, type Values } from '@/base/codec';
import { localSound } from '../../../model/records';
import { strictWhole } from '../practiceData';

/** What the student is to do. */
export const exerciseHintHead = record({
  hintTitle: text('hintTitle', ''),
  hintText: text('hintText', ''),
  /** The app neither plays it nor waits. */
  hintAudioUrl: text('hintAudioUrl', ''),
  hintAudioTime: int('hintAudioTime', 1),
  hintAudioTimed: int('hintAudioTimed', 1),
  countdownTime: int('countdownTime', 120),
});
export type ExerciseHintHead = RecordOf<typeof exerciseHintHead>;

/** What the student listens to, and what stands beside it. */
export const exerciseListenOriginal = record({
  originalText: text('originalText', ''),
  originalAudioUrl: text('originalAudioUrl', ''),
  originalImageUrl: text('originalImageUrl', ''),
  localAudioUrl: localSound('localAudioUrl'),
  /** Milliseconds. */
  originalAudioDuration: int('originalAudioDuration', 0),
  /** Whether the picture is there while the student answers, and in the analysis. */
  picReplyShow: flag('picReplyShow', false),
  picAnalyzeShow: flag('picAnalyzeShow', false),
  /** A text with gaps. */
  articleText: text('articleText', ''),
});
export type ExerciseListenOriginal = RecordOf<typeof exerciseListenOriginal>;

const material = record({
  originalText: text('listen_text', ''),
  originalAudioUrl: text('listen_audio', ''),
  originalImageUrl: text('listen_pic', ''),
  originalAudioDuration: strictWhole('duration'),
  picReplyShow: flag('pic_reply_show', false),
  picAnalyzeShow: flag('pic_analyze_show', false),
  articleText: text('article_text', ''),
});

export const listeningKeys = {
  nameConf: field('name_conf', nameConf),
  chapters: list('chap_info', record({ introText: text('intro_text', '') }), []),
  original: field('text', material, material.create()),
  optionPic: text('option_pic', ''),
};

export const hintOf = ({
  nameConf,
  chapters: [chapter],
}: Values<typeof listeningKeys>): ExerciseHintHead =>
  exerciseHintHead.create(chapter && { hintTitle: nameConf.name, hintText: chapter.introText });
