/*
 * Shows the picture handed over as route arguments and counts down; the end of the count, the
 * button and a picture that fails to load all leave through `toMain`.
 */
import { useEffect, useState } from 'react';
import { useRoute } from '@/platform/nav';
import { toMain } from './toMain';
import type { SplashConfig } from './WelcomeController';
import css from './welcome.module.css';

/** The picture that the server wants to show for some seconds; a button skips it. */
export default function SplashPage() {
  const route = useRoute();
  const { url, time } = route.args as SplashConfig;
  const [left, setLeft] = useState(time);

  useEffect(() => {
    // With `time` 3 the label shows 3, 2, 1, 0, and the page leaves a second after the 0.
    const timer = setTimeout(() => (left > 0 ? setLeft(left - 1) : toMain(route)), 1000);
    return () => clearTimeout(timer);
  }, [left, route]);

  return (
    <div className={css.splash}>
      <img src={url} alt="" onError={() => toMain(route)} />
      <button type="button" onClick={() => toMain(route)}>
        跳过{left}s
      </button>
    </div>
  );
}
