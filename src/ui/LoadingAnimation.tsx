import css from './LoadingAnimation.module.css';
import { Picture } from './Picture';

/** A horn that sounds, a signal that goes out to one side, or three waiting dots. */
export type LoadingType = 'rightHorn' | 'rightSignal' | 'leftSignal' | 'point';

const pictures: Record<LoadingType, string> = {
  rightHorn: 'right_horn',
  rightSignal: 'right_signal',
  leftSignal: 'left_signal',
  point: 'point',
};

/** The last drawing alone: nothing sounds, and nobody waits. */
export const LoadingStill = ({ type }: { type: LoadingType }) => (
  <Picture name={`base/loading/${pictures[type]}_3`} />
);

interface Props {
  type: LoadingType;
  width?: number;
  height: number;
}

/** Three drawings in turn, for as long as the view is there. */
export function LoadingAnimationWidget({ type, width = 22, height }: Props) {
  return (
    <span className={css.frames} style={{ width, height }}>
      {[1, 2, 3].map((frame) => (
        <Picture key={frame} name={`base/loading/${pictures[type]}_${frame}`} />
      ))}
    </span>
  );
}
