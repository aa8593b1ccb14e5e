import { useEffect, useRef, useState } from 'react';
import { lifeCycle } from '@/platform/lifeCycle';
import { addressOf, playToEnd } from '@/platform/mediaElement';
import { nav, useRoute } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { Picture } from '@/ui/Picture';
import { toast } from '@/ui/toast';
import css from './showVideo.module.css';

interface Props {
  /** A file of the device, or an address. */
  source: string;
  /** Begins again at its end, and the student can stop and seek. Otherwise it closes by itself. */
  loops?: boolean;
}

/** Plays a video over the whole screen. */
export function showVideo(video: Props): void {
  promptPlayer.stop();
  nav.open(<VideoDialog {...video} />, { layer: 'dialog', barrier: '#000' });
}

function VideoDialog({ source, loops }: Props) {
  const route = useRoute();
  const video = useRef<HTMLVideoElement>(null);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    lifeCycle.listen((front) => {
      if (!front) element.pause();
    }, route.signal);
    void (async () => {
      const address = await addressOf(source, route.signal);
      if (!address || !route.isOpen) return;
      element.src = address;
      const end = await playToEnd(element, route.signal);
      if (end === 'unplayable') toast('播放失败');
      route.close();
    })();
    return () => element.pause();
  }, [source, route]);

  return (
    <section className={css.dialog} role="dialog" aria-modal aria-label="视频">
      <div className={css.screen} data-ready={isReady}>
        {/* biome-ignore lint/a11y/useMediaCaption: these videos come without their text */}
        <video
          ref={video}
          loop={loops}
          controls={loops}
          playsInline
          onCanPlay={() => setReady(true)}
        />
      </div>
      <button type="button" className={css.close} aria-label="关闭" onClick={() => route.close()}>
        <Picture name="base/alert_close" />
      </button>
    </section>
  );
}
