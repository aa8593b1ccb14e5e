import { useEffect, useRef, useState } from 'react';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav, useRoute } from '@/platform/nav';
import { hasCamera, openCamera, torchOf } from '../camera';
import { AppBarAction, DefaultAppBar } from '../DefaultAppBar';
import { Picture } from '../Picture';
import { askPermission } from '../permissions';
import { pickPicture } from '../pickPicture';
import { toast } from '../toast';
import css from './ScanPage.module.css';

const boxSize = 250;

/** Reads a code with the camera or from a picture; nothing when the student goes back. */
export async function scanCode(): Promise<string | undefined> {
  // Without a camera there is nothing to permit, and the album still helps.
  if ((await hasCamera()) && !(await askPermission('camera'))) return undefined;
  return nav.open<string>(<ScanPage />).result;
}

type View =
  { kind: 'opening' | 'failed' } | { kind: 'scanning'; torch: ReturnType<typeof torchOf> };

function ScanPage() {
  const route = useRoute<string>();
  const video = useRef<HTMLVideoElement>(null);
  const [view, setView] = useState<View>({ kind: 'opening' });
  const [inFront, setInFront] = useState(lifeCycle.inFront);
  useEffect(() => lifeCycle.listen(setInFront, route.signal), [route]);

  useEffect(() => {
    if (!inFront) return;
    const ending = new AbortController();
    const { signal } = ending;
    const scan = async () => {
      const camera = await openCamera(signal);
      if (!video.current) return;
      video.current.srcObject = camera;
      setView({ kind: 'scanning', torch: torchOf(camera) });
      const { scanVideo } = await import('./readCode');
      route.close(await scanVideo(video.current, boxSize, signal));
    };
    scan().catch(() => {
      if (!signal.aborted) setView({ kind: 'failed' });
    });
    return () => ending.abort();
  }, [inFront, route]);

  const readFromAlbum = async () => {
    const picture = (await askPermission('photos')) && (await pickPicture());
    if (!picture) return;
    const text = await import('./readCode')
      .then(({ readPicture }) => readPicture(picture))
      .catch(() => undefined);
    if (text) route.close(text);
    else toast('未识别到二维码，请换一张图片');
  };

  return (
    <div className={css.page}>
      <video ref={video} className={css.video} autoPlay playsInline muted />
      {view.kind === 'scanning' && (
        <div className={css.frame}>
          <Picture name="common/scan_line" className={css.line} />
        </div>
      )}
      <DefaultAppBar
        title="扫一扫"
        color="#fff"
        actions={<AppBarAction text="相册" onTap={() => void readFromAlbum()} />}
      />
      {view.kind === 'scanning' && view.torch && <Torch turn={view.torch} />}
      <p className={css.hint}>
        {view.kind === 'failed' ? '暂时无法用相机扫码，请从相册选择图片' : '请对准需要识别的二维码'}
      </p>
    </div>
  );
}

function Torch({ turn }: { turn: (on: boolean) => Promise<void> }) {
  const [on, setOn] = useState(false);
  return (
    <button
      type="button"
      className={css.torch}
      aria-label="手电筒"
      aria-pressed={on}
      onClick={() => void turn(!on).then(() => setOn(!on))}
    >
      <Picture name="base/torch_off" />
    </button>
  );
}
