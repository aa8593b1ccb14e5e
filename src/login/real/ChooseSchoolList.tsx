/*
 * Shows the page for finding a school and hands the choice back to the sign-in form it was opened
 * from. That form travels as the route's `args`, and one `SchoolListController` is shared by the
 * parts below. The search bar changes `keyword` and `isSearching`, from which the controller
 * derives `view`, and `view` decides whether the letter index, the search history or the finds are
 * drawn. Choosing a school in one of them fills the form and closes the page.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { nav, useBack, useController } from '@/platform/nav';
import { BackButton } from '@/ui/BackButton';
import { DefaultPage, NetworkError } from '@/ui/defaultPages';
import { Form } from '@/ui/Form';
import { ClearButton } from '@/ui/fields';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { TabLine } from '@/ui/TabLine';
import { areaText, type School } from '../school/School';
import css from './ChooseSchoolList.module.css';
import type { RealLoginController } from './RealLoginController';
import {
  indexSchools,
  SchoolListController,
  type ShowStageType,
  showStageTypes,
} from './SchoolListController';

/** Opens the page on which the student finds the school of a sign-in form. */
export const openSchoolList = (form: RealLoginController) =>
  nav.open(<ChooseSchoolList />, { args: form });

interface Props {
  list: SchoolListController;
}

const ChooseSchoolList = observer(() => {
  const list = useController(SchoolListController);
  return (
    <Page bar={<SearchBar list={list} />}>
      {list.view === 'list' && <SchoolIndex list={list} />}
      {list.view === 'history' && <SearchHistory list={list} />}
      {list.view === 'found' && <Found list={list} />}
    </Page>
  );
});

const SearchBar = observer(({ list }: Props) => {
  const field = useRef<HTMLInputElement>(null);
  // Going back from the history returns to the list. Once a keyword stands in the field, the view
  // is `found` and going back closes the page.
  useBack(() => {
    field.current?.blur();
    list.clickGoBack();
  });

  // The keyword is stored even while characters are being composed, because the input shows
  // `list.keyword` and would otherwise lose the letters. Only the search waits. Clearing passes an
  // empty keyword, for which `search` does nothing.
  const change = (keyword: string, isComplete = true) => {
    list.keyword = keyword;
    if (isComplete) list.search();
  };
  return (
    <header className={css.bar}>
      <BackButton onTap={() => nav.back()} />
      <Form className={css.search} onSubmit={() => field.current?.blur()}>
        <input
          ref={field}
          type="text"
          enterKeyHint="search"
          autoComplete="off"
          placeholder="没找到你的学校？试试搜索吧～"
          aria-label="搜索学校"
          value={list.keyword}
          onFocus={() => {
            // Leaving the field doesn't undo this, so the history stays open while its rows are
            // tapped. `clickGoBack` resets it.
            list.isSearching = true;
          }}
          // Letters on their way to become characters are no name yet.
          onChange={({ target, nativeEvent }) =>
            change(target.value, !(nativeEvent as InputEvent).isComposing)
          }
          onCompositionEnd={() => list.search()}
        />
        <ClearButton visible={list.keyword !== ''} onTap={() => change('')} />
      </Form>
    </header>
  );
});

const SchoolIndex = observer(({ list }: Props) => {
  const { form, schools, failure } = list;
  // A stage without schools must keep its tabs, or there would be no way back to the others: with
  // `high` chosen and an empty list, the length is 0 but this is true.
  const isNarrowed = list.stage !== 'all';
  return (
    <>
      <div className={css.area}>
        <p>当前地区: {form.area.text}</p>
        <button type="button" className="low" onClick={() => void list.changeArea()}>
          修改
        </button>
      </div>
      {!form.isCollege && (!!schools?.length || isNarrowed) && <StageTabs list={list} />}
      <div className={css.index}>
        {failure && (
          <NetworkError text={failure} onTap={() => void list.getSchoolList(list.stage)} />
        )}
        {schools?.length ? <LetterIndex list={list} schools={schools} /> : schools && <NoSchool />}
      </div>
    </>
  );
});

const NoSchool = () => <DefaultPage text="暂无学校" />;

/**
 * The tabs stand in the order of `showStageTypes`. `Object.entries` gives its keys as plain
 * strings, hence the cast.
 */
const stageTabs = Object.entries(showStageTypes).map(([stage, { label }]) => ({
  key: stage as ShowStageType,
  label,
}));

/**
 * Each tab asks the server for its own list; the one at hand isn't filtered.
 */
const StageTabs = observer(({ list }: Props) => (
  <TabLine
    tabs={stageTabs}
    selected={list.stage}
    onSelect={(stage) => void list.getSchoolList(stage)}
  />
));

const LetterIndex = observer(({ list, schools }: Props & { schools: School[] }) => {
  const box = useRef<HTMLDivElement>(null);
  const groups = indexSchools(schools);
  const chosen = list.form.school?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list starts at the chosen school
  useLayoutEffect(() => {
    // Runs before the browser paints, so the list isn't first seen at its top. Without a chosen
    // school nothing is marked and the position stays.
    box.current?.querySelector('[aria-current]')?.scrollIntoView({ block: 'center' });
  }, [schools]);

  // The quotes in the selector are needed: a bare `#` is no valid attribute value.
  const jumpTo = (tag: string) =>
    box.current?.querySelector(`[data-tag="${tag}"]`)?.scrollIntoView();
  return (
    <>
      <div ref={box} className={css.schools}>
        {groups.map(({ tag, schools }) => (
          <section key={tag} data-tag={tag}>
            <h2>{tag}</h2>
            {schools.map((school) => (
              <button
                key={school.id}
                type="button"
                aria-current={school.id === chosen || undefined}
                onClick={() => list.choose(school)}
              >
                {school.schoolName}
              </button>
            ))}
          </section>
        ))}
      </div>
      <LetterBar tags={groups.map(({ tag }) => tag)} onLetter={jumpTo} />
    </>
  );
});

interface LetterBarProps {
  tags: string[];
  onLetter: (tag: string) => void;
}

/** A finger may tap a letter or slide along all of them. */
function LetterBar({ tags, onLetter }: LetterBarProps) {
  const slide = (event: React.PointerEvent) => {
    // A touch keeps sending its moves to the letter where it began, so the letter now under the
    // finger is looked up by position. `buttons` is 0 for a mouse that merely hovers, and between
    // letters the point may hit something other than a button.
    const letter = document.elementFromPoint(event.clientX, event.clientY);
    if (event.buttons && letter instanceof HTMLButtonElement) onLetter(letter.value);
  };
  return (
    <nav className={css.letters} aria-label="字母索引" onPointerMove={slide}>
      {tags.map((tag) => (
        <button key={tag} type="button" value={tag} onClick={() => onLetter(tag)}>
          {tag}
        </button>
      ))}
    </nav>
  );
}

/**
 * The history is kept newest last and shown newest first; `toReversed` makes a copy, so the stored
 * order stays. A school from here may lie in another area, which is why `chooseFromHistory` sets
 * the area before it chooses.
 */
const SearchHistory = observer(({ list }: Props) => {
  if (!list.history.length) return <div className={css.nothing} />;
  return (
    <section className={css.history}>
      <h2>搜索历史</h2>
      <ul>
        {list.history.toReversed().map((school) => (
          <li key={school.id}>
            <button type="button" onClick={() => list.chooseFromHistory(school)}>
              {school.schoolName}
              <small>{areaText(school, list.form.isCollege)}</small>
            </button>
            <ClearButton visible onTap={() => list.forget(school)} />
          </li>
        ))}
      </ul>
    </section>
  );
});

/**
 * A school chosen here also enters the history, since the view isn't `list` at that moment.
 */
const Found = observer(({ list }: Props) => (
  <LoadView load={list.found}>
    {(schools) =>
      schools.length ? (
        <ul className={css.found}>
          {schools.map((school) => (
            <li key={school.id}>
              <button type="button" onClick={() => list.choose(school)}>
                <Marked text={school.schoolName} keyword={list.keyword.trim()} />
              </button>
            </li>
          ))}
        </ul>
      ) : (
        <NoSchool />
      )
    }
  </LoadView>
));

/**
 * Sets the first occurrence of the keyword in bold. For 杭州第二中学 and 第二, `at` is 2: 杭州 comes before
 * it, and 中学 is the rest from 4 on. A name without the keyword is shown plain.
 */
function Marked({ text, keyword }: { text: string; keyword: string }) {
  const at = text.indexOf(keyword);
  if (at < 0) return text;
  return (
    <>
      {text.slice(0, at)}
      <b>{keyword}</b>
      {text.slice(at + keyword.length)}
    </>
  );
}
