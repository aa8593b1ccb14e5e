import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { sleep } from '@/platform/abort';
import { enterFullScreen, exitFullScreen } from '@/platform/fullScreen';
import { addressOf, playToEnd } from '@/platform/mediaElement';
import { Picture } from '@/ui/Picture';
import type { StepRunner } from './StepRunner';
import css from './VideoPlayer.module.css';
import { useMedia } from './widgets/mediaSource';

interface Props {
  /** An address, or a name of the question file. */
  source: string;
  runner: StepRunner;
  /** Whether a tap shows the video on the whole screen. */
  fullScreen?: boolean;
  /** What the student sees when the video can't be shown. */
  instead?: ReactNode;
}

/** The student sees what is coming before the video starts. */
const startDelay = 1000;

/**
 * The video of a question. It plays from its beginning while the runner is in the step of the video,
 * and without sound while the student speaks, if the step wants it; otherwise its picture stands
 * still. A pause of the runner stops it: the student has no controls.
 */
export const VideoPlayer = observer(({ source, runner, fullScreen, instead }: Props) => {
  const box = useRef<HTMLDivElement>(null);
  const video = useRef<HTMLVideoElement>(null);
  const loaded = useRef<Promise<void>>(undefined);
  const [isBroken, setBroken] = useState(false);
  const media = useMedia(source);
  const { current: step, recording } = runner;
  const isSilent = step?.do === 'record' && step.withVideo && recording.phase === 'recording';
  const plays = isSilent || (step?.do === 'video' && runner.playing);

  useEffect(() => {
    const element = video.current;
    if (!media || !element) return;
    setBroken(false);
    const shown = new AbortController();
    loaded.current = addressOf(media, shown.signal).then((address = '') => {
      if (!shown.signal.aborted) element.src = address;
    });
    return () => shown.abort();
  }, [media]);

  useEffect(() => {
    const element = video.current;
    if (!plays || !media || !element) return;
    const run = new AbortController();
    element.muted = isSilent === true;
    void (async () => {
      await loaded.current;
      element.currentTime = 0;
      await sleep(isSilent ? 0 : startDelay, run.signal);
      await playToEnd(element, run.signal);
    })()
      .catch(() => {})
      .then(() => {
        if (!run.signal.aborted) runner.videoEnded();
      });
    return () => {
      run.abort();
      element.pause();
      exitFullScreen();
    };
  }, [plays, isSilent, media, runner]);

  const toggleFullScreen = () => {
    if (document.fullscreenElement) exitFullScreen();
    else if (box.current) enterFullScreen(box.current);
  };
  const isShown = media && !isBroken;
  return (
    <>
      <div ref={box} className={css.box} hidden={!isShown}>
        {/* biome-ignore lint/a11y/useMediaCaption: an exam's video comes without its text */}
        <video ref={video} playsInline preload="auto" onError={() => setBroken(true)} />
        {fullScreen && (
          <button type="button" aria-label="全屏" onClick={toggleFullScreen}>
            <Picture name="topic/grow" className={css.grow} />
          </button>
        )}
      </div>
      {!isShown && instead}
    </>
  );
});
