import { corePalette as core } from './corePalette';

/** A product's own two hues, in the steps of the core palette. Products without hues of their own keep the maker's. */
export const productPalette = {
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
