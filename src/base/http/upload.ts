/**
 * Signed uploads to the object storage. The API host first grants a place for the file; its address
 * is known from then on, before anything is sent.
 */
import { files, getPreference, savePreference } from '@/platform/files';
import { record, string, text } from '../codec';
import { edition } from '../edition';
import { pick } from '../pick';
import { settings } from '../settings';
import { ResultException } from './failures';
import { http } from './Http';

export interface UploadPermit {
  /** Where the file will lie. */
  uploadUrl: string;
  /** The form that the storage wants before the file itself. */
  fields: [name: string, value: string][];
  expectedStatus: number;
}

const uploadForm = record({
  ossAddr: text('ossAddr'),
  key: text('key'),
  status: text('success_action_status'),
});

export async function reserveUpload(
  extension: string,
  signal?: AbortSignal,
): Promise<UploadPermit> {
  const token = uploadToken();
  const { status, data } = await http.client.get('/common/storage/getPass', {
    params: {
      SHK: token,
      file_type: extension,
      product: edition.productWord,
      up_version: '1.0',
    },
    responseType: 'text',
    signal,
  });
  if (status !== 200) throw new ResultException(-1, data.msg);
  const sealed = string.read(data);
  if (sealed.includes('status')) {
    throw new ResultException(-1, '获取权签失败，可能不支持此文件格式或缺少参数');
  }
  const { ossAddr, ...fields } = JSON.parse(await unseal(sealed, token.slice(0, 16)));
  const form = uploadForm.read({ ossAddr, ...fields });
  return {
    uploadUrl: `${form.ossAddr}${form.key.startsWith('/') ? '' : '/'}${form.key}`,
    fields: Object.entries(fields).map(([name, value]) => [name, String(value)]),
    expectedStatus: /^\d+$/.test(form.status) ? Number(form.status) : 200,
  };
}

/**
 * The addresses of files that haven't arrived there yet. The app may close before they have, so the
 * device keeps them.
 */
const unsent = () => getPreference('unsentFiles', [] as string[]);
const note = (addresses: string[]) => savePreference('unsentFiles', addresses).catch(() => {});
/** Some never arrive: what they belonged to was done again. */
const mostUnsent = 100;

const underway = new Map<string, Promise<void>>();

export function sendUpload(permit: UploadPermit, body: Blob, signal?: AbortSignal): Promise<void> {
  const { uploadUrl } = permit;
  const others = () => unsent().filter((address) => address !== uploadUrl);
  void note([...others(), uploadUrl].slice(-mostUnsent));
  const sending = post(permit, body, signal)
    .then(() => void note(others()))
    .finally(() => underway.delete(uploadUrl));
  underway.set(uploadUrl, sending);
  return sending;
}

/** Whether a file lies at the address that it was given; one on its way is waited for. */
export async function hasArrived(address: string): Promise<boolean> {
  await underway.get(address)?.catch(() => {});
  return !unsent().includes(address);
}

async function post(permit: UploadPermit, body: Blob, signal?: AbortSignal): Promise<void> {
  const form = new FormData();
  for (const [name, value] of permit.fields) form.append(name, value);
  form.append('file', body, permit.uploadUrl.slice(permit.uploadUrl.lastIndexOf('/') + 1));
  const reply = await http.outside.post(permit.uploadUrl, form, { signal });
  // A page in place of an answer is the sign-in page of a public network.
  if (/<html/i.test(String(reply.data))) throw new ResultException(reply.status, '上传失败');
  if (reply.status !== permit.expectedStatus) {
    throw new ResultException(reply.status, reply.statusText || reply.data?.msg);
  }
}

/** Uploads a file of the device and gives its address. */
export async function uploadFile(path: string, signal?: AbortSignal): Promise<string> {
  const body = await files.blob(path);
  if (!body) throw new ResultException(-1, '文件不存在');
  const permit = await reserveUpload(
    path
      .slice(path.lastIndexOf('.') + 1)
      .trim()
      .toLowerCase(),
    signal,
  );
  await sendUpload(permit, body, signal);
  return permit.uploadUrl;
}

/** The form travels enciphered with the first half of the token that asked for it. */
async function unseal(sealed: string, key: string): Promise<string> {
  const { cbc } = await import('@noble/ciphers/aes.js');
  try {
    const bytes = Uint8Array.from(atob(sealed), (letter) => letter.charCodeAt(0));
    const plain = cbc(new TextEncoder().encode(key), new Uint8Array(16)).decrypt(bytes);
    return new TextDecoder('utf-8', { fatal: true }).decode(plain).replace(/\0+$/, '');
  } catch (error) {
    throw new ResultException(-1, 'AES解密失败', error);
  }
}

const digits = '0123456789';
const letters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

function uploadToken(): string {
  const { prefix, checkLetters } = settings.uploadToken;
  const digit = pick(digits, 1);
  const check = pick(checkLetters[Number(digit)] as string, 1);
  return `${prefix}${pick(letters, 6)}${digit}${pick(letters, 6)}${check}${pick(digits + letters, 12)}`;
}
