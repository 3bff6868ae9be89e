/*
 * Holds the measures and grounds of the Pulse panel, looked up by header size, then theme mode,
 * then direction. Both sizes share the same grounds and differ only in logo, positions and
 * padding.
 */
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import type { Point } from '#/design-system/sportsbook/layout/gradientLine';
import { PulseCardsOrientation, PulseHeaderSize } from './pulseTypes';

/** The ground of the panel and the line art on it. */
export interface PulseAssetConfig {
  /** For a web page's style sheet; a phone takes the theme's colours between the two points. */
  gradientWeb: string;
  /**
   * Coordinates may go past 1, as the light grounds do with 1.34 and 1.41. Their web gradients
   * likewise end beyond 100%, so the last colour is never fully reached inside the panel.
   */
  gradientStartNative: Point;
  gradientEndNative: Point;
  lineArt: IconName;
}

// Points.
export const LINE_LOGO_TOP = 1;
export const LINE_LOGO_RIGHT = 0;
export const LOGO_LEFT = 16;
export const CONTAINER_BOTTOM_MARGIN = { HORIZONTAl: 0, VERTICAL: 4 };
export const SMALL_PULSE_LOGO_TOP_POSITION = 15;
export const LARGE_PULSE_LOGO_TOP_POSITION = 26;
/**
 * The header adds the wrapper and header paddings together, so a size needs only one of them above
 * 0.
 */
export const SMALL_TOP_PADDING_WRAPPER = 52;
export const LARGE_TOP_PADDING_WRAPPER = 0;
export const SMALL_TOP_PADDING_HEADER = 0;
export const LARGE_TOP_PADDING_HEADER = 136;

/**
 * Both directions share this in dark mode; only their line art differs.
 */
const dark = {
  gradientWeb: 'linear-gradient(162.52deg, #0A0A0A 29.73%, #003328 85.81%)',
  gradientStartNative: { x: 0.19, y: 0.33 },
  gradientEndNative: { x: 0.76, y: 0.89 },
};

/**
 * The nested records make a missing theme mode or direction a type error.
 */
const grounds: Record<SportsbookThemeMode, Record<PulseCardsOrientation, PulseAssetConfig>> = {
  [SportsbookThemeMode.LIGHT]: {
    [PulseCardsOrientation.VERTICAL]: {
      gradientWeb: 'linear-gradient(162deg, #002650 18.58%, #00C898 139.38%)',
      gradientStartNative: { x: 0.1, y: 0.21 },
      gradientEndNative: { x: 1.34, y: 1.41 },
      lineArt: 'pulseVectorLight',
    },
    [PulseCardsOrientation.HORIZONTAL]: {
      gradientWeb: 'linear-gradient(170.56deg, #002650 31.04%, #00C898 256.15%)',
      gradientStartNative: { x: 0.22, y: 0.32 },
      gradientEndNative: { x: 2.19, y: 2.62 },
      lineArt: 'pulseHorizontalVectorLight',
    },
  },
  [SportsbookThemeMode.DARK]: {
    [PulseCardsOrientation.VERTICAL]: { ...dark, lineArt: 'pulseVectorDark' },
    [PulseCardsOrientation.HORIZONTAL]: { ...dark, lineArt: 'pulseHorizontalVectorDark' },
  },
};

/**
 * Logo and heading must stay within the summed top padding: 15 and 26 lie inside 52 for SMALL, 26
 * and 82 inside 136 for LARGE. `as const` keeps the logos as exact names instead of plain strings.
 */
export const PULSE_HEADER_ASSET_MAP = {
  [PulseHeaderSize.SMALL]: {
    ...grounds,
    logo: 'thePulseHorizontal',
    logoTop: SMALL_PULSE_LOGO_TOP_POSITION,
    headingRight: 14,
    headingTop: 26,
    wrapperTopPadding: SMALL_TOP_PADDING_WRAPPER,
    headerTopPadding: SMALL_TOP_PADDING_HEADER,
  },
  [PulseHeaderSize.LARGE]: {
    ...grounds,
    logo: 'thePulse',
    logoTop: LARGE_PULSE_LOGO_TOP_POSITION,
    headingRight: 18,
    headingTop: 82,
    wrapperTopPadding: LARGE_TOP_PADDING_WRAPPER,
    headerTopPadding: LARGE_TOP_PADDING_HEADER,
  },
} as const;
