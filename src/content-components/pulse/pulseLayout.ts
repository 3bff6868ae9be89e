import { PulseCardType, type PulseItem } from './pulseTypes';

/** The markets of the cards, each once. */
export function getAllMarketIds(items: readonly PulseItem[] = []): string[] {
  const ids = items.flatMap(({ cardType, marketId, legs }) =>
    cardType === PulseCardType.SINGLE ? [marketId] : legs.map((leg) => leg.marketId),
  );
  return [...new Set(ids)];
}

interface BoxPadding {
  paddingLeft?: 'base';
  paddingRight?: 'base' | 'siblingSpace';
}

const bothSides: BoxPadding = { paddingLeft: 'base', paddingRight: 'base' };

/** The room beside one card: a list from top to bottom has it on both sides, a carousel between its cards. */
export function getBoxPadding(
  isFirstCard: boolean,
  hasMargins: boolean,
  isFullPage: boolean,
  pageType: string | undefined,
  isVertical: boolean,
  hasGapAfter: boolean,
): BoxPadding {
  if (!isVertical) {
    return { ...(isFirstCard && { paddingLeft: 'base' }), ...(hasGapAfter && { paddingRight: 'siblingSpace' }) };
  }
  return hasMargins || (isFullPage && pageType === 'LIVE') ? bothSides : {};
}
