import { type AnyMarketLayoutType, MarketLayoutTypes } from '../layout/layoutKinds';

/** A market name goes when all its markets have closed. The game lines stay, whatever closes. */
export const shouldHideMarketNameCell = (
  marketIds: readonly string[],
  childMarketLayoutTypes: readonly AnyMarketLayoutType[],
  removedMarketIds: readonly string[],
) =>
  removedMarketIds.length > 0 &&
  marketIds.every((id) => removedMarketIds.includes(id)) &&
  !childMarketLayoutTypes.includes(MarketLayoutTypes.Gamelines);
