import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { LoadingMark } from '@/ui/defaultPages';
import { ConfigLoadingController } from './ConfigLoadingController';
import { NoContent } from './NoContent';

/** Stands between the sign-in and the tabs while the student's configuration is fetched. */
export default observer(function ConfigLoadingPage() {
  const { load } = useController(ConfigLoadingController);
  const { state } = load;
  if (state.kind !== 'failed') return <LoadingMark text="内容获取中…" />;
  return (
    <NoContent
      text="内容获取失败，请重试"
      reason={state.msg || '加载失败'}
      onRetry={() => void load.start()}
    />
  );
});
