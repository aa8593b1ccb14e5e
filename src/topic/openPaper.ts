import { nav, type Route } from '@/platform/nav';
import type { TopicArguments } from './model/TopicPara';

const page = '/topic/readyAnswer';

/** Opens the page before a paper, a drill or a homework: over the others, or in the place of one. */
export function openPaper(paper: TopicArguments, place?: Route): void {
  if (place) nav.replace(place, page, paper);
  else nav.push(page, paper);
}
