/** Stands in for the recogniser's polyfill, which a worker can't load. */
export const Blob = globalThis.Blob;
