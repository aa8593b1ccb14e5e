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

interface Props<S extends Session> extends Analysed<S> {
  title: string;
  /** The analysis of one question. */
  children: (item: S['itemList'][number]) => ReactNode;
}

/**
 * The page of an analysis: the questions side by side, to swipe or step through. What sounds stops
 * when its question goes.
 */
export function AnalysisPager<S extends Session>(props: Props<S>) {
  const { title, delver, index: startIndex, children } = props;
  const total = delver.itemList.length;
  const [viewport, pager] = useEmblaCarousel({ startIndex, duration: 20 });
  const [index, setIndex] = useState(startIndex);

  useEffect(() => {
    if (!pager) return;
    const change = () => {
      promptPlayer.stop();
      setIndex(pager.selectedScrollSnap());
    };
    pager.on('select', change);
    return () => {
      pager.off('select', change);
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
            <FeedbackButton onTap={() => void showDiagnostics(delver.aboutQuestion(index))} />
          }
        />
      }
      foot={
        total > 1 && (
          <AnswerAnalyzeSwitchBottom
            current={index + 1}
            total={total}
            onChange={(isNext) => (isNext ? pager?.scrollNext() : pager?.scrollPrev())}
          />
        )
      }
    >
      <div ref={viewport} className={css.viewport}>
        <div className={css.questions}>
          <MediaSource value={delver.mediaOf}>
            {delver.itemList.map((item, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a question is known by its place
              <section key={at} className={css.question} inert={at !== index}>
                {Math.abs(at - index) <= 1 && children(item)}
              </section>
            ))}
          </MediaSource>
        </div>
      </div>
    </Page>
  );
}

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
