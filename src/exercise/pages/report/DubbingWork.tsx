/*
 * Shows the cover of a dubbed film in the report and plays the film in a loop when tapped.
 */
import type { Part } from '@/answering/results/parts';
import { showVideo } from '@/answering/widgets/showVideo';
import { type QuestionModule, questionModules } from '@/base/modules';
import { toast } from '@/ui/toast';
import { VideoCover } from '@/ui/VideoCover';
import { typeOf } from '../../types';
import css from './DubbingWork.module.css';

interface Props {
  part: Part;
  module: QuestionModule;
}

/** The film that the student gave a voice. Of a homework without one, nothing is said. */
export function DubbingWork({ part: { biz, compose }, module }: Props) {
  const film = compose?.composeVideo;
  // Other question types show nothing. A missing film hides the section only for mentor modules.
  // Elsewhere the cover stays, and tapping it brings up the message that the film couldn't be
  // made.
  if (typeOf(biz).type !== 'dubbing' || (questionModules[module].isMentor && !film)) return null;
  const play = () => {
    if (film) showVideo({ source: film, loops: true });
    else toast('视频合成失败，后续版本优化');
  };
  return (
    <section className={css.work}>
      <h3>配音作品</h3>
      <button type="button" aria-label="播放配音作品" onClick={play}>
        <VideoCover image={compose?.imgUrl ?? ''} duration={compose?.duration ?? ''} plays />
      </button>
    </section>
  );
}
