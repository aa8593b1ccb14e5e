import { debugLog } from '@/base/debugLog';
import { reserveUpload, sendUpload, type UploadPermit } from '@/base/http/upload';
import { sleep } from '@/platform/abort';

interface Place {
  permit?: UploadPermit;
  isSent?: boolean;
}

/** Puts recordings on the server, so that a result can be played on any device. */
export class TakeStorage {
  private readonly places = new Map<string, Place>();

  /** Asks for an address while the student still speaks. */
  reserve(path: string): void {
    const place: Place = {};
    this.places.set(path, place);
    reserveUpload(path.slice(path.lastIndexOf('.') + 1)).then(
      (permit) => {
        place.permit = permit;
      },
      (error) => debugLog(error, 'error'),
    );
  }

  has(path: string): boolean {
    return this.places.has(path);
  }

  /** Gives the address at once and sends the file behind it; empty as long as none was granted. */
  send(path: string, file: Blob): string {
    const place = this.places.get(path);
    if (!place?.permit) return '';
    if (!place.isSent) {
      place.isSent = true;
      void deliver(place.permit, file);
    }
    return place.permit.uploadUrl;
  }
}

const pauses = [1, 5, 20, 60, 180];

async function deliver(permit: UploadPermit, file: Blob): Promise<void> {
  for (const seconds of pauses) {
    try {
      return await sendUpload(permit, file);
    } catch (error) {
      debugLog(error, 'error');
      await sleep(1000 * seconds);
    }
  }
}
