/*
 * Shows the student's tabs as a bar, together with their pages. MainTabs holds the state: a tap
 * calls select, which marks the tab as visited and current, and the observer draws again. Without
 * tabs, the page offers a way back to loading the configuration.
 */
import { observer } from 'mobx-react-lite';
import { nav, useController } from '@/platform/nav';
import { DefaultPage } from '@/ui/defaultPages';
import { Picture } from '@/ui/Picture';
import { NoContent } from '../NoContent';
import css from './MainHomePage.module.css';
import { MainTabs } from './MainTabs';

/** The tabs that the student's configuration lists, in its order. */
export default observer(function MainHomePage() {
  const main = useController(MainTabs);
  // `raised` is -1 when no tab qualifies; of five tabs, only the one at position 2 can be it.
  const { tabs, current, raised } = main;
  if (!tabs.length) {
    return <NoContent text="暂时没有可以学习的内容" onRetry={() => nav.reset('/app/loading')} />;
  }
  return (
    <div className={css.main}>
      <div className={css.pages}>
        {tabs.map(({ key, page }, at) => {
          // Null here instead of a filter beforehand: `at` has to stay the position in `tabs`,
          // which current, raised and visited refer to.
          if (!main.visited.has(at)) return null;
          const View = nav.viewOf(page);
          return (
            <div key={key} className={css.page} hidden={at !== current}>
              {View ? <View /> : <DefaultPage text="内容建设中，敬请期待~" />}
            </div>
          );
        })}
      </div>
      <nav className={css.bar}>
        {tabs.map(({ key, label }, at) => (
          <button
            key={key}
            type="button"
            className={at === raised ? css.raised : css.tab}
            aria-current={at === current ? 'page' : undefined}
            aria-label={label}
            onClick={() => main.select(at)}
          >
            {at === raised ? (
              <Picture name={`tab/home_aiIcon_${at === current ? 'selected' : 'unselect'}`} />
            ) : (
              label
            )}
          </button>
        ))}
      </nav>
    </div>
  );
});
