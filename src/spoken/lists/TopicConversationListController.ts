/*
 * Holds the tags, the topics of the current tag and whether all tags are unfolded. Both loads are
 * tied to the signal of the route; they run at the start and again when the page is uncovered.
 */
import { observable } from 'mobx';
import type { Route } from '@/platform/nav';
import { Load } from '@/ui/Load';
import { getTopicListData, getTopicTagsListData, type TagItem, type TopicItem } from './api';

export class TopicConversationListController {
  readonly tags: Load<TagItem[]>;
  /** Those of the current tag. */
  readonly topics: Load<TopicItem[]>;
  /** Of all tags when it is 0. */
  @observable accessor tagId: number;
  @observable accessor isUnfolded = false;

  constructor(route: Route) {
    this.tagId = (route.args as { tagId: number }).tagId;
    this.tags = new Load(getTopicTagsListData, route.signal);
    // Reads `tagId` when it runs, so `show` must set the tag before it starts this load.
    this.topics = new Load((signal) => getTopicListData(this.tagId, signal), route.signal);
    // A talk may have begun meanwhile.
    route.onUncover(() => void this.refresh());
    void this.refresh();
  }

  async refresh(): Promise<void> {
    await Promise.all([this.tags.refresh(), this.topics.refresh()]);
  }

  show(tagId: number): void {
    this.tagId = tagId;
    this.isUnfolded = false;
    void this.topics.start();
  }
}
