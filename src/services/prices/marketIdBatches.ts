import type { RootState } from '#/store/storeTypes';
import { inBatches } from '../http/requests';
import { MarketType } from '../documents/betting';

// The markets that price requests ask for: each once, in lists of at most the size that a request may have.

export function batchMarketIds(marketIds: readonly string[] = [], batchSize: number): string[][] {
  return inBatches([...new Set(marketIds)], batchSize);
}

type Polled = Pick<RootState, 'betslip' | 'interestedPollingData' | 'cache'>;

function reduceBetslipMarketIds({ betslip }: Pick<Polled, 'betslip'>): string[] {
  return Object.values(betslip.selections).flatMap(({ legs }) => legs?.[0]?.marketId || []);
}

const collectMarketIds = ({ interestedPollingData }: Pick<Polled, 'interestedPollingData'>): string[] =>
  Object.values(interestedPollingData.markets).flatMap((ids) => ids ?? []);

/** The betslip's markets lead, then those on screen, then those that price buttons watch. */
export const interestedMarketsChangeIds = (state: Polled, batchSize: number) =>
  batchMarketIds(
    [...reduceBetslipMarketIds(state), ...collectMarketIds(state), ...state.interestedPollingData.marketSubscription],
    batchSize,
  );

export const betSlipMarketChangeIds = (state: Polled, batchSize: number) =>
  batchMarketIds(reduceBetslipMarketIds(state), batchSize);

/** Of the betslip and of all games under way on screen, which can't wait for a push. */
export const interestedInPlayBetSlipMarketsChangeIds = (state: Polled, batchSize: number) =>
  batchMarketIds(
    [
      ...reduceBetslipMarketIds(state),
      ...collectMarketIds(state).filter((id) => state.cache.cmsContent.markets[id]?.inPlay === true),
    ],
    batchSize,
  );

/** One list for one request. */
export const oddsBoostMarketsChangeIds = ({ cache }: Pick<Polled, 'cache'>): string[] =>
  Object.values(cache.cmsContent.markets).flatMap((market) =>
    market?.marketType === MarketType.ODDS_BOOST ? market.marketId : [],
  );

export const addToBetslipMarketIds = (
  added: { newSelections?: readonly { marketId: string }[] } | undefined,
  batchSize: number,
) =>
  batchMarketIds(
    added?.newSelections?.map(({ marketId }) => marketId),
    batchSize,
  );

export function toggleSelectionMarketIds(toggled: { runner?: { marketId?: string } } | undefined): string[][] {
  const marketId = toggled?.runner?.marketId;
  return marketId ? [[marketId]] : [];
}

export const extractMarketIdsFromValues = (
  added: Readonly<Record<string, readonly string[]>> | undefined,
  batchSize: number,
) => batchMarketIds(Object.values(added ?? {}).flat(), batchSize);

export const extractMarketIdsFromKeys = batchMarketIds;
