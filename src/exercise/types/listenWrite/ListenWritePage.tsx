/*
 * Draws a listening question with gaps and gives ListeningController its recording. A gap stands
 * either in the article, where its place picks the entry of writeList, or in a line of its own,
 * drawn for each entry that has a questionTextTitle. Both ways hand the entry itself to BlankText.
 */
import { observer } from 'mobx-react-lite';
import { numberFor } from '@/answering/numbering';
import { BlankText } from '@/answering/widgets/BlankText';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { useController } from '@/platform/nav';
import { ListeningController } from '../common/listening/ListeningController';
import { ListeningPage } from '../common/listening/ListeningPage';
import { type ExerciseModelCommonWrite, partsOf } from './item';

/** A recording, and gaps to fill: in a text, or in lines of their own. */
export default observer(function ListenWritePage() {
  const controller = useController(ListenWriteController);
  // sought is a place in writeList. The gaps of a separate line share one entry, so only the first
  // is marked: with sought 2, that is gap 0 in the line of the third entry.
  const { item, sought } = controller;
  const { optionText, optionPic, writeList } = item;
  const { hint, original } = partsOf(item);
  return (
    <ListeningPage controller={controller} hint={hint.hintText}>
      {original.picReplyShow && <QuestionPicture name={original.originalImageUrl} />}
      {optionText && <p>{optionText}</p>}
      <QuestionPicture name={optionPic} />
      {original.articleText && (
        <p>
          <BlankText
            text={original.articleText}
            blankAt={(at) => {
              // The article may have more gaps than the list has entries; write is then undefined,
              // and the check below keeps it from numberFor.
              const write = writeList[at];
              return {
                write,
                hint: write && numberFor(write, 'answer'),
                isSought: at === sought,
              };
            }}
          />
        </p>
      )}
      {writeList.map(
        (write, place) =>
          write.questionTextTitle && (
            <p key={write.writeId}>
              <BlankText
                text={numberFor(write, 'answer') + write.questionTextTitle}
                blankAt={(at) => ({ write, at, isSought: at === 0 && place === sought })}
              />
            </p>
          ),
      )}
    </ListeningPage>
  );
});

class ListenWriteController extends ListeningController<ExerciseModelCommonWrite> {
  protected original() {
    return partsOf(this.item).original;
  }

  /** Who writes needs the room more: until the page is back where it was, every scroll folds the player. */
  override scrolled(offset: number): void {
    // A scroll past offset folds the player and leaves offset alone, so moving back up still folds
    // until that place is reached. With offset 100, scrolls to 150 and then 120 both fold, while
    // 90 only becomes the new offset.
    if (offset > this.offset) this.audio.isFolding = true;
    else this.offset = offset;
  }
}
