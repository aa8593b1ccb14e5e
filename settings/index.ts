/**
 * The settings of a build, read by the app's build and by the practice server. `SETTINGS` names
 * another file than the development one. The key pair of exam packs is made on first use and stays
 * outside the repository.
 */
import { generateKeyPairSync } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Settings } from '../src/base/settings.ts';
import development from './development.json' with { type: 'json' };

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const keyFile = here('../.data/packKey.json');

interface PackKey {
  publicKey: string;
  privateKey: string;
}

export function readSettings(): Settings {
  const { SETTINGS: file } = process.env;
  const settings: Omit<Settings, 'packPublicKey'> & Partial<Settings> = file
    ? (JSON.parse(readFileSync(file, 'utf8')) as Settings)
    : development;
  return { ...settings, packPublicKey: settings.packPublicKey ?? packKey().publicKey };
}

/** The pair with which the practice server wraps the keys of its exam packs, as Base64 DER. */
export function packKey(): PackKey {
  if (existsSync(keyFile)) return JSON.parse(readFileSync(keyFile, 'utf8')) as PackKey;
  const pair = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'der' },
    privateKeyEncoding: { type: 'pkcs8', format: 'der' },
  });
  const key = {
    publicKey: pair.publicKey.toString('base64'),
    privateKey: pair.privateKey.toString('base64'),
  };
  mkdirSync(dirname(keyFile), { recursive: true });
  writeFileSync(keyFile, JSON.stringify(key), { mode: 0o600 });
  return key;
}
