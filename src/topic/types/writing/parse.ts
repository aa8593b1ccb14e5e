/*
 * Reads the tasks of a writing file into essays that are still unwritten.
 */
import { string, text, textForm } from '@/answering/questionFields';
import { list, sparse } from '@/base/codec';
import { commonKeys } from '../common/parse/questionFile';
import { topicWriting, type Writing, writingItem } from './item';

const questionFile = sparse({
  ...commonKeys,
  tasks: list(
    'ques_list',
    sparse({
      id: text('id'),
      text: textForm('title_text'),
      picture: text('title_pic', ''),
      essays: list('answer', string, []),
    }),
  ),
});

export function parseWriting(file: unknown): Writing {
  const { tasks } = questionFile.read(file);
  // The file's 'answer' holds the model essays, so it goes to corrects, and the student's own
  // answer starts as ''. imgList gets one entry even without a picture, namely ''.
  return writingItem.create({
    writingList: tasks.map(({ id, text, picture, essays }) =>
      topicWriting.create({
        writeId: id,
        questionText: text,
        imgList: [picture],
        corrects: essays,
      }),
    ),
  });
}
