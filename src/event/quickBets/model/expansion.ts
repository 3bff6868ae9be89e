import type { QuickBetsMarket } from '#/services/documents/live/quickBets';

/** Markets under one header open and close together. */
export const expansionKeyOf = ({ aggregateKey, key }: QuickBetsMarket) => aggregateKey || key;

/** Whether the market's header lets the customer close it. */
const isClosable = ({ options, marketHeader }: QuickBetsMarket, isPlayerFromMarketHeader: boolean) =>
  Boolean(
    options?.useNewPlayerHeader && !isPlayerFromMarketHeader ? options.isCollapsable : marketHeader?.isInteractable,
  );

/** The keys that a tab's headers open and close, in order. What has no such header is always open. */
export const listExpansionKeys = (markets: readonly QuickBetsMarket[], isPlayerFromMarketHeader: boolean): string[] => [
  ...new Set(markets.filter((market) => isClosable(market, isPlayerFromMarketHeader)).map(expansionKeyOf)),
];
