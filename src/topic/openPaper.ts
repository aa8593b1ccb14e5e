import { nav, type Route } from '@/platform/nav';
import type { TopicArguments } from './model/TopicPara';

const page = '/topic/readyAnswer';

/** Shows what awaits the student in a paper, a drill or a homework: over the top page, or in the place of one. */
export function openPaper(paper: TopicArguments, place?: Route): void {
  if (place) nav.replace(place, page, paper);
  else nav.push(page, paper);
}
