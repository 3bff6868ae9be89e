/*
 * Builds a table of named gradients, each holding a light and a dark list of colours, and cuts it
 * down to one mode on request. Colour lists needed under several names are constants declared
 * ahead of the table, so those names can't drift apart. The table is checked with `satisfies`,
 * which keeps its exact keys, and `gradientsOf` uses these to type its result. The theme builder
 * calls that function once for each theme it makes.
 */
import { corePalette as core } from '../tokens/corePalette';
import { ink } from '../tokens/inkShades';

/** The colours of a gradient from its start to its end, in the two modes. */
type GradientShades = readonly [light: readonly string[], dark: readonly string[]];

/**
 * One array fills both columns, so such a gradient looks the same in light and dark mode.
 */
const both = (...colors: string[]): GradientShades => [colors, colors];
/**
 * The suffix `00` sets alpha to zero, so the fade keeps its own hue all the way: '#10262E' starts
 * as '#10262E00'. Both colours must be six-digit hex, since one that already carries alpha would
 * become an invalid colour.
 */
const fadeTo = (light: string, dark: string): GradientShades => [
  [`${light}00`, light],
  [`${dark}00`, dark],
];

const onPage = fadeTo(core.coreGreyL5, ink.page);
const onSurface = fadeTo(core.coreWhite, ink.surface);
const edgeShadow = both('#00000000', core.coreBlackTint010);
/**
 * The dark list is also used by `rewardCardGold` through index 1, so changing it here changes the
 * reward cards too.
 */
const rewardGold: GradientShades = [
  [core.coreYellowL5, core.coreYellowL3],
  ['#332B08', core.coreYellowD3],
];
/** Light enough for the card's drawing to stand out. */
const rewardCardGold: GradientShades = [[core.coreYellowL5, core.coreYellowL2], rewardGold[1]];
const casinoPurple: GradientShades = [
  [core.corePurpleL5, core.corePurpleL3],
  ['#331B47', core.corePurpleD2],
];
const racingGreen: GradientShades = [
  [core.coreGreenL5, core.coreGreenL3],
  ['#0F3320', core.coreGreenD2],
];
const membershipBlack = both('#26282A', core.coreBlack);

/** What the sportsbook kit's gradients name. */
export const gradients = {
  accountScreenBackground: [
    [core.coreBlueD2, core.coreNavyD1],
    [core.coreNavyD1, ink.page],
  ],
  appHeader: [
    [core.coreBlueD2, core.coreNavyD1],
    [core.coreNavyD1, ink.page],
  ],
  boxScoreScrollingShadow: edgeShadow,
  boxScoreTableShadow: edgeShadow,
  chooseYourRewardCardDefault: [
    [core.coreWhite, core.coreGreyL5],
    [ink.surface, ink.layer],
  ],
  chooseYourRewardCardSelected: rewardGold,
  parlayHubPopularParlay: both(core.coreBlueD1, core.coreNavyD1),
  parlayHubPopularSGP: both(core.coreGreenD1, core.coreNavyD1),
  parlayHubPopularSGPP: both(core.corePurpleD1, core.coreNavyD1),
  popNavShadow: edgeShadow,
  pulseBackground: [
    ['#002650', '#00C898'],
    ['#0A0A0A', '#003328'],
  ],
  qvProBenefit: both('#26282A00', '#26282A'),
  qvProFade: both('#14151600', '#141516'),
  rewardCard: rewardCardGold,
  rewardCardCasino: casinoPurple,
  rewardCardCasinoWeb: casinoPurple,
  rewardCardQvPro: membershipBlack,
  rewardCardQvProWeb: membershipBlack,
  rewardCardRacing: racingGreen,
  rewardCardRacingWeb: racingGreen,
  rewardCardWeb: rewardCardGold,
  secondary: [
    [core.coreGreyL4, core.coreGreyL5],
    [ink.hover, ink.layer],
  ],
  transparentToBackground: onPage,
  transparentToPlain: onSurface,
  transparentToScoreboard: fadeTo(core.coreNavyD1, '#10262E'),
  transparentToWhite: both('#FFFFFF00', core.coreWhite),
  vipBannerBackground: membershipBlack,
} satisfies Record<string, GradientShades>;

/** The gradients of one mode. */
export function gradientsOf(mode: 'light' | 'dark') {
  // The index must follow the tuple's order: light is 0, dark is 1.
  const column = mode === 'light' ? 0 : 1;
  // In dark mode the entry for `qvProFade` becomes ['qvProFade', ['#14151600', '#141516']].
  const entries = Object.entries<GradientShades>(gradients).map(([name, shades]) => [name, shades[column]]);
  // `Object.fromEntries` forgets the key names. The cast may restore them because the mapping
  // above keeps every entry under its own name.
  return Object.fromEntries(entries) as Record<keyof typeof gradients, readonly string[]>;
}
