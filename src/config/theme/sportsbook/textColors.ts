/*
 * Maps the names of text and icon roles to pairs of a light-mode and a dark-mode colour. A few
 * base pairs carry the meanings, and many role names point to them, so changing one base pair
 * recolours each role that shares it. `shadesOf` later picks one column for the theme being built.
 */
import { disabledShades as disabled, type Shades } from '../tokens/colorShades';
import { corePalette as core } from '../tokens/corePalette';
import { ink } from '../tokens/inkShades';

/**
 * For text whose ground doesn't follow the mode, so the colour mustn't either.
 */
const both = (color: string): Shades => [color, color];

/**
 * Grey text runs in opposite directions: a dark step on light grounds, a light step on dark ones.
 * `strongCopy` goes further each way, to D4 and white.
 */
const copy: Shades = [core.coreGreyD3, core.coreGreyL4];
const quietCopy: Shades = [core.coreGreyD1, ink.subtle];
const strongCopy: Shades = [core.coreGreyD4, core.coreWhite];
/**
 * Light mode takes a darker step of the hue and dark mode a lighter one, which keeps the text
 * apart from its ground.
 */
const link: Shades = [core.coreBlueD1, core.coreBlueL2];
const error: Shades = [core.coreRed, core.coreRedL2];
const success: Shades = [core.coreGreen, core.coreGreenL2];
/**
 * Orange begins at D1 in light mode, where `error` and `success` use the plain step of their hues.
 */
const warning: Shades = [core.coreOrangeD1, core.coreOrangeL2];
const onDark = both(core.coreWhite);
const onDarkQuiet = both(core.coreWhiteTint080);

/** What the sportsbook kit's text colours and icon fills name. */
export const textColors = {
  action: link,
  alert: error,
  betBackReceipterHeaderContent: copy,
  betBackReceiptHeader: strongCopy,
  bettingOddsDecrease: error,
  boostBuilderInfoPanelText: copy,
  buttonCopy: onDark,
  cardTitleDarkBackground: onDark,
  contentDefault: copy,
  contentOnDark: onDark,
  contentStrong: strongCopy,
  contentSubtle: quietCopy,
  contentWarning: warning,
  copy,
  copyDarkBackground: onDark,
  copyLightBackground: both(core.coreGreyD4),
  dark: both(core.coreGreyD4),
  dataVizText: onDark,
  defaultScoreboardArrow: onDark,
  disabled,
  disabledContentScoreboard: onDarkQuiet,
  disabledCopy: disabled,
  disabledLinkButtonContent: disabled,
  error,
  flameTagText: [core.coreOrangeD2, core.coreOrangeL3],
  footerLink: quietCopy,
  heading: strongCopy,
  hint: quietCopy,
  information: link,
  light: onDark,
  link,
  linkDarkBackground: both(core.coreBlueL2),
  linkDarkBackgroundHighlight: [core.coreBlueD1, core.coreBlueL2],
  logout: copy,
  logoutHover: link,
  lpbBolt: both(core.coreRed),
  marketStatsContent: quietCopy,
  newTagText: onDark,
  /** Of drawings on the boost's light ground. */
  oddsBoost: both(core.coreYellowD1),
  oddsBoostHighlightContrast: [core.coreYellowD3, core.coreYellowL3],
  oddsBoostTagText: both(core.coreGreyD4),
  primary: link,
  primaryAccent: [core.coreBlueD2, core.coreBlueL3],
  prominentPreLiveText: onDarkQuiet,
  qvPro: both(core.coreYellowL3),
  qvProFooterLink: both(core.coreYellowL2),
  qvProInterstitial: onDark,
  qvProSubtle: onDarkQuiet,
  redZoneIndicator: both(core.coreRedL2),
  subCopy: quietCopy,
  success,
  tertiaryButton: link,
  void: quietCopy,
  warningBannerBackground: [core.coreOrange, core.coreOrangeL2],
} satisfies Record<string, Shades>;
