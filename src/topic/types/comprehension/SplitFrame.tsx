import useEmblaCarousel from 'embla-carousel-react';
import {
  type PointerEvent,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { SideBySide } from '@/answering/widgets/SideBySide';
import { Picture } from '@/ui/Picture';
import css from './SplitFrame.module.css';

interface Props {
  /** What stands above the panel. */
  passage: ReactNode;
  /** The place of the question on the panel. */
  current: number;
  /** Gets the place that the student goes to: beside the first and the last one too. */
  onMove: (place: number) => void;
  /**
   * With it, the questions can be swiped too. It gets `true` when the last one is pulled further, and
   * `false` for the first one.
   */
  onPull?: (isNext: boolean) => void;
  /** The questions. */
  children: ReactNode[];
}

/** A text with its questions below, one at a time, on a panel that the student pulls up and down. */
export function SplitFrame({ passage, current, onMove, onPull, children }: Props) {
  const panel = useRef<HTMLElement>(null);
  const grip = useRef(0);
  /** In percent of the frame. */
  const [height, setHeight] = useState<number>();

  const take = (event: PointerEvent) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    grip.current = event.clientY - (panel.current?.getBoundingClientRect().top ?? 0);
  };
  const pull = ({ currentTarget, pointerId, clientY }: PointerEvent) => {
    const frame = panel.current?.parentElement?.getBoundingClientRect();
    if (!frame || !currentTarget.hasPointerCapture(pointerId)) return;
    setHeight((100 * (frame.bottom - clientY + grip.current)) / frame.height);
  };

  return (
    <div className={css.frame}>
      <div className="scroller">{passage}</div>
      <section
        ref={panel}
        className={`${css.panel} ${height === undefined ? css.fitting : ''}`}
        style={height === undefined ? undefined : { flexBasis: `${height}%` }}
        data-swipes
      >
        <div className={css.bar}>
          <button type="button" onClick={() => onMove(current - 1)}>
            上一题
          </button>
          <div className={css.handle} onPointerDown={take} onPointerMove={pull}>
            <Picture name="topic/drag_icon" />
          </div>
          <button type="button" onClick={() => onMove(current + 1)}>
            下一题
          </button>
        </div>
        <Questions current={current} onMove={onMove} onPull={onPull}>
          {children}
        </Questions>
      </section>
    </div>
  );
}

/** How far the first or the last question is pulled before it leads away. */
const farEnough = 20;

function Questions({ current, onMove, onPull, children }: Omit<Props, 'passage'>) {
  const canSwipe = onPull !== undefined;
  const [startIndex] = useState(current);
  const [viewport, pager] = useEmblaCarousel({ startIndex, watchDrag: canSwipe });
  const swiped = useEffectEvent((place: number) => onMove(place));
  const pulled = useEffectEvent((isNext: boolean) => onPull?.(isNext));

  useEffect(() => pager?.scrollTo(current), [pager, current]);

  useEffect(() => {
    if (!pager || !canSwipe) return;
    let hasLed = false;
    const begin = () => {
      hasLed = false;
    };
    const select = () => swiped(pager.selectedScrollSnap());
    const scroll = () => {
      const { location, limit } = pager.internalEngine();
      const beyond = location.get() - limit.constrain(location.get());
      if (hasLed || Math.abs(beyond) <= farEnough) return;
      hasLed = true;
      pulled(beyond < 0);
    };
    pager.on('pointerDown', begin).on('select', select).on('scroll', scroll);
    return () => {
      pager.off('pointerDown', begin).off('select', select).off('scroll', scroll);
    };
  }, [pager, canSwipe]);

  return (
    <SideBySide viewport={viewport} current={current} className={css.question}>
      {children}
    </SideBySide>
  );
}
