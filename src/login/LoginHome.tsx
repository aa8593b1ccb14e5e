import { loginDataManager } from '@/base/stores';
import FastLoginPage from './fast/FastLoginPage';
import RealLoginPage from './real/RealLoginPage';

/** The first sign-in page: the one that the student used last. */
export default function LoginHome() {
  return loginDataManager.loginType === 'fastLogin' ? <FastLoginPage /> : <RealLoginPage />;
}
