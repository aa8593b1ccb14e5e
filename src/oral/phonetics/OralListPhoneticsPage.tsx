/*
 * Shows two tabs, vowels and consonants, above the loaded groups of sounds. A tab reports its key
 * to the controller, which changes the status and loads the list again; a tile reports its group
 * and item, since the controller takes the book and unit from the group. Only the part below the
 * tabs waits for the load, so the student can switch while it runs.
 */
import { observer } from 'mobx-react-lite';
import { idList, isPracticeBegun, type PhoneticsItem } from '@/exercise';
import { useController } from '@/platform/nav';
import { DefaultPage } from '@/ui/defaultPages';
import { LoadView } from '@/ui/LoadView';
import { TabLine } from '@/ui/TabLine';
import { useIsDoing } from '../list/useIsDoing';
import { OralListPhoneticsController } from './OralListPhoneticsController';
import css from './OralListPhoneticsPage.module.css';

/** The sounds of English, group by group. */
export const OralListPhoneticsPage = observer(() => {
  const controller = useController(OralListPhoneticsController);
  return (
    <>
      <TabLine
        tabs={[
          { key: 'yuanYin', label: '元音' },
          { key: 'fuYin', label: '辅音' },
        ]}
        selected={controller.currentStatus}
        onSelect={(status) => controller.select(status)}
      />
      <div className={`scroller ${css.list}`}>
        <LoadView load={controller.load}>
          {(groups) =>
            groups.length ? (
              groups.map((group) => (
                <section key={group.id}>
                  <h2>{group.name}</h2>
                  <div className={css.strip}>
                    {group.list.map((item) => (
                      <PhoneticsTile
                        key={item.quesId}
                        item={item}
                        onTap={() => void controller.onClickItem(group, item)}
                      />
                    ))}
                  </div>
                </section>
              ))
            ) : (
              <DefaultPage text="暂无内容~" />
            )
          }
        </LoadView>
      </div>
    </>
  );
});

/** A sound with its last score, or that its practice is begun. */
function PhoneticsTile({ item, onTap }: { item: PhoneticsItem; onTap: () => void }) {
  // The hook keeps the tile up to date with the answers saved on the device when the student comes
  // back, and needs a component per tile.
  const isDoing = useIsDoing(() => isPracticeBegun('practicePhonetics', idList(item.quesSubIds)));
  const isDone = item.isSubmit === 1;
  // A submitted score goes before a practice in progress, the reverse of practiceState: with
  // isSubmit 1 and score 90, the tile says 90分 even if answers are saved. With neither, label is
  // false and no span is drawn.
  const label = isDone ? `${item.score}分` : isDoing && '进行中';
  return (
    <button type="button" className={css.tile} data-done={isDone} onClick={onTap}>
      {item.topic}
      {label && <span>{label}</span>}
    </button>
  );
}
