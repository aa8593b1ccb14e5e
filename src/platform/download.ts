/** Fetches a file. A page in its place is an error page, or the sign-in page of a public network. */
export async function fetchFile(url: string, signal?: AbortSignal) {
  const reply = await fetch(url, { signal });
  const { ok, body, headers, status } = reply;
  if (!ok || !body || headers.get('Content-Type')?.startsWith('text/html')) {
    throw new Error(`no file at ${url}: ${status}`);
  }
  return reply as Response & { body: typeof body };
}

/**
 * Fetches a large file, and tells how many bytes each piece of it brings. The next piece comes once
 * `onPiece` has ended.
 */
export async function download(
  url: string,
  onPiece: (bytes: number) => void | Promise<void>,
): Promise<Response> {
  const { body } = await fetchFile(url);
  const counter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    async transform(piece, controller) {
      await onPiece(piece.length);
      controller.enqueue(piece);
    },
  });
  return new Response(body.pipeThrough(counter));
}
