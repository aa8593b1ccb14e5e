import type { QuestionModule } from '@/base/modules';
import { nav, type Route } from '@/platform/nav';

export interface HomeworkArguments {
  id: number;
  type: QuestionModule;
}

const page = '/exercise/readyAnswer';

/** Shows what awaits the student in a homework: over the top page, or in the place of one. */
export function openHomework(homework: HomeworkArguments, place?: Route): void {
  if (place) nav.replace(place, page, homework);
  else nav.push(page, homework);
}
