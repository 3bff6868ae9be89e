/*
 * Gathers the fonts, sizes, distances and timings that don't depend on the mode into one object,
 * made when the module loads. Font sizes and most fonts are base tokens under the sportsbook kit's
 * own names, while the other measures are mostly written out here. Both sportsbook themes spread
 * this object, so they share its nested groups: a change to one at run time would show in both.
 */
import { Dimensions } from 'react-native';
import { baseLightTheme } from '../tokens/baseThemes';
import { Spacing } from './Spacing';

/**
 * Reading from the light theme does for both modes as far as fonts and sizes go, since the dark
 * base theme spreads the same tokens. The scrollbar colours taken from `colors` stay those of the
 * light theme in dark mode too.
 */
const { colors, fonts, fontSizes } = baseLightTheme;
/**
 * Stands under both `bold` and '700', so a lookup by name and one by weight give the same font.
 */
const BOLD_FONT = 'ProximaNova-Bold';
/**
 * A curve in CSS notation, kept as text. React Native's own `Easing` works with functions, so this
 * string can't be passed to it as it is.
 */
const EASE_IN_OUT = 'cubic-bezier(0.40,0.00,0.20,1.00)';

/** Everything of the sportsbook theme that both modes share. The spacing keeps the window's width at start. */
export const themeMeasures = {
  spacing: Spacing(Dimensions.get('window').width),
  fontFamily: {
    copy: {
      default: fonts.bodyMediumRegular,
      numeric: fonts.bodyMediumRegular,
      '400': fonts.bodyMediumRegular,
      condensed: fonts.labelMedium,
      bold: BOLD_FONT,
      '700': BOLD_FONT,
    },
    heading: { default: 'Shentox-Bold', italic: 'Shentox-BoldItalic' },
  },
  fontSizes: {
    tinylabel: fontSizes.labelXSmall,
    tinycopy: fontSizes.bodyXSmallRegular,
    smallcopy: fontSizes.bodySmallRegular,
    subtitle: fontSizes.headingXSmall,
    default: fontSizes.bodyMediumRegular,
    subheading: fontSizes.headingMedium,
    title: fontSizes.headingLarge,
    modal: fontSizes.bodyXLargeRegular,
    smallheading: fontSizes.headingXLarge,
    heading: fontSizes.headingXxLarge,
    largeModal: fontSizes.jumboSmall,
    prominentCopy: fontSizes.jumboMedium,
    massiveModal: fontSizes.jumboLarge,
    massiveHeading: fontSizes.jumboXLarge,
  },
  lineHeights: {
    labelXSmall: 10,
    tinycopy: 12.5,
    subtitle: 14,
    small: 15,
    default: 17.5,
    large: 20,
    largePlus: 35,
  },
  gradientCoordinates: {
    leftTop: { x: 0, y: 0 },
    rightTop: { x: 1, y: 0 },
    leftBottom: { x: 0, y: 0.7 },
    rightBottom: { x: 1, y: 0.7 },
  },
  borderRadius: { default: 4, bottomSheet: 16, bottomSheetInner: 12, liveTag: 2 },
  scrollbars: {
    defaultPill: colors.coreGreyD1,
    defaultTrack: colors.coreGreyL4,
    primaryAccent: colors.coreNavy,
    plain: colors.coreWhite,
  },
  other: {
    betslip: { inputField: { debounce: 300 } },
    modal: { dialogMaxWidth: 420 },
    dropdown: { width: 375, arrowPosition: 14, offsetX: -338, offsetY: 13, avatarSize: 32 },
    minTappableAreaNative: 44,
    progressBarCounter: { borderSize: 1, size: 17 },
    oddsBoostBanner: { titleWidth: 60, height: 17 },
  },
  /** Durations in milliseconds. */
  animation: {
    default: { timing: { fadeOutIn: 200 } },
    oddsChanges: { pauseDuration: 5000, fadeInOutDuration: 200, timing: { easeInOut: EASE_IN_OUT } },
    bab: { timing: { duration: 100, easeInOut: EASE_IN_OUT } },
  },
};
