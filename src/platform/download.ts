/**
 * Fetches a large file, and tells how many bytes each piece of it brings. The next piece comes once
 * `onPiece` has ended.
 */
export async function download(
  url: string,
  onPiece: (bytes: number) => void | Promise<void>,
): Promise<Response> {
  const reply = await fetch(url);
  // A page in place of a file is an error page, or the sign-in page of a public network.
  if (!reply.ok || !reply.body || reply.headers.get('Content-Type')?.startsWith('text/html')) {
    throw new Error(`no file at ${url}: ${reply.status}`);
  }
  const counter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    async transform(piece, controller) {
      await onPiece(piece.length);
      controller.enqueue(piece);
    },
  });
  return new Response(reply.body.pipeThrough(counter));
}
