import { isAndroidDevice, isWeb } from '#/config/platform/platformChecks';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { themeMeasures } from '#/config/theme/sportsbook/themeMeasures';
import {
  BasketFieldBanner,
  BasketPossession,
  BasketShape,
  FEShape,
  FieldBannerType,
  FieldTransition,
  HighlightField,
  HighlightFullscreen,
  LineMarkers,
  RedZoneAnimation,
} from './playKinds';
import { ContentCardTabType } from './vocabulary';

// What the whole tracker looks like, and all that it can show.

const { copy } = themeMeasures.fontFamily;
export const FONTS = { regular: copy.default, bold: copy.bold, condensed: copy.condensed };

export const THEME = {
  colors: {
    /** Of a team without a colour, and of a half whose team isn't known. */
    fieldFallbacks: {
      FOOTBALL: { Home: '#2F6B4F', Away: '#3E5C76' },
      BASKET: { Home: '#8A5A2B', Away: '#3E5C76' },
    },
    cardTabsBorderColor: core.coreWhiteTint010,
    cardTabSelected: core.coreWhiteTint010,
    whiteContent: core.coreWhite,
    cardDescription: core.coreWhite,
  },
};

export const SCRIMMAGE_LINE_COLOR = '#3FA9F5';
export const YARD_LINE_COLOR = '#FFD84D';
export const RED_ZONE_BACKGROUND_COLOR = 'rgba(236, 36, 36, 0.6)';

export const TOP_PADDING = 4;
export const BOTTOM_PADDING = 4;
export const HORIZONTAL_PADDING: number | `${number}%` = isWeb ? '4%' : 16;
/** From the content, which shares are counted of, out to the same edge. */
export const BEYOND_CONTENT: number | `${number}%` = isWeb ? '-4.35%' : -16;
/** A wider field wouldn't leave its words their height. */
export const DATAVIZ_CONTENT_MAX_WIDTH = 390;
export const DATAVIZ_FIELD_VIEW_CONTENT_MAX_WIDTH = 420;

export interface CardTab {
  type: ContentCardTabType;
  isDefault?: boolean;
  /** Only where the competition's configuration names it. */
  isExtra?: boolean;
}

export const SUPPORTED_CARD_TABS: readonly CardTab[] = [
  { type: ContentCardTabType.CurrentPlayTab, isDefault: true },
  { type: ContentCardTabType.PlayersTab },
  { type: ContentCardTabType.BetTrackingTab, isExtra: true },
  { type: ContentCardTabType.CustomTab, isExtra: true },
];

export const FOOTBALL_SUPPORTED_ANIMATIONS: readonly string[] = [
  HighlightFullscreen,
  HighlightField,
  FieldTransition,
  FEShape,
  FieldBannerType,
  LineMarkers,
  RedZoneAnimation,
].flatMap((kinds) => Object.values<string>(kinds));

export const BASKETBALL_SUPPORTED_ANIMATIONS: readonly string[] = [
  BasketShape,
  BasketFieldBanner,
  BasketPossession,
].flatMap((kinds) => Object.values<string>(kinds));

export const STROKE_WIDTH_SHOT = 4;
const STROKE_WIDTH_LINE_ON_PHONES = isAndroidDevice ? 2.8 : 2.4;
/** Of the ball's way over the field. */
export const STROKE_WIDTH_LINE = isWeb ? 3 : STROKE_WIDTH_LINE_ON_PHONES;
export const STROKE_WIDTH_ELLIPSE = isWeb ? 2 : 1;
export const MIN_STROKE_WIDTH_CROSS = 3;
export const MAX_STROKE_WIDTH_CROSS = isWeb ? 4 : 3;
export const CROSS_SIZE = 7;
export const MISSED_SHOT_CROSS_Y_OFFSET = -5;
export const MISSED_SHOT_Y_OFFSET = -9;
