/*
 * Renders the teacher's homework as a paged list of cards, under a header that leads to the
 * history page. The controller loads the list and notes whether the server says that the student
 * has no class; this view only reads the two. That flag picks the view for an empty list: a way to
 * the study tab, or a plain message.
 */
import { observer } from 'mobx-react-lite';
import { eventBus } from '@/base/EventBus';
import { MentorItem } from '@/homework/MentorItem';
import { nav, useController } from '@/platform/nav';
import { JoinClassHint } from '@/ui/callTeacher/JoinClassHint';
import { DefaultPage } from '@/ui/defaultPages';
import { HeaderHistory } from '@/ui/HeaderHistory';
import { PagedListView } from '@/ui/PagedListView';
import { TabTitle } from '@/ui/TabTitle';
import { HistoryHome } from './history/HistoryHome';
import css from './MentorHome.module.css';
import { MentorHomeController } from './MentorHomeController';

/** The tab with the teacher's homework. */
export default observer(function MentorHome() {
  // Reading hasNoClass while rendering subscribes the observer to it, so the empty view changes
  // when a later reply sets or clears the flag.
  const { list, hasNoClass } = useController(MentorHomeController);
  return (
    <div className={css.page}>
      <header className={css.head}>
        <TabTitle>教师布置</TabTitle>
        <HeaderHistory onTap={() => nav.open(<HistoryHome />)} />
      </header>
      <PagedListView list={list} empty={hasNoClass ? <DefaultJoinPage /> : <MentorDefaultPage />}>
        {(mentor) => (
          <div key={mentor.homeId} className={css.card}>
            <MentorItem mentor={mentor} from="布置列表页" />
          </div>
        )}
      </PagedListView>
    </div>
  );
});

/** Classes are joined on the study tab. */
const DefaultJoinPage = () => (
  <div className={css.empty}>
    <DefaultPage
      image="common/common_no_class_page_logo"
      text="暂未加入班级，请先加入班级"
      buttonText="加入班级"
      onTap={() => eventBus.post('event_tab_push_to_study')}
    >
      <JoinClassHint />
    </DefaultPage>
  </div>
);

/**
 * Stands in when the list is empty but hasNoClass is false, as after a reply with code 0 and no
 * rows.
 */
const MentorDefaultPage = () => (
  <div className={css.empty}>
    <DefaultPage
      image="mentor/mentor_default_page_logo"
      text="暂无布置任何内容，快去练习其他内容吧"
    />
  </div>
);
