/*
 * Shows a picture as a button and, after a tap, opens a second route with the same source for
 * zooming. The tap only stores the current step; an effect opens the route from that and closes it
 * again in its cleanup. A tap on the full screen closes its route, whose result then clears the
 * stored step.
 */
import { useEffect, useState } from 'react';
import { TransformComponent, TransformWrapper } from 'react-zoom-pan-pinch';
import { nav, useRoute } from '@/platform/nav';
import { ImageNormal } from '@/ui/ImageNormal';
import { useMedia } from './mediaSource';
import { QuestionPicture } from './QuestionPicture';
import css from './ZoomPicture.module.css';

interface Props {
  name: string;
  /** The step that the question is in. The full screen doesn't outlast it. */
  step?: number;
}

/** A picture of the question that a tap shows on the whole screen, where it can be enlarged. */
export function ZoomPicture({ name, step = 0 }: Props) {
  const source = useMedia(name);
  const [openedIn, setOpenedIn] = useState<number>();
  // Comparing steps spares a reset: a picture opened in step 2 counts as closed as soon as the
  // step is 3.
  const isOpen = openedIn === step;

  useEffect(() => {
    if (!isOpen || !source) return;
    const route = nav.open(<FullScreen source={source} />, { layer: 'dialog', barrier: '#000' });
    // Without this, another tap in the same step would store the value that is already there, and
    // nothing would open.
    void route.result.then(() => setOpenedIn(undefined));
    return () => route.close();
  }, [isOpen, source]);

  // With no source there is nothing to enlarge, so the picture stands without a button.
  if (!source) return <QuestionPicture name={name} />;
  return (
    <button
      type="button"
      className={css.picture}
      aria-label="全屏"
      onClick={() => setOpenedIn(step)}
    >
      <QuestionPicture name={name} />
    </button>
  );
}

function FullScreen({ source }: { source: string }) {
  const route = useRoute();
  return (
    <button type="button" className={css.screen} aria-label="关闭" onClick={() => route.close()}>
      <TransformWrapper doubleClick={{ disabled: true }}>
        <TransformComponent wrapperClass={css.screen} contentClass={css.screen}>
          <ImageNormal name={source} isFile fit="contain" width="100%" height="100%" />
        </TransformComponent>
      </TransformWrapper>
    </button>
  );
}
