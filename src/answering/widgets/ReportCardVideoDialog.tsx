/*
 * Opens a dialog on black whose effect turns the source into an address, gives that to the video
 * element and waits for the playback to finish. The route ties it together: its signal goes into
 * both waits, and closing it, by the button or at the end, ends the dialog. Whether the video can
 * play yet is kept apart, as a flag for the styles.
 */
import { useEffect, useRef, useState } from 'react';
import { addressOf, playToEnd } from '@/platform/mediaElement';
import { nav, useRoute } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { Picture } from '@/ui/Picture';
import css from './ReportCardVideoDialog.module.css';

/** Plays a video, a file of the device or an address, over the whole screen. It closes at its end. */
export function showVideo(source: string): void {
  promptPlayer.stop();
  nav.open(<ReportCardVideoDialog source={source} />, { layer: 'dialog', barrier: '#000' });
}

function ReportCardVideoDialog({ source }: { source: string }) {
  const route = useRoute();
  const video = useRef<HTMLVideoElement>(null);
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    void (async () => {
      const address = await addressOf(source, route.signal);
      // The student may have closed the dialog while the address was awaited; then nothing gets
      // loaded.
      if (!address || !route.isOpen) return;
      element.src = address;
      // With another outcome the dialog stays open until the student closes it.
      if ((await playToEnd(element, route.signal)) === 'ended') route.close();
    })();
    return () => element.pause();
  }, [source, route]);

  return (
    <section className={css.dialog} role="dialog" aria-modal aria-label="视频">
      <div className={css.screen} data-ready={isReady}>
        {/* biome-ignore lint/a11y/useMediaCaption: these videos come without their text */}
        <video ref={video} playsInline onCanPlay={() => setReady(true)} />
      </div>
      <button type="button" className={css.close} aria-label="关闭" onClick={() => route.close()}>
        <Picture name="base/alert_close" />
      </button>
    </section>
  );
}
