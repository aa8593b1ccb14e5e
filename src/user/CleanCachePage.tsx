/*
 * Shows how much space two kinds of local data take and lets the student clear each. A card knows
 * its kind only by `type`, which it passes along with events on the bus; whoever answers them does
 * the measuring and the deleting. After cleaning, a card measures again instead of assuming that
 * nothing is left.
 */
import { useCallback, useEffect, useState } from 'react';
import type { CacheType } from '@/base/answerFiles';
import { eventBus } from '@/base/EventBus';
import { removePreference } from '@/platform/files';
import { busy } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import css from './CleanCachePage.module.css';
import { UserPage } from './UserPage';

export default function CleanCachePage() {
  return (
    <UserPage title="清理缓存">
      <CleanCacheCard
        type="commonCache"
        title="缓存"
        subTitle="缓存是使用过程中产生的临时数据，清理缓存不会影响你的正常使用。"
      />
      <CleanCacheCard
        type="answerCache"
        title="答题记录"
        subTitle="答题记录是之前答题过程中保存在本地的记录，清理后，之前未提交成功的答题数据会消失，但不影响已提交成功的数据。"
      />
    </UserPage>
  );
}

interface Props {
  type: CacheType;
  title: string;
  subTitle: string;
}

function CleanCacheCard({ type, title, subTitle }: Props) {
  // The button is hidden at zero, so it doesn't appear before the first measurement is in.
  const [cacheSize, setCacheSize] = useState('0.00');

  const measure = useCallback(async () => {
    const bytes = (await eventBus.ask('event_app_get_cache_size', type)) ?? 0;
    // 1572864 bytes become 1.50. Less than about 5 KB is rounded to 0.00, which hides the button
    // as if the cache were empty.
    setCacheSize((bytes / 1024 / 1024).toFixed(2));
  }, [type]);
  useEffect(() => void measure(), [measure]);

  const clean = async () => {
    // Only the answer records ask first, since answers that haven't been submitted successfully
    // are lost with them.
    if (type === 'answerCache' && !(await askBeforeCleaning())) return;
    await busy(async () => {
      await eventBus.ask('event_app_clean_cache_size', type);
      // Measured while the busy display is still up, so the new size is there when it ends.
      await measure();
    });
    // The notices that a homework can be answered only once are shown again.
    if (type === 'answerCache') void removePreference('homeId_uid_alert');
  };

  return (
    <section className={css.card}>
      <h2 className={css.title}>
        {title}
        <span>{cacheSize}M</span>
      </h2>
      <p className={css.subTitle}>{subTitle}</p>
      {Number(cacheSize) > 0 && (
        <button type="button" className={css.clean} onClick={() => void clean()}>
          清理
        </button>
      )}
    </section>
  );
}

async function askBeforeCleaning(): Promise<boolean> {
  const choice = await showCommonDialog({
    content: '确认要清理答题记录的缓存吗？',
    confirmContent: '确认',
  });
  // Anything but an explicit confirmation counts as a no.
  return choice === 'confirm';
}
