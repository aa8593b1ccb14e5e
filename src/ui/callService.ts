import { edition } from '@/base/edition';
import { dial } from '@/platform/dial';
import { toast } from './toast';

/** Opens the dialler with a number, or says that there is none. */
export async function call(number: string): Promise<void> {
  if (!(await dial(number))) toast('本设备不支持拨打电话');
}

/** Dials the edition's service number. */
export const callService = () => call(edition.servicePhone);
