import { baseLightTheme } from './baseThemes';

type NamesOf<Tokens> = { readonly [Name in keyof Tokens]: Name };

/** Each entry holds its own name: the active theme turns it into a value when a component draws. */
export function namesOf<Tokens extends object>(tokens: Tokens) {
  return Object.fromEntries(Object.keys(tokens).map((name) => [name, name])) as NamesOf<Tokens>;
}

// Every group of tokens, also those that no style names.
export const COLORS = namesOf(baseLightTheme.colors);
export const SPACING = namesOf(baseLightTheme.space);
export const SIZING = namesOf(baseLightTheme.sizes);
export const RADII = namesOf(baseLightTheme.radii);
export const FONTS = namesOf(baseLightTheme.fonts);
export const FONT_SIZES = namesOf(baseLightTheme.fontSizes);
export const FONT_WEIGHTS = namesOf(baseLightTheme.fontWeights);
export const LINE_HEIGHTS = namesOf(baseLightTheme.lineHeights);
export const LETTER_SPACINGS = namesOf(baseLightTheme.letterSpacings);
export const BORDER_WIDTHS = namesOf(baseLightTheme.borderWidths);
export const BORDER_STYLES = namesOf(baseLightTheme.borderStyles);
export const SHADOWS = namesOf(baseLightTheme.shadows);
