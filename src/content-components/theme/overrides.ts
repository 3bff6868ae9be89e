import { type Shades, shadesOf } from '#/config/theme/tokens/colorShades';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { ink } from '#/config/theme/tokens/inkShades';
import { namesOf } from '#/config/theme/tokens/tokenNames';

const both = (color: string): Shades => [color, color];

/** The colour roles that only content components draw with. */
const contentColors = {
  baseballLiveIconsEmptyFill: [core.coreGreyL2, ink.line],
  baseballLiveIconsFill: [core.coreBlueD1, core.coreBlueL2],
  componentOddsButtonBackground: [core.coreBlueL5, '#0F3037'],
  componentOddsButtonBackgroundActive: both(core.coreBlue),
  componentOddsButtonBorder: [core.coreBlueD1, core.coreBlueL2],
  componentOddsButtonSuperText: [core.coreGreyD2, core.coreGreyL4],
  componentOddsButtonSuperTextActive: both(core.coreWhite),
  componentOddsButtonTextActive: both(core.coreWhite),
  filterButtonBackground: [core.coreWhite, ink.surface],
  filterButtonBackgroundActive: [core.coreBlueL5, '#0F3037'],
  filterButtonText: [core.coreGreyD3, core.coreGreyL4],
  filterButtonTextActive: [core.coreBlueD1, core.coreBlueL2],
} satisfies Record<string, Shades>;

export const lightThemeOverrides = { colors: shadesOf(contentColors, 'light') };
export const darkThemeOverrides = { colors: shadesOf(contentColors, 'dark') };

/** Takes the place of a mode's own set group by group: colours in here would take all of `contentColors` away. */
export const allThemeOverrides = {};

export const colorOverrides = namesOf(contentColors);
export const spaceOverrides = {};
export const sizeOverrides = {};
