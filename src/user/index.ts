/**
 * The user centre: the mine tab and everything that opens from it. What belongs to one matter stands
 * in a folder: the profile, the class, help, eye protection.
 */
import { lazyView, type NamedPage } from '@/platform/nav';

export const userPages: NamedPage[] = [
  { name: '/user/main', view: lazyView(() => import('./MineHomePage')) },
  { name: '/user/question', view: lazyView(() => import('./help/QuestionListPage')) },
  { name: '/user/questionDetails', view: lazyView(() => import('./help/QuestionDetailsPage')) },
  { name: '/user/onlineReply', view: lazyView(() => import('./help/OnlineReplyPage')) },
  { name: '/user/onlineReplyDetail', view: lazyView(() => import('./help/OnlineReplyDetailPage')) },
  { name: '/user/info', view: lazyView(() => import('./info/UserInfoPage')) },
  { name: '/user/settings', view: lazyView(() => import('./SettingsPage')) },
  { name: '/user/deleteAccount', view: lazyView(() => import('./DeleteAccountPage')) },
  { name: '/user/changePsd', view: lazyView(() => import('./ChangePsdPage')) },
  { name: '/user/changeName', view: lazyView(() => import('./info/ChangeNamePage')) },
  { name: '/user/joinClass', view: lazyView(() => import('./class/JoinClassPage')) },
  { name: '/user/currentClass', view: lazyView(() => import('./class/CurrentClassPage')) },
];
