/**
 * What belongs to a build and not to its source: hosts, keys of outside services, texts that differ
 * per edition. The values come from the settings file of the build (see settings/index.ts).
 */
import type { EditionName } from './edition';

interface KeyPair {
  appKey: string;
  secretKey: string;
}

interface EditionSettings {
  umAppKey: string;
  buglyAppId: string;
  zhiYan: KeyPair;
  customerService: { domain: string; appid: string; appkey: string };
  servicePhone: string;
  educationNum: string;
  appFilingNum: string;
}

export interface Settings {
  /** Origins; an empty text is the origin that serves the app. */
  apiHost: string;
  resourceHost: string;
  /** SubjectPublicKeyInfo in Base64: the counterpart of the key that wraps exam packs. */
  packPublicKey: string;
  singSound: KeyPair;
  /** Agreed with the server: the user type of students and the word that signs code requests. */
  userType: string;
  signatureWord: string;
  uploadToken: { prefix: string; checkLetters: string[] };
  /** Log lines from this level on are written; nothing by default. */
  logLevel?: number;
  filingLookup: string;
  /** The vocabulary trainer, where the device has none of its own. */
  vocabularyPage: string;
  /** Where students can write to. */
  contactMailbox: string;
  /** Codes that lead to this host open in the app. */
  webHost: string;
  editions: Record<EditionName, EditionSettings>;
}

declare const __EDITION__: string;
declare const __SETTINGS__: Settings;

export const settings = __SETTINGS__;
export const editionWord = __EDITION__;
