/**
 * The edition's look, as the lower layers see it: a slot that the app fills at start-up. Colours
 * reach the views as CSS variables (`--base-color1` and so on), never as an edition's value.
 */

/** Colours and gradients, each a CSS value. */
export interface ThemeColors {
  baseColor1: string;
  baseColor4: string;
  baseColor5: string;
  baseColor6: string;
  baseColor8: string;
  baseColor13: string;
  baseColor15: string;
  baseColor19: string;
  writeSpecialGradient: string;
  baseColor21: string;
  baseColor22: string;
  protectEye: string;
}

export interface BaseTheme {
  colors: ThemeColors;
}

let factory: (() => BaseTheme) | undefined;

export const baseTheme = {
  register(themeFactory: () => BaseTheme): void {
    factory = themeFactory;
  },

  create(): BaseTheme {
    if (!factory) throw new Error('必须先传入一个factory');
    return factory();
  },
};

/** Hands the edition's colours to the style sheets. */
export function applyTheme(root: HTMLElement): void {
  for (const [name, value] of Object.entries(baseTheme.create().colors)) {
    root.style.setProperty(
      `--${name.replace(/([A-Z])/g, (letter) => `-${letter.toLowerCase()}`)}`,
      value,
    );
  }
}
