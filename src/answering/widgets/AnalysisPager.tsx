import useEmblaCarousel from 'embla-carousel-react';
import { type ReactNode, useEffect, useState } from 'react';
import { lifeCycle } from '@/platform/lifeCycle';
import { promptPlayer } from '@/platform/player';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';
import { showDiagnostics } from '../diagnostics';
import { FeedbackButton } from '../frame/FrameButton';
import type { Session } from '../Session';
import type { Analysed } from '../SessionFlow';
import css from './AnalysisPager.module.css';
import { MediaSource } from './mediaSource';
import { SideBySide } from './SideBySide';
import { SoughtAnswer } from './soughtAnswer';

/** What the analysis of a question knows of its place among the others. */
export interface AnalysisPlace {
  /** The sub-question that shows first, from 0. */
  anchor: number;
  /** Whether the student is here; the neighbours of the question on the page are drawn as well. */
  isShown: boolean;
  /** Lead to the neighbours, where there are any. */
  next?: () => void;
  previous?: () => void;
}

interface Props<S extends Session> extends Analysed<S> {
  title: string;
  /** Whether a question brings its own way to its neighbours. */
  leadsOn?: (item: S['itemList'][number]) => boolean;
  /** The analysis of one question. */
  children: (item: S['itemList'][number], place: AnalysisPlace) => ReactNode;
}

/**
 * The page of an analysis: the questions side by side, to swipe or step through. What sounds stops
 * when its question goes.
 */
export function AnalysisPager<S extends Session>(props: Props<S>) {
  const { title, session, index: startIndex, anchor, sought, leadsOn, children } = props;
  const total = session.itemList.length;
  const [viewport, pager] = useEmblaCarousel({ startIndex, duration: 20, watchDrag });
  const [index, setIndex] = useState(startIndex);
  /** Follows when the old question is out of sight. */
  const [shown, setShown] = useState(startIndex);
  const item = session.itemList[index];

  useEffect(() => {
    if (!pager) return;
    const change = () => {
      promptPlayer.stop();
      setIndex(pager.selectedScrollSnap());
    };
    const settle = () => setShown(pager.selectedScrollSnap());
    pager.on('select', change).on('settle', settle);
    return () => {
      pager.off('select', change).off('settle', settle);
    };
  }, [pager]);

  useEffect(() => {
    const ending = new AbortController();
    lifeCycle.listen((front) => {
      if (!front) promptPlayer.stop();
    }, ending.signal);
    return () => {
      ending.abort();
      promptPlayer.stop();
    };
  }, []);

  return (
    <Page
      bar={
        <DefaultAppBar
          title={title}
          actions={
            <FeedbackButton onTap={() => void showDiagnostics(session.aboutQuestion(index))} />
          }
        />
      }
      foot={
        total > 1 &&
        !(item && leadsOn?.(item)) && (
          <AnswerAnalyzeSwitchBottom
            current={index + 1}
            total={total}
            onChange={(isNext) => (isNext ? pager?.scrollNext() : pager?.scrollPrev())}
          />
        )
      }
    >
      <MediaSource value={session.mediaOf}>
        <SideBySide viewport={viewport} current={index}>
          {session.itemList.map(
            (item, at) =>
              Math.abs(at - index) <= 1 && (
                // Whoever brings its own way on shows one answer at a time.
                <SoughtAnswer key={item.topicId} value={leadsOn?.(item) ? '' : sought}>
                  {children(item, {
                    anchor: at === startIndex ? anchor : 0,
                    isShown: at === shown,
                    next: at < total - 1 ? () => pager?.scrollNext() : undefined,
                    previous: at > 0 ? () => pager?.scrollPrev() : undefined,
                  })}
                </SoughtAnswer>
              ),
          )}
        </SideBySide>
      </MediaSource>
    </Page>
  );
}

/** What can be swiped itself says so, and keeps its swipes. */
const watchDrag = (_: unknown, { target }: Event) =>
  !(target instanceof Element && target.closest('[data-swipes]'));

interface SwitchProps {
  /** From 1. */
  current: number;
  total: number;
  onChange: (isNext: boolean) => void;
}

const AnswerAnalyzeSwitchBottom = ({ current, total, onChange }: SwitchProps) => (
  <footer className={css.switch}>
    <button type="button" disabled={current === 1} onClick={() => onChange(false)}>
      上一题
    </button>
    <span>
      <b>{current}</b>/{total}
    </span>
    <button type="button" disabled={current === total} onClick={() => onChange(true)}>
      下一题
    </button>
  </footer>
);
