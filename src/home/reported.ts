import type { Reply } from '@/base/http/api';
import { toast } from '@/ui/toast';

const told = new Set<string>();

/**
 * Waits for a reply and lets the student know when it failed. Sections that fail together mostly do
 * so for the same reason: a text comes once a second at most.
 */
export async function reported<T>(
  answering: Promise<Reply<T>>,
  signal: AbortSignal,
): Promise<Reply<T>> {
  const reply = await answering;
  if (reply.code !== 0 && !signal.aborted && !told.has(reply.msg)) {
    told.add(reply.msg);
    toast(reply.msg);
    setTimeout(() => told.delete(reply.msg), 1000);
  }
  return reply;
}
