import { string } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { type ListeningItem, listeningItem } from '../common/item/listeningItem';
import {
  commonHints,
  listeningFile,
  originalOf,
  selectOf,
  titleMap,
} from '../common/parse/listening';
import type { ParseContext } from '../questionType';

const questionFile = sparse({
  ...listeningFile.fields,
  titleMap: field('title_map', titleMap),
  pictures: list('material_pic', string, []),
});

export function parseListenSelect(file: unknown, context: ParseContext): ListeningItem {
  const question = questionFile.read(file);
  const { times } = question;
  const [title, instruction] = commonHints(question.nameConf.name, question.titleMap, context);
  return listeningItem.create({
    selectList: question.questions.map((each) => ({
      ...selectOf(each, context.entry),
      questionAudioUrl: each.audio,
      countdownTime: times.perQuestion,
    })),
    topicHintList: [
      title,
      {
        ...instruction,
        countdownBefore: times.beforeInstruction,
        countdownTime: times.beforeRecording,
      },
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
