import { loginDataManager } from '@/base/stores';
import { nav } from '@/platform/nav';
import FastLoginPage from './fast/FastLoginPage';

/** The first sign-in page: the one that the student used last. */
export default function LoginHome() {
  const real = nav.viewOf('/login/real');
  const View = loginDataManager.loginType === 'fastLogin' || !real ? FastLoginPage : real;
  return <View />;
}
