/** The camera at the back of the device. */
import { onAbort } from '@/platform/abort';

/** Opens the camera until the signal aborts. Fails where there is none or another app holds it. */
export async function openCamera(signal: AbortSignal): Promise<MediaStream> {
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

/** The switch of the camera's light; few cameras have one. */
export function torchOf(stream: MediaStream): ((on: boolean) => Promise<void>) | undefined {
  const [track] = stream.getVideoTracks();
  const able = track?.getCapabilities() as { torch?: boolean } | undefined;
  if (!track || !able?.torch) return undefined;
  return (on) => track.applyConstraints({ advanced: [{ torch: on } as MediaTrackConstraintSet] });
}
