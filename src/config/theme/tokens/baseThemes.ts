import { shadesOf } from './colorShades';
import { componentColors } from './componentColors';
import { corePalette } from './corePalette';
import { shadowTokens } from './elevations';
import { measures } from './measures';
import { productPalette } from './productPalette';
import { semanticColors } from './semanticColors';
import { typographyTokens } from './typography';

const colorsOf = (mode: 'light' | 'dark') => ({
  ...corePalette,
  ...productPalette,
  ...shadesOf(semanticColors, mode),
  ...shadesOf(componentColors, mode),
});

/** The maker's own theme, complete in every group; every other theme is told as its difference from this pair. */
export const baseLightTheme = {
  ...measures,
  ...typographyTokens,
  ...shadowTokens(0.16),
  colors: colorsOf('light'),
  text: { themeName: 'Quorvel Light' },
};

export const baseDarkTheme: typeof baseLightTheme = {
  ...measures,
  ...typographyTokens,
  ...shadowTokens(0.5),
  colors: colorsOf('dark'),
  text: { themeName: 'Quorvel Dark' },
};
