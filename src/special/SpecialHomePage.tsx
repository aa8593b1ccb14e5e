/*
 * Shows the collections of drills as cards under two tabs, one for the grade and one for the type
 * of papers. A tap on a tab lets the controller ask for another choice and load again; a tap on a
 * card opens that collection with the current choice. `LoadView` gets the load and a function that
 * draws its data, where an empty list becomes a page of its own. Each card derives its picture
 * from the counts and the name of its collection.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { FilterTabs } from '@/ui/FilterSheet';
import { Hills } from '@/ui/Hills';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { ProgressBar } from '@/ui/ProgressBar';
import type { SpecialCollection } from './api';
import { SpecialHomeController } from './SpecialHomeController';
import css from './SpecialHomePage.module.css';

/** What can be drilled, kind by kind. */
export default observer(function SpecialHomePage() {
  // The controller's `grade` and `type` are observable references: the tabs follow a new choice
  // because this observer reads their names while it renders.
  const home = useController(SpecialHomeController);
  return (
    <Page background="var(--header)">
      <Picture name="paper/papers_home_header_logo" className={css.drawing} />
      <DefaultAppBar />
      <h1 className={css.title}>{home.title}</h1>
      <section className={css.sheet}>
        <FilterTabs
          tabs={[
            { text: home.grade.name, onTap: () => void home.changeGrade() },
            { text: home.type.name, onTap: () => void home.changeType() },
          ]}
        />
        <div className={`scroller ${css.list}`}>
          <LoadView load={home.load}>
            {(collections) =>
              collections.length ? (
                <div className={`columns ${css.cards}`}>
                  {collections.map((collection) => (
                    <SpecialHomeItemWidget
                      key={collection.modelType}
                      collection={collection}
                      onTap={() => home.open(collection)}
                    />
                  ))}
                </div>
              ) : (
                <DefaultPage
                  image="special/special_home_default"
                  text="暂无专项，快去练习其他内容吧"
                />
              )
            }
          </LoadView>
          <Hills />
        </div>
      </section>
    </Page>
  );
});

interface Props {
  /**
   * The controller wraps each collection in `observable`, so its counts can change in place while
   * the card keeps the same object.
   */
  collection: SpecialCollection;
  onTap: () => void;
}

/**
 * An observer of its own, so that a changed count draws this card again without needing a new
 * list. It uses `pictureOf`, defined further down, which works because rendering starts after the
 * module has run.
 */
const SpecialHomeItemWidget = observer(({ collection, onTap }: Props) => {
  const { moduleName, finish, total } = collection;
  // A collection of 0 drills has 0 of 0 finished and would pass the second test alone; the first
  // keeps it from getting the check mark. 5 of 5 is done, 4 of 5 isn't.
  const isDone = total > 0 && finish >= total;
  return (
    <button type="button" className={css.card} onClick={onTap}>
      <Picture
        name={isDone ? 'base/check' : pictureOf(moduleName)}
        className={`${css.badge} ${isDone ? css.done : ''}`}
      />
      <span className={css.name}>{moduleName}</span>
      <span className={css.count}>
        完成 {finish}/{total}
        <ProgressBar done={finish} total={total} height={6} />
      </span>
      <Picture name="special/special_item_arrow" className={css.arrow} />
    </button>
  );
});

/** What the student does in a drill, by the first of these words that its kind has in its name. */
const pictures: [RegExp, string][] = [
  [/图/, 'base/photo_album'],
  [/选择|判断/, 'base/answer_sheet_icon'],
  [/匹配/, 'spoken/choose_voice'],
  [/听|节/, 'exercise/player_horn'],
  [/读/, 'spoken/choose_book'],
  [/书|写|填|补/, 'exercise/edit_pencil'],
  [/问|答|扮演|沟通/, 'user/mine_service_message'],
];

/**
 * The order of the table decides when several words match: "听力选择" holds both 选择 and 听, and gets
 * the answer sheet because that row comes before the horn. A name that matches no row, an empty
 * one included, gets the microphone.
 */
const pictureOf = (kind: string) =>
  pictures.find(([word]) => word.test(kind))?.[1] ?? 'exercise/recorder_mike';
