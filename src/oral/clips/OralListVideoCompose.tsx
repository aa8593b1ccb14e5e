/*
 * Hands the controller's clips to a paged list with the filter as its head, and puts a button in
 * the filter's place once that has scrolled away. The controller owns the clips and the selection,
 * while the component itself keeps just whether the bar is up. A tap on a clip goes back to the
 * controller, which starts the practice.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { useController } from '@/platform/nav';
import { DefaultPage } from '@/ui/defaultPages';
import { PagedListView } from '@/ui/PagedListView';
import { VideoTile } from '@/ui/VideoCover';
import css from './OralListVideoCompose.module.css';
import { VideoComposeController } from './VideoComposeController';
import { VideoComposeFilter } from './VideoComposeFilter';

/** How far the filter is scrolled away until a bar says what is chosen. */
const folded = 80;

/** The clips for dubbing, below the filter that narrows them down. */
export const OralListVideoCompose = observer(() => {
  const controller = useController(VideoComposeController);
  // Taken anew in each render: a changed selection brings a new `clips` list, and one held over
  // would still show the earlier choice.
  const { clips, rows, selection } = controller;
  // Follows the scroll offset: at 80 the bar is still hidden, at 81 it shows, and scrolling back
  // up removes it.
  const [isFolded, setFolded] = useState(false);
  // The bar scrolls the last child of this element to the top, so the list has to stay last in it.
  const page = useRef<HTMLDivElement>(null);
  return (
    <div ref={page} className={css.page}>
      {isFolded && (
        <button
          type="button"
          className={css.fold}
          onClick={() => page.current?.lastElementChild?.scrollTo({ top: 0 })}
        >
          {rows.grade[selection.grade]?.name}·{rows.type[selection.type]?.name}
        </button>
      )}
      <PagedListView
        list={clips}
        head={<VideoComposeFilter />}
        className={css.clips}
        onScroll={(top) => setFolded(top > folded)}
        empty={
          <DefaultPage image="oral/compose_list_no_resource" text="视频资源配置中，敬请期待~" />
        }
      >
        {(clip) => (
          <VideoTile
            key={clip.id}
            image={clip.imgUrl}
            duration={clip.duration}
            state={clip.isDoing ? 'doing' : clip.isSubmit === 1 ? 'done' : undefined}
            name={clip.name}
            onTap={() => void controller.onClickItem(clip)}
          />
        )}
      </PagedListView>
    </div>
  );
});
