import { HostType } from '#/config/environment/hostTypes';
import type { getFacetSearchMarketData } from '#/services/search/facetDocuments';
import {
  receiveCompetitionRecords,
  receiveEventRecords,
  receiveMarkets,
  ReceiveMarketSource,
} from '#/store/content/contentActions';
import type { MarketRecord } from '#/store/content/contentRecords';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { AppThunk } from '#/store/storeTypes';

/** A selection by the ids under which somebody noted it: its market may have another one by now. */
export interface RunnerReference {
  marketId: string;
  selectionId: number | string;
}

type MarketSearch = ReturnType<typeof getFacetSearchMarketData>;
const isEmpty = (records: object) => Object.keys(records).length === 0;

/** Fetches markets with all they belong to, and keeps them; nothing when any of it is missing. */
export const marketFetcher =
  (marketIds: readonly string[], apiKeyOverride?: string): AppThunk<Promise<MarketSearch | undefined>> =>
  async (dispatch, getState, { methods }) => {
    const before = getState().cache.runnerInfos;
    try {
      const found = await methods[HostType.MGA].getMarkets.fetch(marketIds, apiKeyOverride).promise;
      const { markets, events, competitions } = found;
      if (isEmpty(markets) || isEmpty(events) || isEmpty(competitions)) return undefined;
      const { runnerInfos } = getState().cache;
      dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }, false, ReceiveMarketSource.MarketFetcher));
      // The prices known until now may be hours old. What has come since is younger than this answer.
      const hasNewer = ({ marketId, runners = [] }: MarketRecord) =>
        runners
          .map(({ selectionId }) => getRunnerId({ marketId, selectionId }))
          .some((key) => runnerInfos[key] !== before[key]);
      const news = Object.fromEntries(Object.entries(markets).filter(([, market]) => market && !hasNewer(market)));
      dispatch(receiveMarkets({ markets: news, marketsIdsToRemove: [] }, true, ReceiveMarketSource.SMP));
      dispatch(receiveEventRecords({ events }));
      dispatch(receiveCompetitionRecords({ competitions }));
      return found;
    } catch {
      return undefined;
    }
  };

/** The id by which the betslip knows a market; the empty text when the market wasn't found. */
export function getLocalMarketId(marketId: string, markets: MarketSearch['markets']): string {
  if (Object.hasOwn(markets, marketId)) return marketId;
  const isMeant = ({ externalMarketId }: { externalMarketId?: string }) => externalMarketId === marketId;
  return Object.values(markets).find((market) => market?.associatedMarkets?.some(isMeant))?.marketId ?? '';
}

/** The selections as the betslip takes them; nothing when their markets could not be fetched. */
export const fetchMarketsAndReturnValidRunners =
  (runners: readonly RunnerReference[]): AppThunk<Promise<{ marketId: string; selectionId: number }[] | undefined>> =>
  async (dispatch) => {
    const found = await dispatch(marketFetcher(runners.map(({ marketId }) => marketId)));
    if (!found) return undefined;
    return runners
      .map(({ marketId, selectionId }) => ({
        marketId: getLocalMarketId(marketId, found.markets),
        selectionId: Number(selectionId),
      }))
      .filter(({ marketId }) => marketId !== '');
  };
