import { createSelector } from '@reduxjs/toolkit';
import { Flag } from '#/config/flags/flag';
import { getMarkets } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { CurrentBetType } from '../model/betslipTypes';
import { getCurrentBetType, getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { getSingleBets } from '../model/selectors/mainSelectors';
import { getSGPEventId } from '../model/selectors/sgpSelectors';

const FEWEST_SELECTIONS = 2;
const MOST_SELECTIONS = 9;

export const getIsTrendingLegsExpanded = ({ betslip }: RootState) => betslip.betslipExpanders.trendingLegsExpanded;

/** For one same game parlay on a game that hasn't started, as long as there is room for another leg. */
export function getIsTrendingLegsSectionVisible(state: RootState): boolean {
  const count = getNumberOfSelectionsInBetslip(state);
  if (count < FEWEST_SELECTIONS || count > MOST_SELECTIONS) return false;
  if (getCurrentBetType(state) !== CurrentBetType.SGP || getSGPEventId(state) === undefined) return false;
  const markets = getSingleBets(state).map(({ legs: [leg] }) => getMarkets(state)[leg?.marketId ?? '']);
  const eventId = markets[0]?.eventId;
  const isOneUpcomingGame = markets.every((market) => market && !market.inPlay && market.eventId === eventId);
  return eventId !== undefined && isOneUpcomingGame && QVFeatureFlags.get(Flag.VOLTI_ENABLE_BETSLIP_TRENDING_LEGS);
}

export interface BetslipBetLeg {
  eventId: number;
  marketId: string;
  selectionId: number;
}

/** What is on the betslip, as far as it is known which game it is on. */
export const getBetslipBetLegs = createSelector(getSingleBets, getMarkets, (singles, markets): BetslipBetLeg[] =>
  singles.flatMap(({ legs: [leg] }) => {
    const eventId = leg && markets[leg.marketId]?.eventId;
    return leg && eventId ? [{ eventId, marketId: leg.marketId, selectionId: leg.selectionId }] : [];
  }),
);
