/*
 * Lets the student trim a photo with a frame inside a view that can be enlarged up to five times.
 * The frame belongs to the parent: it comes in as `area` and every change goes out through
 * `onChange`.
 */
import { useRef } from 'react';
import ReactCrop from 'react-image-crop';
import { TransformComponent, TransformWrapper } from 'react-zoom-pan-pinch';
import { ImageNormal } from '../ImageNormal';
import './frame.css';
import type { Area } from './changePicture';
import css from './ImageEditorTool.module.css';

interface Props {
  photo: string;
  area: Area;
  onChange: (area: Area) => void;
}

/** A photo with a frame around what is to be kept of it. Two fingers enlarge and move the whole. */
export function ImageEditorTool({ photo, area, onChange }: Props) {
  const editor = useRef<HTMLDivElement>(null);
  // A ref, as the crop handler needs the current value and nothing is drawn from it.
  const isPinched = useRef(false);
  return (
    <div className={css.editor} ref={editor}>
      <TransformWrapper
        maxScale={5}
        panning={{ disabled: true }}
        pinch={{ allowPanning: true }}
        doubleClick={{ disabled: true }}
        onPinchStart={() => {
          isPinched.current = true;
        }}
        onPinchStop={() => {
          isPinched.current = false;
        }}
        onTransform={(_, { scale }) => editor.current?.style.setProperty('--scale', `${scale}`)}
      >
        <TransformComponent wrapperClass={css.view} contentClass={css.view}>
          <ReactCrop
            crop={{ unit: '%', ...area }}
            minWidth={40}
            minHeight={40}
            keepSelection
            onChange={(_, { x, y, width, height }) => {
              // Fingers that pinch also touch the frame, so its changes are dropped meanwhile. The
              // second argument is the crop in per cent, the unit of `Area`; the first would be in
              // pixels.
              if (!isPinched.current) onChange({ x, y, width, height });
            }}
          >
            <ImageNormal name={photo} isFile className={css.photo} />
          </ReactCrop>
        </TransformComponent>
      </TransformWrapper>
    </div>
  );
}
