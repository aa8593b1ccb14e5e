/*
 * Checks on a loaded model that `weighAllSounds` writes to the byte that the library itself sets
 * from its `compallsen` option.
 */
import { expect, it } from 'vitest';
import { modelFolder } from '../../../scripts/speechModel';
import { Recogniser } from './recogniser';
import { type Addresses, weighAllSounds } from './weighAllSounds';

interface Library {
  core: { HEAPU8: Uint8Array };
  decoder: Addresses & {
    set_config(name: string, value: number): void;
    initialize(): Promise<void>;
  };
}

it('changes what this version of the library reads from the option at its start', async () => {
  const { core, decoder } = (await Recogniser.open(modelFolder)) as unknown as Library;
  // Spreading copies the bytes; a bare `subarray` would follow later changes.
  const memory = () => [...core.HEAPU8.subarray(decoder.cacmod, decoder.cacmod + 200)];
  const before = memory();
  weighAllSounds(core, decoder, false);
  // Without any change this is -1, and the lookup below gives undefined, which fails the test.
  const changed = memory().findIndex((value, at) => value !== before[at]);
  for (const option of [0, 1]) {
    decoder.set_config('compallsen', option);
    await decoder.initialize();
    expect(memory()[changed]).toBe(option);
  }
});
