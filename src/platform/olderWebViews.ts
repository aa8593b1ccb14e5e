/** What the web views of older phones lack. It comes first in the page and in its workers. */
import { Inflate } from 'fflate';

/**
 * Adds only what is missing, inherited members included, so a built-in version is never replaced.
 * `ThisType` lets the methods use `this` as the object they are added to.
 */
const add = <Of extends object, Name extends keyof Of>(
  of: Of,
  missing: Pick<Of, Name> & ThisType<Of>,
) => {
  for (const [name, value] of Object.entries(missing)) {
    // Nothing that lists the names of an array comes upon it.
    if (!(name in of)) Object.defineProperty(of, name, { value, writable: true });
  }
};

// The arrays of numbers that sound is made of have a prototype of their own.
for (const arrays of [Array.prototype, Object.getPrototypeOf(Int8Array.prototype) as unknown[]]) {
  add(arrays, {
    findLast(isFound: (item: unknown, at: number, all: unknown[]) => unknown) {
      // Without a match the index is -1, and reading that gives undefined.
      return this[this.findLastIndex(isFound)];
    },
    findLastIndex(isFound) {
      let at = this.length - 1;
      while (at >= 0 && !isFound(this[at], at, this)) at--;
      return at;
    },
    toReversed() {
      return this.slice().reverse();
    },
    toSorted(order) {
      return this.slice().sort(order);
    },
    with(at, value) {
      const copy = this.slice();
      // Negative places count from the end: -1 in an array of three becomes 2.
      copy[at < 0 ? copy.length + at : at] = value;
      return copy;
    },
  });
}

add(Array.prototype, {
  // Only for ordinary arrays: those of numbers have a fixed length and no `splice`.
  toSpliced(...change: Parameters<unknown[]['splice']>) {
    const copy = [...this];
    copy.splice(...change);
    return copy;
  },
});

add(Object, {
  hasOwn: (object, name) => Object.getOwnPropertyNames(object).includes(String(name)),
});

add(globalThis, {
  // Takes plain JSON data. Undefined passes straight through, since it has no JSON text that could
  // be parsed.
  structuredClone: (plain) => (plain === undefined ? plain : JSON.parse(JSON.stringify(plain))),
});

add(URL, {
  canParse(text, base) {
    try {
      return Boolean(new URL(text, base));
    } catch {
      return false;
    }
  },
});

if (!('reason' in AbortSignal.prototype)) {
  const { abort } = AbortController.prototype;
  AbortController.prototype.abort = function withReason(
    reason = new DOMException('It was given up.', 'AbortError'),
  ) {
    // The reason must be there before the abort, because listeners run during it and may read it.
    // A second abort keeps the first reason.
    if (!this.signal.aborted) Object.assign(this.signal, { reason });
    abort.call(this);
  };
}

add(AbortSignal.prototype, {
  throwIfAborted() {
    if (this.aborted) throw this.reason;
  },
});

add(AbortSignal, {
  any(signals) {
    const either = new AbortController();
    for (const signal of signals) {
      // The reason is read only when a signal aborts. The first one to do so also takes the
      // listeners off the others, through `either.signal`.
      const abort = () => either.abort(signal.reason);
      if (signal.aborted) abort();
      else signal.addEventListener('abort', abort, { once: true, signal: either.signal });
    }
    return either.signal;
  },
  timeout(ms) {
    const late = new AbortController();
    setTimeout(() => late.abort(new DOMException('It took too long.', 'TimeoutError')), ms);
    return late.signal;
  },
});

/** They unpack, but not what lies in a zip. */
function canUnpackZips(): boolean {
  try {
    // Throws when the class is missing as well as when it doesn't know this format, so both cases
    // end in the catch.
    return Boolean(new DecompressionStream('deflate-raw'));
  } catch {
    return false;
  }
}

if (!canUnpackZips()) {
  globalThis.DecompressionStream = class extends (
    TransformStream<BufferSource, Uint8Array<ArrayBuffer>>
  ) {
    constructor() {
      const inflate = new Inflate();
      super({
        start(unpacked) {
          // `start` runs while the stream is being constructed, so the receiver is set before the
          // first piece is pushed. Each piece is copied into a buffer of its own before it is
          // queued.
          inflate.ondata = (piece) => unpacked.enqueue(new Uint8Array(piece));
        },
        transform: (packed) => inflate.push(packed as Uint8Array),
        // The empty last piece only tells the inflater that the input is over.
        flush: () => inflate.push(new Uint8Array(), true),
      });
    }
  };
}
