/*
 * Gives each border name a light and a dark colour, in that order, in the same form as the
 * backgrounds. Names with the same role point to one shared pair, so a change to it reaches them
 * all.
 */
import type { Shades } from '../tokens/colorShades';
import { corePalette as core } from '../tokens/corePalette';
import { ink } from '../tokens/inkShades';

/**
 * For borders that don't change with the mode.
 */
const both = (color: string): Shades => [color, color];

/**
 * Used for default and internal borders.
 */
const line: Shades = [core.coreGreyL2, ink.line];
/**
 * The same two colours as rowDivider among the backgrounds, written out in both places: changing
 * one leaves the other as it was.
 */
const quietLine: Shades = ['#DFE6E8', ink.lineSubtle];
/**
 * Outlines what can be pressed: interactive and tertiaryButton.
 */
const controlLine: Shades = [core.coreGrey, ink.lineOfControl];
/**
 * One step lighter in dark mode; information, primary and tertiary share it.
 */
const brand: Shades = [core.coreBlue, core.coreBlueL1];
/**
 * Darker in light mode, the reverse of the rewards' backgrounds.
 */
const reward: Shades = [core.coreYellowD1, core.coreYellow];
/**
 * The last two digits are the alpha, here zero: the border can't be seen but still takes up its
 * width.
 */
const clear = both('#FFFFFF00');

/** What the sportsbook kit's border props name. */
export const borderColors = {
  betBackHeaderIcon: reward,
  bettingOddsDecrease: [core.coreRed, core.coreRedL1],
  boostBuilderInfoPanelBorder: reward,
  contentStrong: [core.coreGreyD4, core.coreWhite],
  darkBackground: both(core.coreWhite),
  default: line,
  disabled: quietLine,
  error: [core.coreRed, core.coreRedL1],
  generosityCore: reward,
  generosityLight: [core.coreYellowL2, core.coreYellowD1],
  generosityPromotional: reward,
  generositySubtle: [core.coreYellowL3, core.coreYellowD2],
  information: brand,
  interactive: controlLine,
  internal: line,
  invisible: clear,
  isUseTag: [core.coreGreen, core.coreGreenL1],
  live: [core.coreRed, core.coreRedL1],
  liveSubtle: quietLine,
  modal: quietLine,
  oddsBoost: reward,
  oddsBoostLight: [core.coreYellowL2, core.coreYellowD1],
  primary: brand,
  primaryAccentLighter: [core.coreBlueL3, core.coreBlueD1],
  promoSubtle: [core.coreYellowL2, core.coreYellowD2],
  qvPro: both(core.coreYellowL1),
  qvProAccordionBorder: both(core.coreWhiteTint020),
  rewardCard: reward,
  rewardCardCasino: [core.corePurpleL2, core.corePurple],
  rewardCardQvPro: both(core.coreYellowL1),
  rewardCardRacing: [core.coreGreenL1, core.coreGreen],
  rewardsIconBorder: reward,
  selections: [core.coreBlueD1, core.coreBlueL2],
  separator: quietLine,
  shadowBackground: both(core.coreBlackTint030),
  subtle: quietLine,
  success: [core.coreGreen, core.coreGreenL1],
  tertiary: brand,
  tertiaryButton: controlLine,
  transparent: clear,
} satisfies Record<string, Shades>;
