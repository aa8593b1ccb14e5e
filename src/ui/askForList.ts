import { isSuccess, type Reply } from '@/base/http/api';
import { toast } from './toast';

/** A list that didn't come is empty, and the student has read why: the next tap can ask again. */
export async function askForList<T>(
  request: Promise<Reply<T[]>>,
  signal?: AbortSignal,
): Promise<T[]> {
  const reply = await request;
  if (isSuccess(reply) && reply.data.length) return reply.data;
  if (!signal?.aborted) toast(reply.msg);
  return [];
}
