/*
 * Draws a button that toggles the light of a camera stream's first video track, and draws nothing
 * when there is no such track or it reports no torch.
 */
import { useState } from 'react';
import { Picture } from './Picture';
import css from './Torch.module.css';

/** Switches the camera's light. Few cameras have one; there is no button for the others. */
export function Torch({ camera, className = '' }: { camera: MediaStream; className?: string }) {
  const [on, setOn] = useState(false);
  const [track] = camera.getVideoTracks();
  const able = track?.getCapabilities() as { torch?: boolean } | undefined;
  if (!track || !able?.torch) return null;
  const turn = async () => {
    await track.applyConstraints({ advanced: [{ torch: !on } as MediaTrackConstraintSet] });
    // Flips only once the track has taken the constraint, so a rejected call leaves the button as
    // it was.
    setOn(!on);
  };
  return (
    <button
      type="button"
      className={`${css.torch} ${className}`}
      aria-label="手电筒"
      aria-pressed={on}
      onClick={() => void turn()}
    >
      <Picture name="base/torch_off" />
    </button>
  );
}
