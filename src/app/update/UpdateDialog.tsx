import { observer } from 'mobx-react-lite';
import { useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { CloseButton } from '@/ui/CloseButton';
import { Picture } from '@/ui/Picture';
import css from './UpdateDialog.module.css';

interface Props {
  /** There is no way past the update. */
  isForce: boolean;
  version: string;
  /** The release notes. */
  contentList: string[];
  /** How far it is, in per cent; it may take a while to get from 0 to 1. */
  download: { readonly progress: number; readonly isDownloading: boolean };
  onConfirm: () => void;
}

export const UpdateDialog = observer(
  ({ isForce, version, contentList, download, onConfirm }: Props) => {
    const route = useRoute();
    const { progress, isDownloading } = download;
    return (
      <section className={css.card} role="dialog" aria-modal aria-label="发现新版本">
        <header className={css.header}>
          <Picture name="common/update_dialog_header" />
          <span className={css.version}>V{version}</span>
          {!isForce && <CloseButton onTap={() => route.close()} />}
        </header>
        <ul className={css.notes}>
          {contentList.map((line, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the notes stay as they are
            <li key={at}>{line}</li>
          ))}
        </ul>
        <Button className={css.confirm} onClick={onConfirm}>
          {progress > 0 ? `下载中 ${progress}%` : '立即升级'}
        </Button>
        <p className={css.state} role="status">
          {isDownloading && '正在下载，请稍等片刻'}
        </p>
      </section>
    );
  },
);
