/*
 * Lays out a scrollable tab whose sections depend on the configured module names. The controller
 * owns the loads and passes one to each section, which draws its own waiting and failed states.
 * The banner is there whatever the modules are; the other sections appear when their key is in
 * mainModule. Pulling down runs the controller's update, and the local flag drives the indicator
 * meanwhile.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { userDataManager } from '@/base/stores';
import { useController } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { HomeFunnyDubbing } from './dubbing/HomeFunnyDubbing';
import { HomeBannerWidget } from './HomeBannerWidget';
import css from './HomeHome.module.css';
import { HomeHomeVm } from './HomeHomeVm';
import { HomeQualityTextBook } from './HomeQualityTextBook';
import { HomeMentor } from './mentor/HomeMentor';
import { HomePhoneticPractic } from './phonetics/HomePhoneticPractic';
import { HomeSyncAI } from './syncAI/HomeSyncAI';
import { HomeSynchronization } from './synchronization/HomeSynchronization';

/** The tab "学习". */
export default observer(function HomeHome() {
  const home = useController(HomeHomeVm);
  // The keys decide which sections show, while their order on the page is fixed by the markup
  // below. The length also picks the space at the bottom: one key gives 480 pixels, two give 240,
  // and three find no entry, so the height is undefined and the box adds nothing.
  const { mainModule } = home;
  const [refreshing, setRefreshing] = useState(false);

  // The flag goes up before the wait and down after it, so the indicator lasts as long as the
  // update's promise.
  const refresh = async () => {
    setRefreshing(true);
    await home.updateDataHomeHome();
    setRefreshing(false);
  };

  return (
    <div className={css.page}>
      <HomeBaseUI />
      <PullToRefresh className={css.body} refreshing={refreshing} onRefresh={() => void refresh()}>
        <HomeBannerWidget load={home.banner} />
        {mainModule.includes('mentor') && <HomeMentor load={home.mentor} />}
        {mainModule.includes('sync_ai') && (
          <HomeSyncAI syncAI={home.syncAI} onSwitchBook={() => void home.changeTeachMaterial()} />
        )}
        {mainModule.includes('hot_recommend') && (
          <HomeSynchronization load={home.synchronization} />
        )}
        {mainModule.includes('phonetic') && <HomePhoneticPractic load={home.phoneticPractic} />}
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
 * An observer of its own, so that a change of the user data redraws the header without the
 * sections.
 */
const HomeBaseUI = observer(() => {
  // Without user data the empty object leaves the name blank, and the region shows its "not set"
  // text.
  const { realName, provinceName, cityName } = userDataManager.value ?? {};
  return (
    <header className={css.header}>
      <p className={css.name}>{realName}</p>
      <p className={css.region}>{provinceName ? `${provinceName}-${cityName}` : '暂未设置'}</p>
      <Picture name="learn/home_logo_jixiang" className={css.mascot} />
    </header>
  );
});
