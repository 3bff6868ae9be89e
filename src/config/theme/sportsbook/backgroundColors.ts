/*
 * Gives each background name a pair of colours, the first for the light mode and the second for
 * the dark one. Pairs that several names share are constants, so changing one recolours all its
 * names together. The check against Shades at the end catches a malformed pair but keeps the exact
 * names as keys, so a misspelt one fails to compile.
 */
import type { Shades } from '../tokens/colorShades';
import { corePalette as core } from '../tokens/corePalette';
import { extensionSets } from '../tokens/extensionSets';
import { ink } from '../tokens/inkShades';

/**
 * For grounds that look the same in both modes: both(core.coreBlue) is the blue twice. What is
 * drawn on them must be readable without changing with the mode.
 */
const both = (color: string): Shades => [color, color];

/**
 * Lies behind whole screens and the rewards. The dark half alone, ink.page, is also used by
 * multiProductHeader and xSaleBackground.
 */
const page: Shades = [core.coreGreyL5, ink.page];
/**
 * Shared by content, modal, plain, standard and the scoreboard's bookend. The contrast test also
 * lays translucent grounds on plain, so a change here can move other ratios.
 */
const surface: Shades = [core.coreWhite, ink.surface];
/**
 * Used by cardHighlight and contentSubtle, on which the contrast test measures the body texts and
 * links.
 */
const layer: Shades = ['#EEF3F4', ink.layer];
/**
 * Serves disabled as well as neutral, tagDefault and marketsSuspended, so it has to carry both
 * disabled and normal copy.
 */
const quiet: Shades = [core.coreGreyL4, ink.hover];
/**
 * In dark mode placeholders have the colour of rowDivider, as both take ink.lineSubtle.
 */
const skeleton: Shades = [core.coreGreyL3, ink.lineSubtle];
/**
 * Five names share it, among them informationBackground and informationBackgroundLight, which
 * therefore look alike.
 */
const infoQuiet: Shades = [core.coreBlueL5, '#0F3037'];
/**
 * The deposit icon has the same light half but the full green in dark mode, so it is a pair of its
 * own.
 */
const successQuiet: Shades = [core.coreGreenL5, '#0F3320'];
/**
 * Also the ground of generositySubtle and the boost builder's panel, while warningBanner has its
 * own orange pair.
 */
const warningQuiet: Shades = [core.coreYellowL5, '#332B08'];
/**
 * Turns dark with the mode. The tags and discs that name coreYellowL4 through both stay light, and
 * so need dark text in either mode.
 */
const rewardQuiet: Shades = [core.coreYellowL4, '#4A3E05'];
/**
 * Dark in both halves, because primaryAccent carries the light texts in either mode.
 */
const headerBand: Shades = [core.coreBlueD2, core.coreNavyD1];
/** Scoreboards and match pictures are dark in both modes. */
const scoreBand: Shades = [core.coreNavyD1, '#10262E'];

/** What the sportsbook kit's background props name. */
export const backgroundColors = {
  accent: infoQuiet,
  accountScreenDepositIconBackground: [core.coreGreenL5, core.coreGreen],
  accountScreenWithdrawIconBackground: [core.coreBlueL5, core.coreBlue],
  action: both(core.coreBlue),
  alert: both(core.coreRed),
  betBackHeaderIcon: rewardQuiet,
  betBackInfoBox: infoQuiet,
  betBackTokenTag: both(core.coreYellowL4),
  bonusFundsDisc: both(core.coreYellowL4),
  boostBuilderInfoPanelBackground: warningQuiet,
  brandLogoDivider: [core.coreGreyL2, ink.line],
  cardHighlight: layer,
  casinoBonusIconBackground: [core.corePurpleL4, '#331B47'],
  content: surface,
  contentSubtle: layer,
  dataVizBackground: both(core.coreNavyD2),
  dataVizCardBackground: ['#0C3B47', '#1B3640'],
  deadHeat: [core.coreBlueL5, core.coreGreyD2],
  disabled: quiet,
  error: both(core.coreRed),
  errorBanner: both(core.coreRed),
  eventHeaderPillInactiveColor: both(core.coreWhiteTint010),
  flameTag: [core.coreOrangeL3, '#5A3410'],
  flameTagNeutral: [core.coreOrangeL4, '#40230C'],
  generosityCore: both(core.coreYellow),
  generosityGamesPromoComplete: both(core.coreGreenD1),
  generosityLight: rewardQuiet,
  generositySubtle: warningQuiet,
  handle: [core.coreGreyL2, ink.line],
  inactiveBase: [core.coreGreyL2, ink.line],
  informationBackground: infoQuiet,
  informationBackgroundLight: infoQuiet,
  infoSubtle: infoQuiet,
  live: both(core.coreRed),
  liveBettingCurrentInnings: both(core.coreRed),
  liveBettingTableHeader: quiet,
  marketsSuspended: quiet,
  modal: surface,
  multiProductHeader: [core.coreNavyD1, ink.page],
  multiProductHeaderButton: both(core.coreWhiteTint010),
  neutral: quiet,
  newTag: both(core.coreGreen),
  oddsBoost: both(core.coreYellow),
  oddsBoostHighlight: rewardQuiet,
  oddsBoostLight: both(core.coreYellowL4),
  pillsSelectedEventPage: both(core.coreBlue),
  plain: surface,
  possessionIndicatorGradient: both(core.coreYellow),
  primary: both(core.coreBlue),
  primaryAccent: headerBand,
  primaryPressed: both(core.coreBlueD1),
  prominentCardBannerColor: both(core.coreNavy),
  promotional: both('#101C4C'),
  qvProBenefit: both('#26282A'),
  qvProInterstitial: both(core.coreBlack),
  qvProInterstitialClose: both(core.coreWhiteTint020),
  qvProProgramBackground: both('#141516'),
  qvProProgramHeaderTint: both(core.coreBlack),
  racingBonusIconBackground: successQuiet,
  radioChecked: [core.coreBlue, core.coreBlueL1],
  rewardPillDisc: both(extensionSets.sportsbookExtensions.colors.generosityBackgroundStaticDefault),
  rewardsBackground: page,
  rewardSwitchOff: both(core.coreGreyL1),
  rewardsIconBackground: rewardQuiet,
  rowDivider: ['#DFE6E8', ink.lineSubtle],
  rowDividerBottom: [core.coreGreyL2, ink.line],
  scoreboardBackground: scoreBand,
  scoreboardChallenges: both(core.coreOrange),
  scoreboardIndicatorPrimary: both(core.coreWhite),
  scoreboardIndicatorSecondary: both(core.coreWhiteTint040),
  scoreboardStatsBackground: [core.coreNavy, '#173641'],
  scoreboardTimeout: both(core.coreBlue),
  scoreboardUnderReview: both(core.coreYellow),
  scoreboardUnderReviewLabel: both(core.coreGreyD4),
  scoreBoardBaseIndicatorActive: both(core.coreYellow),
  scoreBoardBaseIndicatorInactive: both(core.coreWhiteTint030),
  scoreBoardBookendBackground: surface,
  scoreBoardOutsIndicatorActive: both(core.coreYellow),
  scoreBoardOutsIndicatorInactive: both(core.coreWhiteTint030),
  screen: page,
  /** A darker panel on the brand's ground. */
  shadowBackground: both(core.coreBlackTint030),
  skeletonContent: skeleton,
  skeletonHeader: skeleton,
  standard: surface,
  success: both(core.coreGreen),
  successSubtle: successQuiet,
  switchOff: [core.coreGreyL2, ink.line],
  tagDefault: quiet,
  textHighlightOverlay: both(core.coreBlackTint060),
  timeoutIndicatorAvailable: both(core.coreYellow),
  timeoutIndicatorInUse: both(core.coreRedL1),
  timeoutIndicatorUsed: both(core.coreWhiteTint030),
  transparent: both('#FFFFFF00'),
  warningBanner: [core.coreOrangeL4, '#40230C'],
  warningBannerBackground: [core.coreOrange, core.coreOrangeL2],
  warningSubtle: warningQuiet,
  xSaleBackground: [core.coreNavyD1, ink.page],
} satisfies Record<string, Shades>;
