import { type ZoneType, ZoneTypeValues } from '#/services/documents/casinoGames';

interface TileSize {
  width: number;
  height: number;
}

export const GRID_ITEM_SPACING = 8;
/** Of a tile that stands alone in two rows. */
const MAX_ITEM_HEIGHT = 280;

const DIMENSIONS = {
  TALL: { width: 160, height: MAX_ITEM_HEIGHT },
  TWO_ROW: { width: 108, height: 136 },
  DEFAULT: { width: 130, height: 166 },
  SPOTLIGHT: {
    FEATURED: { width: 224, height: MAX_ITEM_HEIGHT },
    TWO_ROW: { width: 108, height: 136 },
    LANDSCAPE: { width: 224, height: 136 },
  },
} as const;

function spotlightSize(index: number): TileSize {
  const { FEATURED, TWO_ROW, LANDSCAPE } = DIMENSIONS.SPOTLIGHT;
  if (index === 0) return FEATURED;
  return (index - 1) % 4 < 2 ? TWO_ROW : LANDSCAPE;
}

/** Whether the tile stands under the one before it. */
export function getIsBottomItem(layout: ZoneType, index: number): boolean {
  if (layout === ZoneTypeValues.SPOTLIGHT) return index > 0 && index % 2 === 0;
  return layout === ZoneTypeValues.TWO_ROW && index % 2 === 1;
}

export function getItemDimensions(layout: ZoneType, index: number, totalItems: number): TileSize {
  if (layout === ZoneTypeValues.TALL) return DIMENSIONS.TALL;
  if (layout !== ZoneTypeValues.TWO_ROW && layout !== ZoneTypeValues.SPOTLIGHT) return DIMENSIONS.DEFAULT;
  const size = layout === ZoneTypeValues.TWO_ROW ? DIMENSIONS.TWO_ROW : spotlightSize(index);
  const isAlone = index === totalItems - 1 && !getIsBottomItem(layout, index);
  return isAlone ? { ...size, height: MAX_ITEM_HEIGHT } : size;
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
