import { useEffect, useRef, useState } from 'react';
import type { ItemAnswer } from '@/answering/results/parts';
import { nav, type Route, useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { CheckSheetPage } from '../../pages/sheet/CheckSheetPage';
import { usePaper } from '../common/body/paper';
import { QuestionPage } from '../common/body/QuestionPages';
import { isListeningItem, type ListeningItem } from '../common/item/listeningItem';
import css from './ListenCheck.module.css';

/**
 * While there is time, the student looks over the answers of all listening sections of the paper. The
 * answer sheet leads to each of them.
 */
export function ListenCheck() {
  const paper = usePaper();
  const route = useRoute();
  const [{ item, anchor }, show] = useState<{ item: ListeningItem; anchor?: number }>({
    item: paper.itemList[0] as ListeningItem,
  });
  const sheet = useRef<Route<ItemAnswer>>(undefined);
  // The time runs on under the sheet, and takes it along when it is over.
  useEffect(() => () => sheet.current?.close(), []);

  const openSheet = async () => {
    sheet.current = nav.open<ItemAnswer>(<CheckSheetPage />, { args: route });
    const picked = await sheet.current.result;
    const question = picked && paper.itemList[paper.placeOf(picked)];
    if (question && isListeningItem(question)) show({ item: question, anchor: picked.anchorIndex });
  };
  return (
    <>
      <button type="button" className={css.banner} onClick={() => void openSheet()}>
        <Picture name="base/answer_sheet_icon" className={css.icon} />
        检查环节可点击此处进入答题卡切换题目
      </button>
      <QuestionPage
        item={item}
        about={item.selectList[anchor ?? 0]}
        state={anchor === undefined ? undefined : 'sought'}
        // The page saves the answers of its own question only.
        onSelect={() => void paper.store()}
      />
    </>
  );
}
