/*
 * Checks the writer, reader and cutter of recordings against each other: files come from writeWav,
 * are altered in single bytes or chunks where a case needs it, and are read back as numbers
 * between -1 and 1.
 */
import { expect, it } from 'vitest';
import { cutWav, readWav, sampleRate, writeWav } from './wav';

const written = () => writeWav([Int16Array.of(0, 16384), Int16Array.of(-32768)]).arrayBuffer();

it('reads what it writes', async () => {
  expect(readWav(await written())).toEqual(Float32Array.of(0, 0.5, -1));
});

it('cuts off what was said first', async () => {
  const file = await writeWav([new Int16Array(sampleRate), Int16Array.of(16384)]).arrayBuffer();
  const rest = cutWav(file, 1);
  expect(rest && readWav(await rest.arrayBuffer())).toEqual(Float32Array.of(0.5));
  expect(cutWav(new ArrayBuffer(0), 1)).toBeUndefined();
});

it('skips what a cutter puts before the samples', async () => {
  const bytes = new Uint8Array(await written());
  // The chunk states a length of 3 and has a fourth byte as padding, which the reader must step
  // over to find "data".
  const list = [...new TextEncoder().encode('LIST'), 3, 0, 0, 0, 1, 2, 3, 0];
  const cut = Uint8Array.from([...bytes.slice(0, 36), ...list, ...bytes.slice(36)]);
  expect(readWav(cut.buffer)).toEqual(Float32Array.of(0, 0.5, -1));
});

// At 25 lies the high byte of the rate's lower half: 16000 is 0x3E80, so a 0 there leaves 128.
it.each([
  ['two channels', 22, 2],
  ['another rate', 25, 0],
  ['eight bits', 34, 8],
  ['another format', 0, 0],
])('leaves a file with %s to others', async (_, at, value) => {
  const bytes = new Uint8Array(await written());
  bytes[at] = value;
  expect(readWav(bytes.buffer)).toBeUndefined();
});

it('takes a file that was cut off, and none that is empty', async () => {
  // 48 bytes are the header of 44 and two samples, though the header still promises three.
  expect(readWav((await written()).slice(0, 48))).toEqual(Float32Array.of(0, 0.5));
  expect(readWav(new ArrayBuffer(0))).toBeUndefined();
});
