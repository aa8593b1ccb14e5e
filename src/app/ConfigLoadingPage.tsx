import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { LoadingMark } from '@/ui/defaultPages';
import { Picture } from '@/ui/Picture';
import { ConfigLoadingController } from './ConfigLoadingController';
import css from './ConfigLoadingPage.module.css';

/** Stands between the sign-in and the tabs while the student's configuration is fetched. */
export default observer(function ConfigLoadingPage() {
  const { load } = useController(ConfigLoadingController);
  if (load.state.kind !== 'failed') return <LoadingMark text="内容获取中…" />;
  return (
    <div className={css.failed}>
      <Picture name="app/loading_error" />
      <p>内容获取失败，请重试</p>
      <Button onClick={() => void load.start()}>点击重试</Button>
    </div>
  );
});
