import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { sleep } from '@/platform/abort';
import { files } from '@/platform/files';
import { enterFullScreen, exitFullScreen } from '@/platform/fullScreen';
import { playToEnd } from '@/platform/player';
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
}

/** The student sees what is coming before the video starts. */
const startDelay = 1000;

/**
 * The video of a question. It plays from its beginning while the runner is in the step of the video,
 * and without sound while the student speaks, if the step wants it; otherwise it stands. A pause of
 * the runner stops it: the student has no controls.
 */
export const VideoPlayer = observer(({ source, runner, fullScreen }: Props) => {
  const box = useRef<HTMLDivElement>(null);
  const video = useRef<HTMLVideoElement>(null);
  const media = useMedia(source);
  const { current: step, recording } = runner;
  const isSilent = step?.do === 'record' && step.withVideo && recording.phase === 'recording';
  const plays = isSilent || (step?.do === 'video' && runner.playing);

  useEffect(() => {
    const element = video.current;
    if (!plays || !media || !element) return;
    const run = new AbortController();
    element.muted = isSilent === true;
    void playFromStart(element, media, isSilent ? 0 : startDelay, run.signal)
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
  return (
    <div ref={box} className={css.box}>
      {/* biome-ignore lint/a11y/useMediaCaption: an exam's video comes without its text */}
      <video ref={video} playsInline />
      {fullScreen && (
        <button type="button" aria-label="全屏" onClick={toggleFullScreen}>
          <Picture name="topic/grow" className={css.grow} />
        </button>
      )}
    </div>
  );
});

async function playFromStart(
  video: HTMLVideoElement,
  media: string,
  delay: number,
  signal: AbortSignal,
) {
  video.src = (files.isFile(media) ? await files.url(media, signal) : media) ?? '';
  await sleep(delay, signal);
  await playToEnd(video, signal);
}
