import { observer } from 'mobx-react-lite';
import { nav } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { SectionFailure } from '@/ui/SectionFailure';
import { SectionTitle } from '@/ui/SectionTitle';
import { VideoTile } from '@/ui/VideoCover';
import type { FunnyDubbing } from './FunnyDubbing';
import css from './HomeFunnyDubbing.module.css';

const openAll = () => nav.push('/oral/practice_list', { module: 'practice_dub', text: '趣味配音' });

/** "趣味配音": clips to dub. */
export const HomeFunnyDubbing = observer(({ dubbing }: { dubbing: FunnyDubbing }) => {
  const { clips } = dubbing;
  const hasClips = clips.data !== undefined && clips.data.length > 0;
  return (
    <section className={css.section}>
      <header className={css.header}>
        <SectionTitle>趣味配音</SectionTitle>
        {hasClips && (
          <button type="button" className={css.all} onClick={openAll}>
            查看全部
            <Picture name="home/home_test_preparation_right" />
          </button>
        )}
      </header>
      {clips.state.kind === 'failed' ? (
        <SectionFailure msg={clips.state.msg} onRetry={() => void clips.start()} />
      ) : (
        <div className={css.clips} aria-busy={clips.state.kind === 'loading'}>
          {hasClips
            ? clips.data?.map((clip) => (
                <VideoTile
                  key={clip.id}
                  image={clip.imgUrl}
                  duration={clip.duration}
                  name={clip.name}
                  onTap={() => void dubbing.open(clip)}
                />
              ))
            : placeholders}
        </div>
      )}
      {hasClips && (
        <button type="button" className={css.change} onClick={() => void dubbing.change()}>
          <Picture name="home/home_dubbing_refresh" />
          换一换
        </button>
      )}
    </section>
  );
});

const placeholders = [1, 2, 3, 4].map((place) => <span key={place} className={css.placeholder} />);
