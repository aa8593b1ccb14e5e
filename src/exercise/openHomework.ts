import type { QuestionModule } from '@/base/modules';
import { nav, type Route } from '@/platform/nav';

export interface HomeworkArguments {
  id: number;
  type: QuestionModule;
}

const page = '/exercise/readyAnswer';

/** Opens the page before a homework: over the others, or in the place of one. */
export function openHomework(homework: HomeworkArguments, place?: Route): void {
  if (place) nav.replace(place, page, homework);
  else nav.push(page, homework);
}
