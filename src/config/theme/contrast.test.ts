/*
 * Measures how well colours stand out from what they are drawn on, and fails with a list of the
 * pairs that are too faint. The tables name fronts and grounds; faintPairs crosses them within a
 * row, looks up their colours and keeps those below a limit. The ratio comes from contrast, which
 * first blends translucent colours with over and then compares luminances. Product themes are held
 * to a table of texts and one of shapes, sportsbook themes to a table of texts.
 */
import { expect, test } from 'vitest';
import { availableThemes } from './sportsbook/availableThemes';
import type { SportsbookTheme } from './sportsbook/sportsbookTheme';
import { productThemes } from './tokens/themes';
import type { ColorToken } from './tokens/themeTypes';

/**
 * On this scale two equal colours have 1 and black on white has 21. A pair exactly at the limit
 * passes.
 */
const READABLE_TEXT = 4.5;
const VISIBLE_SHAPE = 3;

type Rgb = readonly [number, number, number];

/**
 * Needs six or eight hex digits after the sign, since it reads them in twos. Without a fourth pair
 * the colour is opaque; "#FFFFFF00" gets an alpha of 0.
 */
function parse(color: string): { rgb: Rgb; alpha: number } {
  const [red = 0, green = 0, blue = 0, alpha = 255] = (color.slice(1).match(/../g) ?? []).map((pair) =>
    parseInt(pair, 16),
  );
  return { rgb: [red, green, blue], alpha: alpha / 255 };
}

/** What the eye sees of a colour that may let its ground through. */
function over(color: string, ground: Rgb): Rgb {
  const { rgb, alpha } = parse(color);
  // Weighs the two channels by alpha: "#FFFFFF80" over black gives 255 * 128 / 255 = 128.
  const mix = (channel: 0 | 1 | 2) => rgb[channel] * alpha + ground[channel] * (1 - alpha);
  return [mix(0), mix(1), mix(2)];
}

/**
 * Screen channels aren't proportional to light, so each is made linear before they are added up.
 * The weights sum to 1: black gives 0, white 1.
 */
function luminance(rgb: Rgb) {
  const [red = 0, green = 0, blue = 0] = rgb.map((channel) => {
    const share = channel / 255;
    // Near black the curve is a straight line: a channel of 10 (0.039) is divided, one of 11
    // (0.043) takes the power.
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/**
 * The ground is blended with the page first, because the front lies on what is seen of the ground,
 * not on its raw colour. The page counts as opaque: its alpha is not used.
 */
function contrast(color: string, ground: string, page: string) {
  const groundSeen = over(ground, parse(page).rgb);
  // The lighter one goes first, so the ratio is at least 1 for dark on light as well as light on
  // dark.
  const [light = 0, dark = 0] = [luminance(over(color, groundSeen)), luminance(groundSeen)].sort((a, b) => b - a);
  // The added 0.05 keeps the divisor above zero on a black ground.
  return (light + 0.05) / (dark + 0.05);
}

/**
 * Several rows share these grounds; one more here is measured against the fronts of them all.
 */
const surfaces: ColorToken[] = ['backgroundBase', 'backgroundSurface', 'backgroundLayer'];
/**
 * The literal types let the names built from these in the tables be checked as colour tokens.
 */
const statuses = ['Neutral', 'Positive', 'Important', 'Info', 'Alert', 'Warning', 'Verification'] as const;

/** What is drawn on what: colours in front, then their grounds. */
type Pairs<Front = ColorToken, Ground = ColorToken> = [Front[], Ground[]][];

/**
 * Within a row every front is measured on every ground: the first has 3 fronts and 5 grounds, so
 * 15 pairs. Colours that don't meet on screen therefore need separate rows. The button rows built
 * from a state pair a text only with the background of that same state.
 */
const texts: Pairs = [
  [
    ['contentDefault', 'contentSubtle', 'contentStrong'],
    [...surfaces, 'backgroundHover', 'backgroundAccent'],
  ],
  [['contentLink', 'linkDefaultBase', 'linkDestructiveBase'], surfaces],
  // What can't be pressed says why.
  [['contentDisabled'], [...surfaces, 'componentButtonPrimaryBackgroundDisabled']],
  [
    ['contentOnDark'],
    ['backgroundBrand', 'coreRed', 'coreGreen', 'coreBlue', 'coreBlueD3', 'corePurpleD2', 'coreNavyD4'],
  ],
  [
    ['contentOnLight', 'coreNavyD3'],
    ['coreYellowL4', 'coreYellowL5', 'coreGreyL2', 'coreGreyL4', 'brandTertiaryDefault'],
  ],
  ...statuses.flatMap((status): Pairs => [
    [[`system${status}ContentOnDefault`], [`system${status}BackgroundDefault`]],
    [[`system${status}ContentOnSubtle`, `system${status}LinkOnSubtle`], [`system${status}BackgroundSubtle`]],
    [[`system${status}ContentAccent`], ['backgroundSurface', `system${status}BackgroundSubtle`]],
  ]),
  ...(['Base', 'Hover', 'Active'] as const).flatMap((state): Pairs => [
    [[`componentButtonPrimaryContent${state}`], [`componentButtonPrimaryBackground${state}`]],
    [[`componentButtonSecondaryContent${state}`], [`componentButtonSecondaryBackground${state}`]],
    [[`componentButtonTertiaryContent${state}`], [`componentButtonTertiaryBackground${state}`]],
    [[`componentButtonDestructiveContent${state}`], [`componentButtonDestructiveBackground${state}`]],
    [[`componentButtonTransparentContent${state}`, `componentButtonButtonLinkContent${state}`], surfaces],
    [[`componentTabPrimaryLabel${state}`, `componentTabPrimaryDescription${state}`], ['backgroundSurface']],
  ]),
  [['componentPillPrimaryContentBase'], ['componentPillPrimaryBackgroundBase', 'componentPillPrimaryBackgroundHover']],
  [
    ['componentPillPrimaryContentSelected'],
    ['componentPillPrimaryBackgroundSelected', 'componentPillPrimaryBackgroundSelectedHover'],
  ],
  [
    ['componentDataInputContentBase', 'componentDataInputContentSubtle', 'componentDataInputContentError'],
    ['componentDataInputBackgroundBase', 'componentDataInputBackgroundLayer'],
  ],
  [['componentDataInputLabelBase', 'componentDataInputLabelActive', 'componentDataInputLabelError'], surfaces],
];

/**
 * Borders, indicators and accents, crossed in the same way but held to the lower limit.
 */
const shapes: Pairs = [
  [
    ['brandPrimaryDefault', 'borderActive', 'componentTabPrimaryIndicatorActive'],
    ['backgroundBase', 'backgroundSurface'],
  ],
  [
    [
      'componentSelectionControlBorderBase',
      'componentSelectionControlBorderSelected',
      'componentSelectionControlBorderError',
      'componentSelectionControlBackgroundUnselected',
    ],
    ['backgroundBase', 'backgroundSurface'],
  ],
  [
    ['componentSelectionControlForegroundSelected'],
    ['componentSelectionControlBackgroundSelected', 'componentSelectionControlBackgroundSuccess'],
  ],
  [
    ['componentDataInputBorderBase', 'componentDataInputBorderActive', 'componentDataInputBorderError'],
    ['componentDataInputBackgroundBase'],
  ],
  [
    ['componentButtonSecondaryBorderBase', 'componentButtonTertiaryBorderBase'],
    ['backgroundBase', 'backgroundSurface'],
  ],
  [statuses.map((status) => `system${status}BorderDefault` as const), ['backgroundSurface']],
  [['systemPositiveContentAccent', 'systemImportantContentAccent'], ['systemNeutralBackgroundDefault']],
];

/** The pairs that are fainter than they may be. */
function faintPairs<Front extends string, Ground extends string>(
  pairs: Pairs<Front, Ground>,
  least: number,
  fronts: Readonly<Record<Front, string>>,
  grounds: Readonly<Record<Ground, string>>,
  page: string,
) {
  // The limit applies to the exact ratio and rounding comes after it, so 4.497 is still reported,
  // as "4.50".
  return pairs.flatMap(([frontNames, groundNames]) =>
    frontNames.flatMap((front) =>
      groundNames
        .map((ground) => ({ name: `${front} on ${ground}`, ratio: contrast(fronts[front], grounds[ground], page) }))
        .filter(({ ratio }) => ratio < least)
        .map(({ name, ratio }) => `${name}: ${ratio.toFixed(2)}`),
    ),
  );
}

// One record serves as fronts and grounds, since both are tokens of the same theme. An empty list
// is expected, so a failure shows the faint pairs with their ratios.
test.each(Object.entries(productThemes))('the theme %s can be read', (_key, { colors }) => {
  expect(faintPairs(texts, READABLE_TEXT, colors, colors, colors.backgroundSurface)).toEqual([]);
  expect(faintPairs(shapes, VISIBLE_SHAPE, colors, colors, colors.backgroundSurface)).toEqual([]);
});

/**
 * Fronts and grounds are keys of two different records, and a name may be in both: "primary" is a
 * text colour in the first row and a background in the third.
 */
const sportsbookTexts: Pairs<keyof SportsbookTheme['textColors'], keyof SportsbookTheme['backgroundColors']> = [
  [
    ['copy', 'subCopy', 'heading', 'link', 'primary', 'footerLink', 'error', 'success', 'contentWarning', 'hint'],
    ['screen', 'content', 'plain', 'cardHighlight', 'modal', 'standard', 'contentSubtle'],
  ],
  [
    ['copy', 'boostBuilderInfoPanelText'],
    [
      'warningSubtle',
      'infoSubtle',
      'successSubtle',
      'generositySubtle',
      'rewardsIconBackground',
      'informationBackgroundLight',
      'boostBuilderInfoPanelBackground',
      'neutral',
      'marketsSuspended',
      'tagDefault',
      'accent',
      'warningBanner',
    ],
  ],
  [
    ['copyDarkBackground', 'buttonCopy', 'contentOnDark', 'cardTitleDarkBackground'],
    [
      'action',
      'alert',
      'errorBanner',
      'live',
      'newTag',
      'primary',
      'primaryAccent',
      'promotional',
      'generosityGamesPromoComplete',
      'prominentCardBannerColor',
      'scoreboardBackground',
      'scoreboardStatsBackground',
      'dataVizBackground',
      'pillsSelectedEventPage',
      'xSaleBackground',
    ],
  ],
  [['disabledCopy'], ['plain', 'content', 'disabled']],
  [
    ['prominentPreLiveText', 'disabledContentScoreboard'],
    ['prominentCardBannerColor', 'scoreboardBackground'],
  ],
  [
    ['oddsBoostTagText', 'copyLightBackground'],
    ['oddsBoost', 'oddsBoostLight', 'betBackTokenTag', 'generosityCore', 'rewardPillDisc', 'bonusFundsDisc'],
  ],
  [['oddsBoostHighlightContrast', 'subCopy'], ['oddsBoostHighlight']],
  [['flameTagText'], ['flameTag', 'flameTagNeutral']],
  [
    ['qvPro', 'qvProSubtle', 'qvProFooterLink', 'qvProInterstitial'],
    ['qvProBenefit', 'qvProProgramBackground'],
  ],
];

// Translucent grounds are taken to lie on the plain background of the same theme.
test.each(Object.values(availableThemes))('the sportsbook theme $theme.type can be read', ({ theme }) => {
  const { textColors, backgroundColors } = theme;
  expect(faintPairs(sportsbookTexts, READABLE_TEXT, textColors, backgroundColors, backgroundColors.plain)).toEqual([]);
});
