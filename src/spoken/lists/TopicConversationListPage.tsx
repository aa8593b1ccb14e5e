/*
 * Shows the topics of one tag as a grid of cards, under a row of tags that can be unfolded into a
 * full list. The controller owns all shared state, and the components observe it directly: a tap
 * on a tag calls `show`, after which the tags and the grid follow by themselves. Only the sign of
 * a pull to refresh is kept in the page.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { nav, useController } from '@/platform/nav';
import { ChipTab } from '@/ui/ChipTab';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Unfolded } from '@/ui/Unfolded';
import type { TagItem } from './api';
import css from './lists.module.css';
import { TalkCard } from './TalkCard';
import { TopicConversationListController } from './TopicConversationListController';

/** Opens the topics of a tag, 0 for all. */
export const openTopicConversations = (tagId: number) =>
  nav.open(<TopicConversationListPage />, { args: { tagId } });

/** Topics to talk about, tag by tag. */
const TopicConversationListPage = observer(() => {
  const controller = useController(TopicConversationListController);
  const { topics } = controller;
  const [refreshing, setRefreshing] = useState(false);

  // The sign stays until both the tags and the topics have answered, because the controller waits
  // for them together.
  const refresh = async () => {
    setRefreshing(true);
    await controller.refresh();
    setRefreshing(false);
  };

  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title="课标话题对话" background="#fff" />}>
      <Tags controller={controller} />
      <div className={css.body}>
        <PullToRefresh refreshing={refreshing} onRefresh={() => void refresh()}>
          <LoadView load={topics}>
            {(items) =>
              items.length ? (
                <div className={css.grid}>
                  {items.map((topic) => (
                    <TalkCard key={topic.id} about={topic} chatType="topic" />
                  ))}
                </div>
              ) : (
                <DefaultPage text="暂无内容~" />
              )
            }
          </LoadView>
        </PullToRefresh>
        <UnfoldedTags controller={controller} />
      </div>
    </Page>
  );
});

/**
 * The parts get the controller and not its values, so each observer redraws for what it reads
 * itself.
 */
interface TagsProps {
  controller: TopicConversationListController;
}

/**
 * This row stays in place while the full list is open, so the current tag can be on the screen
 * twice.
 */
const Tags = observer(({ controller }: TagsProps) => {
  const { tags, isUnfolded } = controller;
  return (
    <div className={css.tags}>
      <div role="tablist">
        {tags.data?.map((tag) => (
          <Tag key={tag.id} tag={tag} controller={controller} />
        ))}
      </div>
      <button
        type="button"
        aria-label="全部话题"
        aria-expanded={isUnfolded}
        onClick={() => {
          controller.isUnfolded = !isUnfolded;
        }}
      >
        <Picture name="spoken/arrows_down" />
      </button>
    </div>
  );
});

const UnfoldedTags = observer(({ controller }: TagsProps) => {
  const { tags, isUnfolded } = controller;
  // Stays the same function between renders, so `Unfolded` isn't given a new `onClose` each time
  // the tags redraw.
  const close = useCallback(() => {
    controller.isUnfolded = false;
  }, [controller]);
  return (
    isUnfolded && (
      <Unfolded onClose={close}>
        <div className={css.allTags} role="tablist">
          {tags.data?.map((tag) => (
            <Tag key={tag.id} tag={tag} controller={controller} />
          ))}
        </div>
      </Unfolded>
    )
  );
});

/**
 * Used by the row and by the full list. Only the current tag carries the ref, so when `tagId`
 * changes React calls it for the newly chosen one, which then scrolls into view.
 */
const Tag = observer(({ tag, controller }: TagsProps & { tag: TagItem }) => {
  const isCurrent = tag.id === controller.tagId;
  return (
    <ChipTab
      isSelected={isCurrent}
      ref={isCurrent ? bringToStart : undefined}
      onClick={() => controller.show(tag.id)}
    >
      {tag.name}
    </ChipTab>
  );
});

/**
 * Defined outside the component on purpose: React calls a ref again when it gets a different
 * function, so one written inline would scroll at each render. React may also pass null when the
 * tag goes away, hence the `?.`.
 */
const bringToStart = (tag: HTMLElement | null) =>
  tag?.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'start' });
