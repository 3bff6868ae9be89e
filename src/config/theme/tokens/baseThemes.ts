import { shadesOf } from './colorShades';
import { componentColors } from './componentColors';
import { corePalette, corePalette as core } from './corePalette';
import { measures } from './measures';
import { semanticColors } from './semanticColors';
import { typographyTokens } from './typography';

interface ShadowLayer {
  type: 'dropShadow' | 'innerShadow';
  color: string;
  opacity: number;
  offset: { width: number; height: number };
  radius: number;
}

/** How far a surface stands out, as [vertical offset, blur radius]. */
const elevations = {
  elevationsBottomLow: [1, 4],
  elevationsBottomMedium: [3, 8],
  elevationsBottomHigh: [6, 16],
  elevationsTopLow: [-1, 4],
  elevationsTopHigh: [-6, 16],
  elevationsAllAroundLow: [0, 4],
  elevationsAllAroundHigh: [0, 16],
} as const;
type ElevationToken = keyof typeof elevations;

/** The same shadows twice: as layers for native views, as CSS for everything that takes a box shadow. */
function shadowTokens(opacity: number) {
  const nativeShadows = {} as Record<ElevationToken, readonly ShadowLayer[]>;
  const shadows = {} as Record<ElevationToken, string>;
  for (const [name, [height, radius]] of Object.entries(elevations) as [ElevationToken, readonly [number, number]][]) {
    nativeShadows[name] = [{ type: 'dropShadow', color: '#000000', opacity, offset: { width: 0, height }, radius }];
    shadows[name] = `0px ${height}px ${radius}px rgba(0,0,0,${opacity})`;
  }
  return { shadows, nativeShadows };
}

/** A product's own two hues, in the steps of the core palette. Products without hues of their own keep the maker's. */
const productPalette = {
  productColorsPrimary: core.coreBlue,
  productColorsPrimaryL5: core.coreBlueL5,
  productColorsPrimaryL4: core.coreBlueL4,
  productColorsPrimaryL3: core.coreBlueL3,
  productColorsPrimaryL2: core.coreBlueL2,
  productColorsPrimaryL1: core.coreBlueL1,
  productColorsPrimaryD1: core.coreBlueD1,
  productColorsPrimaryD2: core.coreBlueD2,
  productColorsPrimaryD3: core.coreBlueD3,
  productColorsPrimaryD4: core.coreBlueD4,
  productColorsSecondary: core.coreNavy,
  productColorsSecondaryL5: core.coreNavyL5,
  productColorsSecondaryL4: core.coreNavyL4,
  productColorsSecondaryL3: core.coreNavyL3,
  productColorsSecondaryL2: core.coreNavyL2,
  productColorsSecondaryL1: core.coreNavyL1,
  productColorsSecondaryD1: core.coreNavyD1,
  productColorsSecondaryD2: core.coreNavyD2,
  productColorsSecondaryD3: core.coreNavyD3,
  productColorsSecondaryD4: core.coreNavyD4,
};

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
