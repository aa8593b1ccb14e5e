/** Special drills: single questions of one kind, from the collections to the list of a collection. */
import { lazyView, type NamedPage } from '@/platform/nav';

export const specialPages: NamedPage[] = [
  { name: '/special/main', view: lazyView(() => import('./SpecialHomePage')) },
  { name: '/special/special_details', view: lazyView(() => import('./SpecialDetailsPage')) },
];
