/** The camera at the back of the device. */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { onAbort } from '@/platform/abort';
import { lifeCycle } from '@/platform/lifeCycle';

/** Opens the camera until the signal aborts. Fails where there is none or another app holds it. */
async function openCamera(signal: AbortSignal): Promise<MediaStream> {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
  });
  onAbort(signal, () => {
    for (const track of stream.getTracks()) track.stop();
  });
  signal.throwIfAborted();
  return stream;
}

export async function hasCamera(): Promise<boolean> {
  const devices = await navigator.mediaDevices?.enumerateDevices();
  return devices?.some((device) => device.kind === 'videoinput') ?? false;
}

interface Camera {
  /** Shows what the camera sees. */
  video: RefObject<HTMLVideoElement | null>;
  /** Nothing while the camera opens. */
  stream?: MediaStream;
  hasFailed: boolean;
}

type Work = (video: HTMLVideoElement, signal: AbortSignal) => Promise<void>;

/**
 * The camera for a view: open while the view stands, the app is in front, and the student allows it.
 * `work` runs with it.
 */
export function useCamera(isAllowed = true, work?: Work): Camera {
  const video = useRef<HTMLVideoElement>(null);
  const [inFront, setInFront] = useState(lifeCycle.inFront);
  const [state, setState] = useState<Omit<Camera, 'video'>>({ hasFailed: false });

  useEffect(() => {
    const ending = new AbortController();
    lifeCycle.listen(setInFront, ending.signal);
    return () => ending.abort();
  }, []);

  const start = useEffectEvent(async (signal: AbortSignal) => {
    const stream = await openCamera(signal);
    if (!video.current) return;
    video.current.srcObject = stream;
    await video.current.play();
    setState({ stream, hasFailed: false });
    if (video.current) await work?.(video.current, signal);
  });

  useEffect(() => {
    if (!inFront || !isAllowed) return;
    const ending = new AbortController();
    start(ending.signal).catch(() => {
      if (!ending.signal.aborted) setState({ hasFailed: true });
    });
    return () => {
      ending.abort();
      setState({ hasFailed: false });
    };
  }, [inFront, isAllowed]);

  return { video, ...state };
}
