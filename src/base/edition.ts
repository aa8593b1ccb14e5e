/** The eight editions. Which one a build is, is fixed when it is built. */
import { editionWord, settings } from './settings';

const editions = {
  nubo: { appName: 'Halvi', productWord: 'corva', versionName: '3.7.0' },
  pagella: { appName: 'Dovra', productWord: 'pagella', versionName: '2.9.2' },
  brenmark: { appName: 'Lumeno', productWord: 'brenmark', versionName: '3.4.0' },
  quillo: { appName: 'Quillo', productWord: 'quillo', versionName: '3.7.0' },
  pellin: { appName: 'Kelvra', productWord: 'pellin', versionName: '2.9.8' },
  vantor: { appName: 'Vantor', productWord: 'vantor', versionName: '3.7.0' },
  merido: { appName: 'Merido', productWord: 'merido', versionName: '3.7.0' },
  tarsi: { appName: 'Tarsi', productWord: 'tarsi', versionName: '3.7.0' },
};

export type EditionName = keyof typeof editions;

/** A word that names no edition means brenmark. */
const isName = (word: string): word is EditionName => word in editions;
const name = isName(editionWord) ? editionWord : 'brenmark';

export const edition = {
  ...editions[name],
  ...settings.editions[name],
  name,
  appUnique: `student.${name}`,
  /** Where new versions of the edition are published. */
  defaultUpdateChannel: `${name === 'brenmark' ? 'kavel' : name}_main`,
};

export const isEdition = (...names: EditionName[]) => names.includes(edition.name);

const policyPage = (file: string) =>
  `${settings.resourceHost}/${edition.productWord}/2/mobile_app/release/${file}`;

/** The edition's policy pages on the resource host. */
export const policyPages = {
  privacyPolicy: policyPage('privacy.html'),
  serviceAgreement: policyPage('clause.html'),
  childPrivacyPolicy: policyPage('child.html'),
  userInfoCollectPolicy: policyPage('privacyInfo.html'),
  thirdSharePolicy: policyPage('privacySdk.html'),
};
