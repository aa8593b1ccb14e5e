/*
 * Draws one tappable picture from a load, with three outcomes: an empty box while loading, nothing
 * without a banner, else a button that hands the banner's jump data on.
 */
import { observer } from 'mobx-react-lite';
import { ImageNormal } from '@/ui/ImageNormal';
import type { Load } from '@/ui/Load';
import type { BannerInfo } from './api';
import css from './HomeBannerWidget.module.css';
import { openJumpData } from './jumpData';

/** The first of the server's pictures; without one the section takes no space. */
export const HomeBannerWidget = observer(({ load }: { load: Load<BannerInfo[]> }) => {
  // Data may still be undefined, which then counts like an empty list.
  const [banner] = load.data ?? [];
  // Tested before the missing banner, so the place is kept during loading and the sections below
  // don't jump.
  if (load.state.kind === 'loading') {
    return (
      <div className={css.banner}>
        <span className={css.picture} />
      </div>
    );
  }
  if (!banner) return null;
  return (
    <button
      type="button"
      className={css.banner}
      aria-label="查看活动"
      onClick={() => openJumpData(banner.jumpData)}
    >
      <ImageNormal name={banner.url} fit="cover" className={css.picture} />
    </button>
  );
});
