/** The eight editions. Which one a build is, is fixed when it is built. */
import { type EditionSettings, editionWord, settings } from './settings';

interface EditionFacts {
  appName: string;
  productWord: string;
  versionName: string;
  defaultUpdateChannel: string;
}

const facts = (
  appName: string,
  productWord: string,
  versionName: string,
  channel = productWord,
): EditionFacts => ({ appName, productWord, versionName, defaultUpdateChannel: `${channel}_main` });

const editions = {
  nubo: facts('Halvi', 'corva', '3.7.0', 'nubo'),
  pagella: facts('Dovra', 'pagella', '2.9.2'),
  brenmark: facts('Lumeno', 'brenmark', '3.4.0', 'kavel'),
  quillo: facts('Quillo', 'quillo', '3.7.0'),
  pellin: facts('Kelvra', 'pellin', '2.9.8'),
  vantor: facts('Vantor', 'vantor', '3.7.0'),
  merido: facts('Merido', 'merido', '3.7.0'),
  tarsi: facts('Tarsi', 'tarsi', '3.7.0'),
};

export type MarketChannel = keyof typeof editions;
export const marketChannels = Object.keys(editions) as MarketChannel[];

export interface Edition extends EditionFacts, EditionSettings {
  channel: MarketChannel;
  appUnique: string;
}

/** The edition of a word; a word that names none means brenmark. */
export function editionOf(word: string): Edition {
  const channel = marketChannels.find((name) => name === word) ?? 'brenmark';
  return {
    ...editions[channel],
    ...(settings.editions[channel] as EditionSettings),
    channel,
    appUnique: `student.${channel}`,
  };
}

export const edition = editionOf(editionWord);

export const isEdition = (...channels: MarketChannel[]) => channels.includes(edition.channel);

const policyPage = (file: string) =>
  `${settings.resourceHost}/${edition.productWord}/2/mobile_app/release/${file}`;

/** The edition's policy pages on the resource host. */
export const BaseConstants = {
  privacyPolicy: policyPage('privacy.html'),
  serviceAgreement: policyPage('clause.html'),
  childPrivacyPolicy: policyPage('child.html'),
  userInfoCollectPolicy: policyPage('privacyInfo.html'),
  thirdSharePolicy: policyPage('privacySdk.html'),
};
