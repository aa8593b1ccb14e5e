/*
 * Draws the clips that FunnyDubbing holds and passes taps back to it. A tile starts the practice
 * for its clip, and the button under the tiles asks for the next clips. Both live inside the
 * section's children, so they are absent while there is no data or the load has failed; the
 * section then offers its own retry.
 */
import { observer } from 'mobx-react-lite';
import { nav } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { VideoTile } from '@/ui/VideoCover';
import { HomePairs, HomeSection } from '../HomeSection';
import type { FunnyDubbing } from './FunnyDubbing';
import css from './HomeFunnyDubbing.module.css';

const openAll = () => nav.push('/oral/practice_list', { module: 'practice_dub', text: '趣味配音' });

/** "趣味配音": clips to dub. */
export const HomeFunnyDubbing = observer(({ dubbing }: { dubbing: FunnyDubbing }) => {
  // The load is observed here as well, because the link to the full list is passed on only once
  // there are clips.
  const { clips } = dubbing;
  return (
    <HomeSection
      title="趣味配音"
      load={clips}
      onMore={clips.data?.length ? openAll : undefined}
      places={{ columns: 2, size: { aspectRatio: '16 / 9' } }}
    >
      {(shown) => (
        <>
          <HomePairs>
            {shown.map((clip) => (
              <VideoTile
                key={clip.id}
                image={clip.imgUrl}
                duration={clip.duration}
                name={clip.name}
                onTap={() => void dubbing.open(clip)}
              />
            ))}
          </HomePairs>
          <button
            type="button"
            className={`low ${css.change}`}
            onClick={() => void dubbing.change()}
          >
            <Picture name="home/home_dubbing_refresh" />
            换一换
          </button>
        </>
      )}
    </HomeSection>
  );
});
