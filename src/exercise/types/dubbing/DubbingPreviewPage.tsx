/*
 * Shows the clip in its frame with title, tags and start button, and below them the words and the
 * related videos. The components draw from the controller and pass taps back to it, keeping no
 * state of their own. As observers they redraw when the word that sounds changes or the related
 * clips arrive, and a section with nothing to show is left out with its heading.
 */
import { observer } from 'mobx-react-lite';
import { FeedbackButton, SheetButton } from '@/answering/frame/FrameButton';
import { useRunner } from '@/answering/frame/useRunner';
import { useController } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { Button } from '@/ui/Button';
import { VideoTile } from '@/ui/VideoCover';
import { Horn } from '../common/Horn';
import { DubbingFrame } from './DubbingFrame';
import { DubbingPreviewController } from './DubbingPreviewController';
import css from './DubbingPreviewPage.module.css';

/** The clip before it is dubbed: the student watches it, and hears the words that matter. */
export default observer(function DubbingPreviewPage() {
  const controller = useController(DubbingPreviewController);
  const { item, clip, runner, relations } = controller;
  const { videoInfo, wordList, recordList } = item;
  const about = relations ? [item.gradeName, item.typeName] : [];
  // An empty quesInfo gives way to the number of lines, so a clip of 12 lines reads 共12句. Grade or
  // type may be empty too, and the tags below skip empty texts.
  const tags = [...about, item.quesInfo || `共${recordList.length}句`];
  return (
    <DubbingFrame
      clip={clip}
      onBack={useRunner(runner)}
      buttons={
        <>
          <FeedbackButton color="#fff" onTap={() => void controller.feedback()} />
          <SheetButton color="#fff" onTap={() => controller.toAnswerSheet()} />
        </>
      }
    >
      <header className={css.head}>
        <h2>{videoInfo.title}</h2>
        <p className={css.tags}>{tags.map((tag) => tag && <span key={tag}>{tag}</span>)}</p>
        <Button className={css.start} onClick={() => controller.start()}>
          配音学习
        </Button>
      </header>
      <main className={css.body}>
        {wordList.length > 0 && <WordList />}
        {relations?.data && relations.data.length > 0 && <RelatedVideos />}
      </main>
    </DubbingFrame>
  );
});

/**
 * The horn moves on the one word whose key the prompt player reports, so the keys here and in
 * playWord must be made by the same keyOf. Slashes are taken out of the phonetic text because
 * brackets stand round it: /kæt/ is shown as [kæt].
 */
const WordList = observer(() => {
  const controller = useController(DubbingPreviewController);
  return (
    <section className={css.section}>
      <h3>重点词汇</h3>
      {controller.item.wordList.map((word) => (
        <button
          key={word.index}
          type="button"
          className={css.word}
          onClick={() => controller.playWord(word)}
        >
          <b>{word.recordText}</b>
          <Horn playing={promptPlayer.playing === controller.keyOf(word)} />
          <span>
            {word.phonetic && `[${word.phonetic.replaceAll('/', '')}] `}
            {word.wordTextZH}
          </span>
        </button>
      ))}
    </section>
  );
});

/** More isn't shown. */
const relationCount = 2;

/**
 * Keeps the order in which the clips were loaded and takes the first ones: of five, places 0 and 1
 * are shown. Data is undefined until loading is done, hence the optional steps, though the page
 * shows this section only when there is something in it.
 */
const RelatedVideos = observer(() => {
  const controller = useController(DubbingPreviewController);
  return (
    <section className={css.section}>
      <h3>其他相关视频</h3>
      <div className={css.videos}>
        {controller.relations?.data?.slice(0, relationCount).map((relation) => (
          <VideoTile
            key={relation.id}
            image={relation.imgUrl}
            duration={relation.duration}
            state={relation.isSubmit === 1 ? 'done' : undefined}
            name={relation.name}
            onTap={() => void controller.toRelation(relation)}
          />
        ))}
      </div>
    </section>
  );
});
