import { sleep } from '@/platform/abort';

/** In ms: that soon after one thing, a page that loads asks for the next. */
const breath = 500;

let loadedAt = performance.now();
new PerformanceObserver((loads) => {
  const isPage = loads.getEntries().some(({ name }) => !name.includes('/speech-model-'));
  if (isPage) loadedAt = performance.now();
}).observe({ type: 'resource' });

/** Ends once no page loads anything. What is fetched ahead waits for it before each piece. */
export async function pagesLoaded(): Promise<void> {
  while (performance.now() - loadedAt < breath) await sleep(100);
}
