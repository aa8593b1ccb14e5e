import { edition } from '@/base/edition';

/** What the mascot says to whoever signs in. Where it needs two lines, the app's name begins the second. */
export const greeting = { title: 'Hello!', children: `欢迎登录\u200b${edition.appName}学生APP～` };
