/** Small named files of JSON in one of the app's two directories. A failure is "no value". */
import { files } from '@/platform/files';
import type { Codec } from './codec';
import { debugLog } from './debugLog';

export type Directory = 'private' | 'visible';

/**
 * The name gets no extension: 'profile' in 'private' lies at '/support/profile'.
 */
const pathOf = (name: string, directory: Directory) =>
  `${directory === 'private' ? '/support' : '/documents'}/${name}`;

export const jsonFiles = {
  async read<T>(name: string, codec: Codec<T>, directory: Directory = 'private') {
    try {
      const text = await files.text(pathOf(name, directory));
      // Empty text ends here, since JSON.parse would throw on it and log a warning for a file that
      // merely has no content.
      return text ? codec.read(JSON.parse(text)) : undefined;
    } catch (error) {
      debugLog(error, 'warning');
      return undefined;
    }
  },

  // Encoding stands inside the try as well, so callers can leave the promise alone; they don't
  // learn that nothing was stored.
  async write<T>(name: string, codec: Codec<T>, value: T, directory: Directory = 'private') {
    try {
      await files.write(pathOf(name, directory), JSON.stringify(codec.write(value)));
    } catch (error) {
      debugLog(error, 'warning');
    }
  },

  async clear(name: string, directory: Directory = 'private'): Promise<void> {
    await files.delete(pathOf(name, directory)).catch((error) => debugLog(error, 'warning'));
  },
};
