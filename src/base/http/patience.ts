import { type AxiosAdapter, AxiosError, type AxiosProgressEvent } from 'axios';

/** How far an exchange had come when nothing moved any more. */
export type Standstill = 'connectTimeout' | 'sendTimeout' | 'receiveTimeout';

/** Counts what leaves the device. */
let moves = 0;

/**
 * Ends an exchange in which nothing moves for as long as its time-out; the whole may take what it
 * needs. A browser keeps to itself whether it has a connection, but without one nothing of a body
 * leaves. It sends few bodies at a time: the others wait for their turn, and aren't given up. Of a
 * request without a body it only shows that no reply comes.
 */
export const patient =
  (exchange: AxiosAdapter): AxiosAdapter =>
  async (config) => {
    const { timeout, signal, onUploadProgress, onDownloadProgress } = config;
    const waiting = new AbortController();
    const wait = (): ReturnType<typeof setTimeout> => {
      const before = moves;
      return setTimeout(() => {
        if (stage === 'connectTimeout' && moves !== before) timer = wait();
        else waiting.abort();
      }, timeout);
    };
    let stage: Standstill = config.data ? 'connectTimeout' : 'receiveTimeout';
    let timer = wait();
    const moved = (next: Standstill) => {
      stage = next;
      clearTimeout(timer);
      timer = wait();
    };
    try {
      return await exchange({
        ...config,
        timeout: 0,
        signal: signal ? AbortSignal.any([signal as AbortSignal, waiting.signal]) : waiting.signal,
        onUploadProgress(event: AxiosProgressEvent) {
          moves += 1;
          moved(event.loaded === event.total ? 'receiveTimeout' : 'sendTimeout');
          onUploadProgress?.(event);
        },
        onDownloadProgress(event: AxiosProgressEvent) {
          moved('receiveTimeout');
          onDownloadProgress?.(event);
        },
      });
    } catch (error) {
      throw waiting.signal.aborted ? new AxiosError(stage, stage, config) : error;
    } finally {
      clearTimeout(timer);
    }
  };
