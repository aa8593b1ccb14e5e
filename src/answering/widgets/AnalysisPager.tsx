import useEmblaCarousel from 'embla-carousel-react';
import { type ReactNode, useEffect, useState } from 'react';
import { lifeCycle } from '@/platform/lifeCycle';
import { promptPlayer } from '@/platform/player';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';
import { showDiagnostics } from '../diagnostics';
import { FrameButton } from '../frame/FrameButton';
import css from './AnalysisPager.module.css';

interface Props {
  title: string;
  /** How many questions there are, and the place of the one that shows first, from 0. */
  total: number;
  index: number;
  /** What a student's complaint says about the question at a place. */
  aboutOf: (index: number) => Record<string, string | number>;
  /** The analysis of the question at a place. */
  children: (index: number) => ReactNode;
}

/**
 * The page of an analysis: the questions side by side, to swipe or step through. What sounds stops
 * when its question goes.
 */
export function AnalysisPager({ title, total, index: startIndex, aboutOf, children }: Props) {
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
            <FrameButton
              text="反馈"
              icon="base/feedback_icon"
              onTap={() => void showDiagnostics(aboutOf(index))}
            />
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
          {Array.from({ length: total }, (_, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a question is known by its place
            <section key={at} className={css.question} inert={at !== index}>
              {Math.abs(at - index) <= 1 && children(at)}
            </section>
          ))}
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
