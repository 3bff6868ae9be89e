import { getCompetitionName, getEventName, getEventStartTime, getSportName } from '#/store/content/contentNames';
import { getExternalMarketId, getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunner } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';

export interface SelectionIds {
  marketId: string;
  selectionId: number;
}

export const getDisplayedDecimalOdds = (state: RootState, selection: SelectionIds) =>
  getRunner(getRunnerId(selection))(state)?.decimalDisplayOdds?.decimalOdds;

/** What the content cache knows of a selection. */
export function describeSelection(state: RootState, { marketId, selectionId }: SelectionIds) {
  const market = getMarket(state, marketId);
  return {
    eventId: market?.eventId,
    eventName: getEventName(state, market?.eventId),
    inPlay: market?.inPlay,
    marketName: market?.marketName,
    selectionId,
    marketId,
    externalMarketId: getExternalMarketId(state, marketId),
    selectionName: market?.runners?.find((runner) => runner.selectionId === selectionId)?.runnerName,
    competitionName: getCompetitionName(state, market?.competitionId),
    selectionDecimalOdds: getDisplayedDecimalOdds(state, { marketId, selectionId }),
    sport: getSportName(state, market?.eventTypeId),
    eventStartTime: getEventStartTime(state, market?.eventId),
  };
}

export const getStandardAddToBetslipSuccessSelections = (
  state: RootState,
  selections: readonly SelectionIds[],
  selectionSourceId: string | undefined,
) => selections.map((selection) => ({ ...describeSelection(state, selection), selectionSourceId }));
