/** The looks of the editions. They reach the views as CSS variables: `--base-color1` and so on. */
import { type EditionName, edition } from '@/base/edition';

/** Hands the edition's look to the style sheets and drawings. */
export function applyTheme({ style }: HTMLElement): void {
  const colors = themes[edition.name];
  const values = { ...colors, ...tonesOf(colors.baseColor1) };
  for (const [name, value] of Object.entries(values)) {
    style.setProperty(`--${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}`, value);
  }
}

/**
 * What `color-mix` would make of the edition's colour; older web views don't know it. Drawings name
 * their tones. In style sheets, so many percent of the colour are a tint in white, and a veil over
 * whatever lies below.
 */
function tonesOf(color: string): Record<string, string> {
  const tones: Record<string, string> = {
    pale: mixed(color, 10, white),
    soft: mixed(color, 24, white),
    mid: mixed(color, 58, white),
    deep: mixed(color, 76, text),
    // Dark enough for small letters.
    'text-colored': mixed(color, 52, text),
  };
  for (const share of [6, 7, 8, 12, 14]) tones[`tint-${share}`] = mixed(color, share, white);
  for (const share of [7, 8, 10, 12, 13, 15, 20, 30, 50]) {
    tones[`veil-${share}`] = `rgb(${channels(color).join(' ')} / ${share}%)`;
  }
  return tones;
}

/** As `--text`. */
const text = '#0d2236';

const channels = (color: string) =>
  [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

function mixed(color: string, share: number, other: string): string {
  const others = channels(other);
  const mix = channels(color).map((value, at) => {
    const ground = others[at] ?? 0;
    return Math.round(ground + ((value - ground) * share) / 100);
  });
  return `rgb(${mix.join(' ')})`;
}

/** Colours and gradients, each a CSS value. */
interface ThemeColors {
  baseColor1: string;
  /** The first colour, dark enough for white letters. */
  filled: string;
  baseColor5: string;
  baseColor6: string;
  baseColor8: string;
  baseColor13: string;
  baseColor19: string;
  baseColor21: string;
  baseColor22: string;
  writeSpecialGradient: string;
  protectEye: string;
}

/** A gradient is its colours from top to bottom, corner or side to side. */
const down = (...colors: string[]) => `linear-gradient(${colors.join(', ')})`;
const diagonal = (...colors: string[]) => `linear-gradient(to bottom right, ${colors.join(', ')})`;
const across = (...colors: string[]) => `linear-gradient(to right, ${colors.join(', ')})`;

const white = '#ffffff';
const page = '#f5f6f7';

/** The same in every edition, where it doesn't say otherwise. */
const shared = {
  baseColor21: down(white, '#f1f9ff'),
  writeSpecialGradient: down('#fff2d0', white),
  protectEye: '#ffe89ab3',
};

const nubo: ThemeColors = {
  ...shared,
  baseColor1: '#3f74fe',
  filled: '#346af5',
  baseColor5: across('#68a7fd', '#3f7efe'),
  baseColor6: diagonal('#d0f4ff', '#d7e2ff'),
  baseColor8: diagonal('#c0e1ff', '#c4d6ff'),
  baseColor13: down('#e4ebff', page),
  baseColor19: down('#ffe9ef', white),
  baseColor22: across('#68a7fd', '#3f74fe'),
};

const themes: Record<EditionName, ThemeColors> = {
  nubo,
  pagella: nubo,
  brenmark: {
    ...shared,
    baseColor1: '#00b9ef',
    filled: '#007ac4',
    baseColor5: across('#67ccfe', '#32acff'),
    baseColor6: diagonal('#e5f4ff', '#cff1ff'),
    baseColor8: down('#d2edff', '#b6eaff'),
    baseColor13: down('#d8f6ff', page),
    baseColor19: down('#fff2d0', white),
    baseColor22: across('#67ccfe', '#32acff'),
  },
  quillo: {
    ...shared,
    baseColor1: '#3ca5f9',
    filled: '#1b76d2',
    baseColor5: across('#67bffe', '#34a5ff'),
    baseColor6: diagonal('#e5fff8', '#c2e2ff'),
    baseColor8: down('#e7feff', '#c9e5ff'),
    baseColor13: down('#e3f3ff', page),
    baseColor19: down('#f3e9ff', white),
    baseColor22: across('#67bffe', '#34a5ff'),
  },
  pellin: {
    ...shared,
    baseColor1: '#664bee',
    filled: '#664bee',
    baseColor5: across('#a398fe', '#664bee'),
    baseColor6: diagonal('#d0f4ff', '#dedaff'),
    baseColor8: down('#c8d7ff', '#c8d7ff'),
    baseColor13: down('#e4ebff', page),
    baseColor19: down('#ebe7ff', white),
    baseColor22: across('#a398fe', '#664bee'),
  },
  vantor: {
    ...shared,
    baseColor1: '#6077ff',
    filled: '#4f63f2',
    baseColor5: across('#92afff', '#6077ff'),
    baseColor6: diagonal('#f0f9ff', '#dce5ff'),
    baseColor8: down('#dcedff', '#c0d1ff'),
    baseColor13: down('#e3f3ff', page),
    baseColor19: down('#e2eaff', white),
    baseColor22: across('#92afff', '#6077ff'),
    writeSpecialGradient: down('#e2eaff', white),
  },
  merido: {
    ...shared,
    baseColor1: '#18a945',
    filled: '#0d8636',
    baseColor5: across('#89d359', '#18a945'),
    baseColor6: diagonal('#e1ffbc', '#c9f2ff'),
    baseColor8: down('#b9ec78', '#b9ec78'),
    baseColor13: down('#edf9f1', page),
    baseColor19: down('#ffe5e0', white),
    baseColor22: across('#18a945', '#89d359'),
  },
  tarsi: {
    ...shared,
    baseColor1: '#1983ec',
    filled: '#1576d6',
    baseColor5: across('#1983ec', '#9edaff'),
    baseColor6: diagonal('#dcf3ff', '#8ed2ff'),
    baseColor8: down('#edf7ff', '#edf7ff'),
    baseColor13: down('#dcf3ff', page),
    baseColor19: down('#d2eeff', white),
    baseColor21: down(white, '#edf7ff'),
    baseColor22: across('#9edaff', '#1983ec'),
    writeSpecialGradient: down('#d2eeff', white),
  },
};
