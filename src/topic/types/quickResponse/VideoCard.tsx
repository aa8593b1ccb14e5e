/*
 * Draws a film's cover and length as a button, after useMedia has turned the names of video and
 * cover into sources. showVideo is called only with a source; until there is one, a tap shows the
 * message that loading failed.
 */
import { useMedia } from '@/answering/widgets/mediaSource';
import { showVideo } from '@/answering/widgets/showVideo';
import { ImageNormal } from '@/ui/ImageNormal';
import { toast } from '@/ui/toast';
import { VideoCover } from '@/ui/VideoCover';
import type { Film } from './film';
import css from './VideoCard.module.css';

/** The cover of a film. A tap plays it over the whole screen. */
export function VideoCard({ video, cover, duration }: Film) {
  const source = useMedia(video);
  const image = useMedia(cover);
  return (
    <button
      type="button"
      className={css.card}
      aria-label="播放视频"
      onClick={() => (source ? showVideo({ source }) : toast('视频加载失败'))}
    >
      <VideoCover image={<ImageNormal name={image} isFile />} duration={duration} plays />
    </button>
  );
}
