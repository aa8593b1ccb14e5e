/*
 * Picks the page by whether the loaded data has `talks`, which are absent as long as there is no
 * coach. Confirming a coach starts the load again, and the talks it then brings switch the page.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { LoadView } from '@/ui/LoadView';
import { ChooseVoicePage } from './ChooseVoicePage';
import { SpokenHomeController } from './SpokenHomeController';
import { SpokenHomePage } from './SpokenHomePage';

/** The tab "口语家教". Who has no coach yet chooses one first. */
export default observer(function SpokenHome() {
  const { load } = useController(SpokenHomeController);
  return (
    <LoadView load={load}>
      {({ stats, talks }) =>
        talks ? (
          <SpokenHomePage stats={stats} {...talks} />
        ) : (
          <ChooseVoicePage coachId={0} onConfirm={() => load.start()} />
        )
      }
    </LoadView>
  );
});
