import { observableRef } from 'mobx';
import { debugLog } from '@/base/debugLog';
import { isAbort, onAbort } from '@/platform/abort';
import { files } from '@/platform/files';
import type { Route } from '@/platform/nav';
import { busy } from '../busy';
import { toast } from '../toast';
import { type Area, type Change, changePicture } from './changePicture';
import { deletePictures, savePicture } from './pictures';
import { readEssay } from './readEssay';

interface Trimming {
  kind: 'crop';
  photo: string;
  /** What was cut out of it last. */
  area?: Area;
}

type View = { kind: 'camera' } | Trimming | { kind: 'reading'; picture: string; before: Trimming };

/** Takes photos, changes them and has them read, until one gives a text. */
export class OcrController {
  @observableRef accessor view: View = { kind: 'camera' };
  /** Ends with the view: what comes later is for a picture that the student has left. */
  private staying = new AbortController();

  constructor(private readonly route: Route) {
    onAbort(route.signal, () => {
      this.staying.abort();
      deletePictures().catch((error) => debugLog(error, 'warning'));
    });
  }

  show(view: View): void {
    this.staying.abort();
    this.staying = new AbortController();
    this.view = view;
  }

  /** Opens what the camera sees, or a picture of the album. */
  async open(source: Blob | HTMLVideoElement): Promise<void> {
    const photo = await draw(source);
    if (photo) this.show({ kind: 'crop', photo });
  }

  async rotateImage(photo: string): Promise<void> {
    const turned = await draw(photo, { isTurned: true });
    if (turned) this.show({ kind: 'crop', photo: turned });
  }

  /** Has a part of the photo read, and closes the page with the text. */
  async cropImage(photo: string, area: Area): Promise<void> {
    const picture = await draw(photo, { area, longestSide: 1600 });
    if (!picture || this.route.signal.aborted) return;
    const before: Trimming = { kind: 'crop', photo, area };
    this.show({ kind: 'reading', picture, before });
    try {
      const { text, takesAnother } = await readEssay(picture, this.staying.signal);
      if (text) this.route.close(text);
      else this.show(takesAnother ? { kind: 'camera' } : before);
    } catch (error) {
      if (!isAbort(error)) throw error;
    }
  }
}

/** Gives the path of the new picture; nothing when there can't be one. */
const draw = (source: Blob | HTMLVideoElement | string, change?: Change) =>
  busy(async () => {
    try {
      const picture = typeof source === 'string' ? await files.blob(source) : source;
      return picture && (await savePicture(await changePicture(picture, change)));
    } catch (error) {
      debugLog(error, 'error');
      toast('无法打开这张图片，请换一张');
      return undefined;
    }
  });
