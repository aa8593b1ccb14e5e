/**
 * Exam packs as the resource host has them: the question files and media of a paper in a zip,
 * enciphered with a key of its own and written as Base64. The key travels wrapped with the private
 * key, so that only this server can make packs.
 */
import { createCipheriv, createHmac, createPrivateKey, privateEncrypt } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { strToU8, type Zippable, zipSync } from 'fflate';
import { packKey } from '../settings/index.ts';
import { Film, type Media, mediaIn, Sound } from './content/media.ts';
import type { Paper, Question } from './content/papers/index.ts';
import { md5 } from './md5.ts';

export interface Pack {
  body: Uint8Array<ArrayBuffer>;
  md5: string;
  /** The wrapped key, as Base64. */
  key: string;
}

const packs = new Map<number, Pack>();

/**
 * Built on first use; the same paper always gives the same pack. `more` lies in it beside what the
 * questions need.
 */
export function packOf(paper: Paper, more: Zippable = {}): Pack {
  const known = packs.get(paper.id);
  if (known) return known;
  const { privateKey } = packKey();
  const key = createHmac('sha256', privateKey).update(String(paper.id)).digest('hex').slice(0, 16);
  const cipher = createCipheriv('aes-128-ecb', key, null);
  const text =
    cipher.update(
      zipSync({ ...filesOf(paper), ...more }, { mtime: '2025-01-01' }),
      undefined,
      'base64',
    ) + cipher.final('base64');
  const wrapping = createPrivateKey({
    key: Buffer.from(privateKey, 'base64'),
    format: 'der',
    type: 'pkcs8',
  });
  const pack = {
    body: strToU8(text) as Uint8Array<ArrayBuffer>,
    md5: md5(text),
    key: privateEncrypt(wrapping, Buffer.from(key)).toString('base64'),
  };
  packs.set(paper.id, pack);
  return pack;
}

function filesOf({ questions }: Paper): Zippable {
  const files: Zippable = {};
  for (const question of questions) {
    const file = questionFile(question);
    files[`${question.id}.json`] = strToU8(JSON.stringify(file));
    for (const media of mediaIn(question)) files[media.file] = [readMedia(media), { level: 0 }];
  }
  return files;
}

/** A question as the exam engine reads it. */
export function questionFile({ id, name, answers, file }: Question) {
  const listed = answers.filter((answer) => answer.file);
  const own = answers.find((answer) => !answer.file);
  return {
    id,
    model_type_name: name,
    name_conf: { name },
    resources_list: [],
    ...(own && { ques_id: own.id, ques_index: own.number }),
    ...(listed.length && {
      ques_list: listed.map(({ id, number, file }) => ({ id, ques_index: number, ...file })),
    }),
    ...file,
  };
}

function readMedia(media: Media) {
  const folder =
    media instanceof Film ? 'films' : `papers/${media instanceof Sound ? 'sounds' : 'pictures'}`;
  return new Uint8Array(readFileSync(new URL(`content/${folder}/${media.file}`, import.meta.url)));
}
