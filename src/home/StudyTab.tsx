/*
 * Lays out the study tab from what StudyTabController holds. The controller starts the first load
 * in its constructor, so nothing here has to ask for data. Each section gets its own load and
 * draws its own waiting and failed states, which lets one fail without hiding the others. Pulling
 * down goes through the controller's refresh, which renews the banner, the user data and the
 * configured sections.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { userDataManager } from '@/base/stores';
import { useController } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { HomeFunnyDubbing } from './dubbing/HomeFunnyDubbing';
import { HomeBannerWidget } from './HomeBannerWidget';
import { HomeQualityTextBook } from './HomeQualityTextBook';
import { HomeMentor } from './mentor/HomeMentor';
import { HomePhonetics } from './phonetics/HomePhonetics';
import { HomeRecommended } from './recommended/HomeRecommended';
import css from './StudyTab.module.css';
import { StudyTabController } from './StudyTabController';
import { HomeSyncAI } from './syncAI/HomeSyncAI';

/** The tab "学习". */
export default observer(function StudyTab() {
  const home = useController(StudyTabController);
  // Read from the configuration once, when the controller is built, so the set of sections stays
  // the same for that controller's life. The controller tests the same keys before it refreshes,
  // so a new key needs a line in both places. The length picks the bottom space: two keys give 240
  // pixels, three give none.
  const { mainModule } = home;
  // Starts as false although the first load is already running: that one shows in the sections'
  // placeholders, not in the pull indicator.
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    setRefreshing(true);
    // Settles when the slowest of the parallel requests is done, so the indicator covers them all.
    await home.refresh();
    setRefreshing(false);
  };

  return (
    <div className={css.page}>
      <Header />
      <PullToRefresh className={css.body} refreshing={refreshing} onRefresh={() => void refresh()}>
        <div className={css.news}>
          <HomeBannerWidget load={home.banner} />
          {mainModule.includes('mentor') && <HomeMentor load={home.mentor} />}
        </div>
        {mainModule.includes('sync_ai') && (
          <HomeSyncAI syncAI={home.syncAI} onSwitchBook={() => void home.changeTeachMaterial()} />
        )}
        {mainModule.includes('hot_recommend') && <HomeRecommended load={home.recommended} />}
        {mainModule.includes('phonetic') && <HomePhonetics load={home.phonetics} />}
        {mainModule.includes('dub') && <HomeFunnyDubbing dubbing={home.funnyDubbing} />}
        {mainModule.includes('teach_aterials') && (
          <HomeQualityTextBook load={home.qualityTextBook} />
        )}
        <div style={{ height: spaceBelow[mainModule.length] }} />
      </PullToRefresh>
    </div>
  );
});

/** A page of few sections still scrolls. */
const spaceBelow: Record<number, number> = { 1: 480, 2: 240 };

/**
 * Observes the user data by itself; the controller's update fetches that data again, and the name
 * and region follow.
 */
const Header = observer(() => {
  const { realName, provinceName, cityName } = userDataManager.value ?? {};
  return (
    <header className={css.header}>
      <p className={css.name}>{realName}</p>
      <p className={css.region}>{provinceName ? `${provinceName}-${cityName}` : '暂未设置'}</p>
      <Picture name="learn/home_logo_jixiang" className={css.mascot} />
    </header>
  );
});
