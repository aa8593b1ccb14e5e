import { sleep } from '@/platform/abort';

/** In ms: that soon after one thing, a page that loads asks for the next. */
const breath = 500;

let watch: PerformanceObserver | undefined;
let loadedAt = 0;

/** Ends once no page loads anything. */
export async function pagesLoaded(): Promise<void> {
  if (!watch) {
    watch = new PerformanceObserver(() => {
      loadedAt = performance.now();
    });
    watch.observe({ type: 'resource' });
  }
  while (performance.now() - loadedAt < breath) await sleep(100);
}
