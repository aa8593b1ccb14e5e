const block = 16;
const mode = { name: 'AES-CBC', iv: new Uint8Array(block) };

/**
 * Undoes AES in ECB, piece by piece. Browsers know only CBC, where a block comes out mixed with the
 * enciphered one before it: that is taken out again here. It takes a third of the time that any
 * script needs for the cipher itself, and most of it passes on another thread.
 */
export class Decipherer {
  /** How much room a piece needs behind it. */
  static readonly room = 2 * block;

  private constructor(
    private readonly key: CryptoKey,
    /** CBC wants a padding at the end: behind a block of zeros, this block deciphers to one. */
    private readonly padding: Uint8Array,
  ) {}

  static async open(bytes: Uint8Array): Promise<Pick<Decipherer, 'decipher'>> {
    if (bytes.length === 24) return openInScript(bytes);
    const raw = new Uint8Array(bytes);
    const key = await crypto.subtle.importKey('raw', raw, mode.name, false, ['encrypt', 'decrypt']);
    const padding = await crypto.subtle.encrypt(mode, key, new Uint8Array());
    return new Decipherer(key, new Uint8Array(padding));
  }

  /** Deciphers the first `length` bytes, whole blocks. They must stay as they are until it ends. */
  async decipher(bytes: Uint8Array<ArrayBuffer>, length: number): Promise<Uint8Array<ArrayBuffer>> {
    bytes.fill(0, length, length + block).set(this.padding, length + block);
    const mixed = await crypto.subtle.decrypt(
      mode,
      this.key,
      bytes.subarray(0, length + Decipherer.room),
    );
    const plain = new Uint32Array(mixed);
    const enciphered = new Uint32Array(bytes.buffer, bytes.byteOffset, length / 4);
    for (let to = 4, from = 0; to < enciphered.length; to++, from++) {
      (plain[to] as number) ^= enciphered[from] as number;
    }
    return new Uint8Array(mixed, 0, length);
  }
}

/** Browsers don't know keys of 24 bytes. */
async function openInScript(key: Uint8Array): Promise<Pick<Decipherer, 'decipher'>> {
  const { ecb } = await import('@noble/ciphers/aes.js');
  const cipher = ecb(key, { disablePadding: true });
  return {
    decipher: async (bytes, length) => cipher.decrypt(bytes.subarray(0, length)),
  };
}
