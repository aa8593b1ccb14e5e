/*
 * Draws one of three views, as the controller's `view.kind` says: the camera, the trimming of a
 * photo, or the reading of what was cut out. The views never switch by themselves; they call the
 * controller, which replaces `view` and so brings up the next one. Cancelling in the camera closes
 * the page without a text, while cancelling a reading goes back to the photo.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useController, useRoute } from '@/platform/nav';
import { useCamera } from '../camera';
import { LoadingMark } from '../defaultPages';
import { ImageNormal } from '../ImageNormal';
import { Picture } from '../Picture';
import { askPermission } from '../permissions';
import { pickPicture } from '../pickPicture';
import { ScanLine } from '../ScanLine';
import { Torch } from '../Torch';
import { type Area, whole } from './changePicture';
import { ImageEditorTool } from './ImageEditorTool';
import { OcrController } from './OcrController';
import css from './OcrTool.module.css';
import { openExamples } from './WritingExamples';

/** The camera for an essay on paper. It closes with the text. */
export default observer(function OcrTool() {
  const tool = useController(OcrController);
  const { view } = tool;
  return (
    <div className={css.page}>
      {view.kind === 'camera' && <CameraView tool={tool} />}
      {view.kind === 'crop' && (
        <CropView key={view.photo} tool={tool} photo={view.photo} area={view.area} />
      )}
      {view.kind === 'reading' && (
        <ReadingView picture={view.picture} onCancel={() => tool.show(view.before)} />
      )}
      {view.kind !== 'reading' && (
        <button type="button" className={css.help} aria-label="查看帮助" onClick={openExamples}>
          <Picture name="base/help" />
        </button>
      )}
    </div>
  );
});

/**
 * The camera is open only while this view stands; taking or picking a photo replaces the view and
 * so stops it.
 */
function CameraView({ tool }: { tool: OcrController }) {
  const route = useRoute();
  // Neither stream nor failure means that the camera is still opening. The shutter waits for the
  // stream, but the album works in every state.
  const { video, stream, hasFailed } = useCamera();
  const pick = async () => {
    // A refused permission or no choice gives nothing to open, and the camera view stays.
    const picture = (await askPermission('photos')) && (await pickPicture());
    if (picture) await tool.open(picture);
  };
  return (
    <>
      <div className={css.preview}>
        <video ref={video} playsInline muted />
        {stream && <div className={css.grid} />}
        {stream && <Torch camera={stream} className={css.torch} />}
        {hasFailed && <p>暂时无法使用相机，请从相册选择图片</p>}
        {!stream && !hasFailed && <LoadingMark />}
      </div>
      <footer className={css.bar}>
        <BarButton picture="base/photo_album" text="相册" onTap={() => void pick()} />
        <button
          type="button"
          className={css.shutter}
          aria-label="拍照"
          disabled={!stream}
          onClick={() => video.current && void tool.open(video.current)}
        />
        <BarButton picture="base/cancel" text="取消" onTap={() => route.close()} />
      </footer>
    </>
  );
}

interface CropProps {
  tool: OcrController;
  photo: string;
  /**
   * Missing for a photo just taken, picked or turned; set when the student comes back from a
   * reading.
   */
  area?: Area;
}

function CropView({ tool, photo, area: first = whole }: CropProps) {
  // The state takes `first` only when the view is mounted. The key on the photo's path mounts it
  // anew for a turned photo, which therefore starts with the whole picture instead of the old
  // frame. Until it is confirmed, the frame is known only here.
  const [area, setArea] = useState(first);
  return (
    <>
      <ImageEditorTool photo={photo} area={area} onChange={setArea} />
      <footer className={css.bar}>
        <button type="button" onClick={() => tool.show({ kind: 'camera' })}>
          重拍
        </button>
        <button
          type="button"
          className={css.confirm}
          aria-label="确定"
          onClick={() => void tool.cropImage(photo, area)}
        >
          <Picture name="base/check" />
        </button>
        <button type="button" onClick={() => void tool.rotateImage(photo)}>
          旋转
        </button>
      </footer>
    </>
  );
}

/**
 * `onCancel` shows the view from before, which aborts the upload or request under way. The
 * trimming returns with the same photo and frame, so a frame of 10 to 60 per cent is still there.
 */
function ReadingView({ picture, onCancel }: { picture: string; onCancel: () => void }) {
  return (
    <>
      <div className={css.picture} role="status" aria-label="识别中">
        <ImageNormal name={picture} isFile fit="contain" width="100%" height="100%" />
        <ScanLine className={css.sweep} />
      </div>
      <footer className={css.bar}>
        <BarButton picture="base/cancel" text="取消" onTap={onCancel} />
      </footer>
    </>
  );
}

interface BarButtonProps {
  picture: string;
  text: string;
  onTap: () => void;
}

function BarButton({ picture, text, onTap }: BarButtonProps) {
  return (
    <button type="button" className={css.button} onClick={onTap}>
      <Picture name={picture} />
      {text}
    </button>
  );
}
