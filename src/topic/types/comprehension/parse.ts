/*
 * Reads the raw question file and builds the item that the page, the analysis and the saved form
 * share. Fields with a default may be missing from the file and then come out empty.
 */
import { nameConf, text, textForm } from '@/answering/questionFields';
import { field, list, sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { choiceQuestion, selectOf } from '../common/parse/listening';
import { commonKeys } from '../common/parse/questionFile';
import type { ParseContext } from '../questionType';
import { type Comprehension, comprehensionItem } from './item';

const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  introTitle: text('intro_title', ''),
  introText: text('intro_text', ''),
  title2: text('title2', ''),
  text: textForm('title_text'),
  centerTitle: text('center_title', ''),
  questions: list('ques_list', choiceQuestion),
});

/**
 * The further line is `intro_text` or else `title2`. It takes `||`, as a missing `intro_text` is
 * read as an empty string: with only `title2` 'Read.', the hint is 'Read.'.
 */
export function parseComprehension(file: unknown, { entry }: ParseContext): Comprehension {
  const question = questionFile.read(file);
  return comprehensionItem.create({
    selectList: question.questions.map((each) => selectOf(each, entry)),
    topicHint: topicHintHead.create({
      hintTitle: question.nameConf.name,
      hintText: question.introTitle,
    }),
    furtherHint: topicHintHead.create({ hintText: question.introText || question.title2 }),
    originalText: question.text,
    centerTitle: question.centerTitle,
  });
}
