/*
 * Reads the file of a listening question with choices and turns it into a ListeningItem. The file
 * keeps its times in one place, and the parser hands them out to the records they belong to: the
 * instruction, the recording and each question. The steps later take them from there.
 */
import { string, text } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { type ListeningItem, listeningItem } from '../common/item/listeningItem';
import { listeningFile, originalOf, selectOf } from '../common/parse/listening';
import { isWholePaper } from '../common/parse/questionFile';
import type { ParseContext } from '../questionType';

const titleMap = sparse({
  groupText: text('desc', ''),
  groupAudio: text('desc1_audio', ''),
  text: text('title2', ''),
  audio: text('title2_audio', ''),
});

/**
 * Extends the shared listening fields, so questions, times and name are read as in other listening
 * files. Without material_pic the list of pictures is empty.
 */
const questionFile = sparse({
  ...listeningFile.fields,
  titleMap: field('title_map', titleMap),
  pictures: list('material_pic', string, []),
});

export function parseListenSelect(file: unknown, { module, entry }: ParseContext): ListeningItem {
  const question = questionFile.read(file);
  // Renamed to texts because titleMap is already the codec above. In a whole paper an indexInGroup
  // of 0 or 1 opens the group, and from 2 on the title hint keeps just the name, without the
  // group's text and audio.
  const { times, titleMap: texts } = question;
  // Only papers have groups, and only the first question of one tells about it.
  const opensGroup = isWholePaper(module) && entry.indexInGroup < 2;
  return listeningItem.create({
    selectList: question.questions.map((each) => ({
      ...selectOf(each, entry),
      questionAudioUrl: each.audio,
      countdownTime: times.perQuestion,
    })),
    topicHintList: [
      topicHintHead.create({
        hintTitle: question.nameConf.name,
        ...(opensGroup && { hintText: texts.groupText, hintAudioUrl: texts.groupAudio }),
      }),
      topicHintHead.create({
        hintText: texts.text,
        hintAudioUrl: texts.audio,
        countdownBefore: times.beforeInstruction,
        countdownTime: times.beforeRecording,
      }),
    ],
    listenOriginalList: [
      {
        ...originalOf(question),
        countdownTime: times.afterRecording,
        imageList: question.pictures,
      },
    ],
    displayQuestion: true,
  });
}
