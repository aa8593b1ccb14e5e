import { edition } from '@/base/edition';
import { dial } from '@/platform/dial';
import { toast } from './toast';

/** Dials the edition's service number. */
export async function callService(): Promise<void> {
  if (!(await dial(edition.servicePhone))) toast('本设备不支持拨打电话');
}
