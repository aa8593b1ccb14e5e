/**
 * Which pages there are. Some belong to every student; the others join once the student's
 * configuration names their tab.
 */
import { exercisePages } from '@/exercise';
import { homePages } from '@/home';
import { loginPages } from '@/login';
import { mentorPages } from '@/mentor';
import { oralPages } from '@/oral';
import { paperPages } from '@/paper';
import { lazyView, type NamedPage, nav } from '@/platform/nav';
import { specialPages } from '@/special';
import { spokenPages } from '@/spoken';
import { topicPages } from '@/topic';
import { userPages } from '@/user';
import { ClosedPage } from './ClosedPage';
import { UnknownPage } from './UnknownPage';
import { WelcomePage } from './welcome/WelcomePage';

const appPages: NamedPage[] = [
  { name: '/app/wel', view: WelcomePage },
  { name: '/app/splash', view: lazyView(() => import('./welcome/SplashPage')) },
  {
    name: '/app/loading',
    view: lazyView(() => import('./ConfigLoadingPage')),
    isPassage: true,
  },
  { name: '/app/main', view: lazyView(() => import('./main/MainHomePage')) },
  { name: '/app/closed', view: ClosedPage },
  { name: '/unknown', view: UnknownPage },
];

/** The pages that a key of the configuration's tab list brings. */
const tabPages: Record<string, NamedPage[]> = {
  study: [...homePages, ...oralPages, ...exercisePages],
  practice: [...oralPages, ...exercisePages],
  force: [...homePages, ...oralPages, ...exercisePages],
  mentor: [...mentorPages, ...exercisePages],
  paper: paperPages,
  user_center: userPages,
};

export function registerBasePages(): void {
  nav.register([...appPages, ...loginPages]);
}

export function registerTabPages(tabModule: string[]): void {
  for (const key of tabModule) nav.register(tabPages[key] ?? []);
  // Conversations and drills are opened from several tabs.
  nav.register([...spokenPages, ...specialPages, ...topicPages]);
}
