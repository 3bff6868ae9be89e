import type { QuickBetsMarket, QuickBetsTab } from '#/services/documents/live/quickBets';
import { TEMPLATES_TO_ALLOW_SHOW_MORE_TOGGLE } from './quickBetsVocabulary';

/** What surrounds the selections of a market in the list. */
export interface RowFeatures {
  /** It stands with others under one header. */
  isAggregateMarket: boolean;
  isFirstAggregateMarketRow: boolean;
  isLastAggregateMarketRow: boolean;
  /** Same game parlays are offered on it, or on one under the same header. */
  isSGPMarket: boolean;
  hasHeader: boolean;
  hasStatsBanner: boolean;
  hasTopSpacer: boolean;
  hasBottomSpacer: boolean;
  hasShowMoreButton: boolean;
  isCompact: boolean;
}

export interface RowFeaturesContext {
  /** The market's place in the selected tab. */
  index: number;
  quickBetsMLBFlag?: { batterUpTemplate?: boolean };
  competition?: string;
  sgmMarketIds?: readonly string[];
  /** One set for each time that the list is built, given for all of its markets in order: each adds its own key. */
  seenAggregateKeys: Set<string>;
  selectedTab?: QuickBetsTab;
}

/** In baseball markets stand together only where the experiment has them so. */
function isAggregate({ aggregateKey }: QuickBetsMarket, { competition, quickBetsMLBFlag }: RowFeaturesContext) {
  return Boolean(aggregateKey) && (competition !== 'MLB' || quickBetsMLBFlag?.batterUpTemplate === true);
}

export function getRowFeatures(market: QuickBetsMarket, context: RowFeaturesContext): RowFeatures {
  const { index, competition, sgmMarketIds = [], seenAggregateKeys, selectedTab } = context;
  const { aggregateKey = '', displayLimit, selections, type, options } = market;
  const isAggregateMarket = isAggregate(market, context);
  const isFirstAggregateMarketRow = isAggregateMarket && !seenAggregateKeys.has(aggregateKey);
  const isLastAggregateMarketRow = isAggregateMarket && selectedTab?.markets[index + 1]?.aggregateKey !== aggregateKey;
  if (isAggregateMarket) seenAggregateKeys.add(aggregateKey);

  const hasSGP = ({ marketId }: QuickBetsMarket) => sgmMarketIds.includes(marketId);
  const group = selectedTab?.markets.filter((other) => other.aggregateKey === aggregateKey) ?? [];
  return {
    isAggregateMarket,
    isFirstAggregateMarketRow,
    isLastAggregateMarketRow,
    isSGPMarket: isFirstAggregateMarketRow ? group.some(hasSGP) : hasSGP(market),
    hasHeader: !isAggregateMarket || isFirstAggregateMarketRow,
    hasStatsBanner: !isAggregateMarket || isFirstAggregateMarketRow,
    hasTopSpacer: index === 0 && !isAggregateMarket && Boolean(selectedTab?.filters?.length),
    hasBottomSpacer: !isAggregateMarket || isLastAggregateMarketRow,
    hasShowMoreButton:
      displayLimit !== undefined &&
      selections.length > displayLimit &&
      !options?.useNewPlayerHeader &&
      TEMPLATES_TO_ALLOW_SHOW_MORE_TOGGLE.includes(type),
    isCompact: competition === 'NFL',
  };
}
