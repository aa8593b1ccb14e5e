/*
 * Turns what the camera sees, or a picture from the album, into the text of a code and gives it
 * back as the result of the page. The camera waits for `isAllowed`; its video is then watched
 * until a code is aimed at. Both ways end in `route.close` with the text, and the reader is
 * imported only when one of them needs it.
 */
import { useEffect, useState } from 'react';
import { nav, useRoute } from '@/platform/nav';
import { hasCamera, useCamera } from '../camera';
import { AppBarAction, DefaultAppBar } from '../DefaultAppBar';
import { askPermission } from '../permissions';
import { pickPicture } from '../pickPicture';
import { ScanLine } from '../ScanLine';
import { Torch } from '../Torch';
import { toast } from '../toast';
import css from './ScanPage.module.css';

/**
 * Measured in the layout pixels of the video's view. In a view 375 wide and taller than that,
 * `scanVideo` accepts a code whose middle is within 250 / 375 * 360 = 240 of the centre of its 720
 * frame.
 */
const boxSize = 250;

/** Reads a code with the camera or from a picture; nothing when the student goes back. */
export const scanCode = (): Promise<string | undefined> => nav.open<string>(<ScanPage />).result;

function ScanPage() {
  const route = useRoute<string>();
  const [isAllowed, setIsAllowed] = useState(false);
  const { video, stream, hasFailed } = useCamera(isAllowed, async (view, signal) => {
    const { scanVideo } = await import('./readCode');
    route.close(await scanVideo(view, boxSize, signal));
  });

  useEffect(() => {
    const ask = async () => {
      // Without a camera there is nothing to permit, and the album still helps.
      setIsAllowed(
        !(await hasCamera()) || (await askPermission('camera', { signal: route.signal })),
      );
    };
    // When asking fails, `isAllowed` stays false: the camera remains off, but the album can still
    // be used.
    ask().catch(() => {});
  }, [route]);

  const readFromAlbum = async () => {
    const picture = (await askPermission('photos')) && (await pickPicture());
    if (!picture) return;
    // A reader that can't be loaded and a picture that can't be decoded end like a picture without
    // a code, with the same toast.
    const text = await import('./readCode')
      .then(({ readPicture }) => readPicture(picture))
      .catch(() => undefined);
    if (text) route.close(text);
    else toast('未识别到二维码，请换一张图片');
  };

  return (
    <div className={css.page}>
      <video ref={video} className={css.video} playsInline muted />
      {stream && <ScanLine className={css.frame} />}
      <DefaultAppBar
        title="扫一扫"
        color="#fff"
        actions={<AppBarAction text="相册" onTap={() => void readFromAlbum()} />}
      />
      {stream && <Torch camera={stream} className={css.torch} />}
      <p className={css.hint}>
        {hasFailed ? '暂时无法用相机扫码，请从相册选择图片' : '请对准需要识别的二维码'}
      </p>
    </div>
  );
}
