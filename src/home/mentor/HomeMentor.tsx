/*
 * Heading and body both read one `load` that the parent hands in. The body shows a placeholder, a
 * failure with a retry, the form for joining a class, or the first homework, by the state of that
 * load. A tap on the count in the heading only posts an event, and leaves the change of tab to its
 * subscribers.
 */
import { observer } from 'mobx-react-lite';
import { eventBus } from '@/base/EventBus';
import { MentorItem } from '@/homework/MentorItem';
import type { Load } from '@/ui/Load';
import { Picture } from '@/ui/Picture';
import { SectionFailure } from '@/ui/SectionFailure';
import type { MentorInfo } from '../api';
import { HomeJoinClassWidget } from './HomeJoinClassWidget';
import css from './HomeMentor.module.css';

/** "教师布置": the homework to do next, or the way into a class that gives some. */
export const HomeMentor = observer(({ load }: { load: Load<MentorInfo> }) => {
  // 'noClass' is a string that stands where the data would, so it is ruled out before `info.info`
  // and `info.num` are read.
  const info = load.data === 'noClass' ? undefined : load.data;
  return (
    <section className={css.card}>
      <header className={css.header}>
        <h2>教师布置</h2>
        {info && info.info.length > 0 && <HomeLookAllMentorRight num={info.num} />}
      </header>
      <HomeMentorList load={load} />
    </section>
  );
});

const HomeLookAllMentorRight = ({ num }: { num: number }) => (
  <button
    type="button"
    className={css.all}
    onClick={() => eventBus.post('event_tab_push_to_mentor')}
  >
    <Picture name="learn/home_mentor_folder" className={css.folder} />
    <span>
      共<b>{num}</b>份练习待完成
    </span>
    <Picture name="home/home_test_preparation_right" />
  </button>
);

const HomeMentorList = observer(({ load }: { load: Load<MentorInfo> }) => {
  const { state } = load;
  if (state.kind === 'loading') return <HomeMentorEmptyWidget />;
  if (state.kind === 'failed') {
    return <SectionFailure msg={state.msg} onRetry={() => void load.start()} />;
  }
  if (state.data === 'noClass') return <HomeJoinClassWidget />;
  // With three homeworks only the first is drawn; with an empty list `mentor` is undefined and the
  // text below takes its place.
  const [mentor] = state.data.info;
  return mentor ? (
    <MentorItem mentor={mentor} from="首页" />
  ) : (
    <p className={css.none}>
      <Picture name="learn/home_mentor_no_list" />
      老师还没有布置作业哦～
    </p>
  );
});

const HomeMentorEmptyWidget = () => (
  <div className={css.placeholder} aria-busy>
    <span />
    <span />
    <span />
  </div>
);
