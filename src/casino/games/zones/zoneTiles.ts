import { type ZoneType, ZoneTypeValues } from '#/services/documents/casinoGames';
import { DeviceInfo } from '#/shell/device/deviceInfo';

interface TileSize {
  width: number;
  height: number;
}

export const GRID_ITEM_SPACING = 8;

const tileSizes = {
  mobile: {
    TALL: { width: 160, height: 280 },
    TWO_ROW: { width: 108, height: 136 },
    DEFAULT: { width: 130, height: 166 },
    SPOTLIGHT: {
      FEATURED: { width: 224, height: 280 },
      TWO_ROW: { width: 108, height: 136 },
      LANDSCAPE: { width: 224, height: 136 },
    },
  },
  tablet: {
    TALL: { width: 202, height: 348 },
    TWO_ROW: { width: 135, height: 170 },
    DEFAULT: { width: 130, height: 166 },
    SPOTLIGHT: {
      FEATURED: { width: 278, height: 348 },
      TWO_ROW: { width: 135, height: 170 },
      LANDSCAPE: { width: 278, height: 170 },
    },
  },
} as const;
type DeviceKind = keyof typeof tileSizes;

const ownKind: DeviceKind = DeviceInfo.isTablet() ? 'tablet' : 'mobile';
export const GRID_BADGE_FONT_SIZE = ownKind === 'tablet' ? 16 : 14;

function spotlightSize(index: number, { FEATURED, TWO_ROW, LANDSCAPE }: (typeof tileSizes)[DeviceKind]['SPOTLIGHT']) {
  if (index === 0) return FEATURED;
  return (index - 1) % 4 < 2 ? TWO_ROW : LANDSCAPE;
}

/** Whether the tile stands under the one before it. */
export function getIsBottomItem(layout: ZoneType, index: number): boolean {
  if (layout === ZoneTypeValues.SPOTLIGHT) return index > 0 && index % 2 === 0;
  return layout === ZoneTypeValues.TWO_ROW && index % 2 === 1;
}

export function getItemDimensions(layout: ZoneType, index: number, totalItems: number, kind = ownKind): TileSize {
  const sizes = tileSizes[kind];
  if (layout === ZoneTypeValues.TALL) return sizes.TALL;
  if (layout !== ZoneTypeValues.TWO_ROW && layout !== ZoneTypeValues.SPOTLIGHT) return sizes.DEFAULT;
  const size = layout === ZoneTypeValues.TWO_ROW ? sizes.TWO_ROW : spotlightSize(index, sizes.SPOTLIGHT);
  const isAlone = index === totalItems - 1 && !getIsBottomItem(layout, index);
  // Alone it fills both rows.
  return isAlone ? { ...size, height: sizes.TALL.height } : size;
}

/** The positions of the games that stand below each other, from left to right. */
export function toColumns(layout: ZoneType, totalItems: number): number[][] {
  const columns: number[][] = [];
  for (let index = 0; index < totalItems; index += 1) {
    if (getIsBottomItem(layout, index)) columns.at(-1)?.push(index);
    else columns.push([index]);
  }
  return columns;
}
