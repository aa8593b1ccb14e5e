import { listOf, optional } from '@/base/codec';
import { api, type Reply } from '@/base/http/api';
import { type Mentor, mentor } from '@/homework/mentor';

/** A page of the homework that is open, from page 1. */
export async function getMentorList(page: number, signal: AbortSignal): Promise<Reply<Mentor[]>> {
  const path = '/stu/mentor/getmentorlist';
  const reply = await api.get(path, { page }, optional(listOf(mentor)), { signal });
  return { ...reply, data: reply.data ?? [] };
}
