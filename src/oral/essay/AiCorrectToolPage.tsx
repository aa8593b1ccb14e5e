/*
 * Leads from a photograph of an essay to the page where its text is edited, and lists the three
 * latest essays below. An unfinished essay on the device comes first: the student decides whether
 * to go on with it or to replace it before the camera is used. Students of one stage also choose a
 * test, which is remembered as a preference and travels along as the essay's tag.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { userDataManager } from '@/base/stores';
import { getPreference, savePreference } from '@/platform/files';
import { nav, useController, useRoute } from '@/platform/nav';
import { askToReplaceEssay, photographEssay } from '@/ui/essayPhoto';
import { Hills } from '@/ui/Hills';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { HistoryBar } from '../HistoryBar';
import css from './AiCorrectToolPage.module.css';
import { EssayCard } from './EssayCard';
import { EssayHistory } from './EssayHistory';
import { OralWritingHistoryPage } from './OralWritingHistoryPage';
import { OralWritingPage } from './OralWritingPage';
import { type Essay, unfinishedEssay } from './unfinishedEssay';

/** The national tests for which an essay can be graded, and the server's numbers for them. */
const tests = [
  { tagId: 1367, text: '四级写作批改', isFour: true },
  { tagId: 1368, text: '六级写作批改', isFour: false },
];
/** An essay that is for none of them. */
const noTest = -1;
/** The stage whose students choose a test. */
const testStage = 4;

/** From an essay on paper to its correction. */
export default observer(function AiCorrectToolPage() {
  const route = useRoute();
  // The controller renews this list when the page is uncovered, so an essay handed in meanwhile
  // turns up on the return.
  const { list } = useController(EssayHistory);
  // The function form reads the preference for the first render alone; without a stored choice the
  // first test is selected.
  const [isFour, setIsFour] = useState(() => getPreference('isSelectedCet-4', true));
  const hasTests = userDataManager.value?.studySection === testStage;

  const choose = (choice: boolean) => {
    setIsFour(choice);
    void savePreference('isSelectedCet-4', choice);
  };
  // The essay travels as the route's arguments, which is where `OralWritingController` takes its
  // text and tag from.
  const open = (essay: Essay) => nav.open(<OralWritingPage />, { args: essay });
  const photograph = async () => {
    const unfinished = await unfinishedEssay.read();
    if (unfinished?.content) {
      const choice = await askToReplaceEssay();
      if (choice === 'cancel') open(unfinished);
      // "cancel" goes on with the kept essay under its own tag, and "confirm" falls through to the
      // photograph. Whatever else the question gives leaves the student on this page. Nothing here
      // forgets the kept essay, even after "confirm".
      if (choice !== 'confirm') return;
    }
    const content = await photographEssay();
    // The page may have been left while the photograph was taken or read, and then no editor may
    // open on top of another page.
    if (!content || !route.isOpen) return;
    // For a student of the test stage with `isFour` false this finds 1368; for other students it
    // stays undefined and the tag becomes -1.
    const test = hasTests ? tests.find((each) => each.isFour === isFour) : undefined;
    open({ content, tagId: test?.tagId ?? noTest });
  };

  return (
    <Page
      background="var(--header)"
      bar={<HistoryBar title="AI批改" onHistory={() => nav.open(<OralWritingHistoryPage />)} />}
    >
      <div className={css.tool}>
        <button type="button" className={css.photograph} onClick={() => void photograph()}>
          <Picture name="oral/ai_correct_tool_logo" />
          拍照批改
        </button>
        <p>拍照识别作文 AI智能批改</p>
        {hasTests && (
          <div className={css.tests}>
            {tests.map((test) => (
              <button
                key={test.tagId}
                type="button"
                aria-pressed={test.isFour === isFour}
                onClick={() => choose(test.isFour)}
              >
                {test.text}
              </button>
            ))}
          </div>
        )}
      </div>
      {list.items?.length ? (
        <section className={css.latest}>
          <h2>最近批改</h2>
          {list.items.slice(0, 3).map((essay) => (
            <EssayCard key={essay.id} essay={essay} />
          ))}
        </section>
      ) : null}
      <Hills />
    </Page>
  );
});
