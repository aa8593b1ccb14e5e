/** Runs on the audio thread: hands the microphone's samples over, a tenth of a second at a time. */
declare class AudioWorkletProcessor {
  readonly port: MessagePort;
}
declare function registerProcessor(name: string, processor: typeof AudioWorkletProcessor): void;

class Recorder extends AudioWorkletProcessor {
  private readonly buffer = new Int16Array(1600);
  private filled = 0;
  private running = true;

  constructor() {
    super();
    // Whatever the message says, it means stop: the rest goes out first, so null comes after the
    // last samples.
    this.port.onmessage = () => {
      this.flush();
      this.port.postMessage(null);
      this.running = false;
    };
  }

  process([input]: Float32Array[][]): boolean {
    for (const sample of input?.[0] ?? []) {
      const value = Math.max(-1, Math.min(1, sample));
      // 16 bits reach from -32768 to 32767: a sample of 1 times 32768 would wrap round to -32768.
      this.buffer[this.filled++] = value < 0 ? value * 32768 : value * 32767;
      if (this.filled === this.buffer.length) this.flush();
    }
    return this.running;
  }

  private flush(): void {
    // A transfer detaches the memory it hands over, so a copy goes and the buffer can be filled
    // again.
    const part = this.buffer.slice(0, this.filled);
    if (part.length) this.port.postMessage(part, [part.buffer]);
    this.filled = 0;
  }
}

registerProcessor('recorder', Recorder);

export {};
