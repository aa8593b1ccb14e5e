/** Pictures above it may still load, and would push it away. */
const settling = 3000;

/**
 * A ref for what the page is about right now: it comes into view and stays there. What is longer than
 * half the page is read from its beginning.
 */
export function inView(element: HTMLElement | null) {
  if (!element?.parentElement) return;
  const show = (behavior: ScrollBehavior) => {
    const isLong = element.offsetHeight > window.innerHeight / 2;
    element.scrollIntoView({ behavior, block: isLong ? 'start' : 'center' });
  };
  show('smooth');
  let { offsetTop } = element;
  const observer = new ResizeObserver(() => {
    if (element.offsetTop !== offsetTop) show('instant');
    ({ offsetTop } = element);
  });
  for (const sibling of element.parentElement.children) observer.observe(sibling);
  const timer = setTimeout(() => observer.disconnect(), settling);
  return () => {
    clearTimeout(timer);
    observer.disconnect();
  };
}
