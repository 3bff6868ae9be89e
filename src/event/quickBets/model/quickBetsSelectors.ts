/*
 * Reads from the store which markets of the tabs have no price and which have hasSGM set. Both
 * lists flatten the tabs first and return market ids in tab order; a market that stands in two
 * tabs gives its id twice.
 */
import type { QuickBetsMarket, QuickBetsTab } from '#/services/documents/live/quickBets';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerInfos, getRunnerTrueDecimalOdds } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';

const marketsOf = (tabs: readonly QuickBetsTab[]) => tabs.flatMap(({ markets }) => markets);

/**
 * One priced selection is enough. Odds of 0 or undefined count as no price, and a market without
 * selections has none.
 */
const hasPrice = (state: RootState, { marketId, selections }: QuickBetsMarket) =>
  selections.some(({ selectionId }) =>
    Boolean(
      getRunnerTrueDecimalOdds(getRunnerInfos(state), { marketSelectionId: getRunnerId({ marketId, selectionId }) }),
    ),
  );

/** Markets that were never priced. One that has closed keeps its place until the service names what comes after it. */
export const listMarketIdsWithoutPrices = (state: RootState, tabs: readonly QuickBetsTab[]): string[] =>
  marketsOf(tabs)
    .filter((market) => !hasPrice(state, market))
    .map(({ marketId }) => marketId);

export const listSgmMarketIds = (state: RootState, tabs: readonly QuickBetsTab[]): string[] =>
  marketsOf(tabs)
    .map(({ marketId }) => marketId)
    .filter((marketId) => getMarket(state, marketId)?.hasSGM);
