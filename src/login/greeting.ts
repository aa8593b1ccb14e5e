import { edition } from '@/base/edition';

/** What the mascot says to whoever signs in. */
export const greeting = { title: 'Hello!', children: `欢迎登录${edition.appName}学生APP～` };
