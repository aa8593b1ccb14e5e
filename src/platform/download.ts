/** Fetches a file. A page in its place is an error page, or the sign-in page of a public network. */
export async function fetchFile(url: string, signal: AbortSignal) {
  const reply = await fetch(url, { signal });
  const { ok, body, headers, status } = reply;
  if (!ok || !body || headers.get('Content-Type')?.startsWith('text/html')) {
    throw new Error(`no file at ${url}: ${status}`);
  }
  return reply as Response & { body: typeof body };
}

/** In ms. A browser would wait for minutes for a connection that is silent. */
const patience = 60_000;

/**
 * Fetches a large file, and tells how many bytes each piece of it brings. The next piece comes once
 * `onPiece` has ended; when none comes then, the download fails.
 */
export async function download(
  url: string,
  onPiece: (bytes: number) => void | Promise<void>,
): Promise<Response> {
  const waiting = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(() => waiting.abort(), patience);
  };
  wait();
  const { body } = await fetchFile(url, waiting.signal);
  const counter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    async transform(piece, controller) {
      clearTimeout(timer);
      await onPiece(piece.length);
      controller.enqueue(piece);
      wait();
    },
    flush: () => clearTimeout(timer),
  });
  return new Response(body.pipeThrough(counter));
}
