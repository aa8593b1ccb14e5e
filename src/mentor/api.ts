import { rows } from '@/base/codec';
import { api } from '@/base/http/api';
import { mentor } from '@/homework/mentor';

/** A page of the homework that is open, from page 1. */
export const getMentorList = (page: number, signal: AbortSignal) =>
  api.get('/stu/mentor/getmentorlist', { page }, rows(mentor), { signal });
