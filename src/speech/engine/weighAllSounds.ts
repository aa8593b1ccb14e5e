/** Where the library keeps its parts in its memory; its types leave that out. */
export interface Addresses {
  cdecoder: number;
  /** The acoustic model. */
  cacmod: number;
}

/**
 * A way through a graph is found just as well, and in a third of the time, when only the sounds of
 * the graph are weighed; probabilities need them all. The library reads that option only once, at
 * its start, so it is changed where version 0.6.3 keeps it. What doesn't look like it stays as it is.
 */
export function weighAllSounds(
  { HEAPU8 }: { HEAPU8: Uint8Array },
  { cacmod }: Addresses,
  all: boolean,
): void {
  const place = cacmod + 73;
  const [state = 0, isOn = 0, grows = 0, swaps = 0] = HEAPU8.subarray(place - 1, place + 3);
  if (state < 4 && isOn < 2 && grows < 2 && swaps < 2) HEAPU8[place] = Number(all);
}
