/** Photos and what is cut out of them, each a file of its own. */
import { files } from '@/platform/files';

const folder = '/temp/ocrCache';

/** Gives the path of the new file. */
export async function savePicture(picture: Blob): Promise<string> {
  const path = `${folder}/image_${localTime()}.jpg`;
  await files.keep(path, picture);
  return path;
}

export const deletePictures = () => files.deleteFolder(folder);

function localTime(): string {
  const now = new Date();
  now.setMinutes(now.getMinutes() - now.getTimezoneOffset());
  return now.toISOString().slice(0, -1).replace('T', ' ');
}
