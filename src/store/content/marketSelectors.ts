import type { RootState } from '../storeTypes';
import type { CachedMarket, CachedRunner } from './contentRecords';

export const getMarkets = (state: RootState) => state.cache.cmsContent.markets;
export const getMarket = (state: RootState, marketId: string): CachedMarket | undefined => getMarkets(state)[marketId];
export const getIsMarketInPlay = (state: RootState, marketId: string) => getMarket(state, marketId)?.inPlay === true;

/** The id under which other products and analytics know the market; its own while no other is known. */
export const getExternalMarketId = (state: RootState, marketId: string): string =>
  getMarket(state, marketId)?.associatedMarkets?.[0]?.externalMarketId ?? marketId;

/** What the betslip keeps of a runner. */
export const getRunnerDetailsNameAndLogo = ({ runnerName, nameAbbr, logo }: CachedRunner) => ({
  name: runnerName,
  nameAbbr,
  logo,
});
