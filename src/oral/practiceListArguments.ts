import { field, reading, sparse, text } from '@/base/codec';
import { questionModuleOf } from '@/base/modules';

const id = (key: string) =>
  field(
    key,
    reading((value) => Number(value) || 0),
    0,
  );

/** The arguments of "/oral/practice_list". The server can name the page as the target of a picture. */
export const practiceListArguments = sparse({
  module: field(
    'module',
    reading((code) => questionModuleOf(String(code) || 'practice_expand')),
    'practiceExpand',
  ),
  /** The title. */
  text: text('text', ''),
  /** Where in the textbooks the practices belong; 0 and no name for the lists that don't ask. */
  categoryId: id('categoryId'),
  bookId: id('bookId'),
  unitId: id('unitId'),
  unitName: text('unitName', ''),
});
