import { createSelector } from '@reduxjs/toolkit';
import { RunnerStatus } from '#/services/documents/betting';
import { getRunnerId } from '#/store/core/getRunnerId';
import betValidator from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { findTeaserFailure } from '../bets/teaserGroups';
import { getTeaserWithOdds } from '../entries/betEntries';
import * as factories from './betslipSelectors';
import type { BetslipState, TeaserGroup } from '../betslipTypes';
import { createMoneySelectors, type ValidBetsSelector } from './createMoneySelectors';

const getGroups = createSelector(
  ({ teaser }: BetslipState) => teaser.bets,
  (groups) => Object.values(groups),
);
export const getTeaserBets = ({ betslip }: RootState) => getGroups(betslip);

/** What a teaser can be bought at, and where in that list the customer's choice stands. */
export const getTeaserBet = createSelector(
  ({ betslip }: RootState, groupId: number) => getTeaserWithOdds(betslip, groupId),
  (teaserBet) => {
    const { bet, chosenOffer } = teaserBet ?? {};
    const index = bet?.offers?.findIndex(({ offset }) => offset === chosenOffer?.offset) ?? -1;
    return { offers: bet?.offers, chosenOfferIndex: chosenOffer && index >= 0 ? index : undefined };
  },
);

/** The group that stands first. */
export function getFirstGroupId({ betslip }: RootState): number | undefined {
  const [groupId] = Object.keys(betslip.teaser.bets);
  return groupId === undefined ? undefined : Number(groupId);
}

const isValidTeaser = ({ teaserBet, runnerFailures }: TeaserGroup) =>
  teaserBet !== undefined &&
  findTeaserFailure({ runnerFailures }) === undefined &&
  teaserBet.bet.legs.length > 1 &&
  betValidator.canPlaceBet(teaserBet.bet, RunnerStatus.ACTIVE);

const getValidTeasers = createSelector(getGroups, (groups) => groups.filter(isValidTeaser));
const getBetsOf = (groups: readonly TeaserGroup[]) => groups.flatMap(({ teaserBet }) => teaserBet ?? []);

export const getValidTeaserBets: ValidBetsSelector = createSelector(getValidTeasers, getBetsOf);
const getBetsInError = createSelector(getGroups, (groups) =>
  getBetsOf(groups).filter(({ bet }) => betValidator.isInError(bet, RunnerStatus.ACTIVE)),
);

/** A teaser sells another line at a fixed price: what the customer agrees to is the line. */
const getHandicapChangedBets = (betslip: BetslipState, infos: RunnerInfos) =>
  getValidTeaserBets(betslip, infos).filter(({ bet }) =>
    bet.legs.some((leg) => infos[getRunnerId(leg)]?.handicapChange !== OddsChange.NONE),
  );

/** The runners of a group that the customer has ticked. */
const getCheckedDisplayRunnerIds = ({ displayLegs }: TeaserGroup, { selections }: BetslipState) =>
  displayLegs.map(getRunnerId).filter((id) => selections[id]?.includeInTeaser);

const getWageredInactiveBets = (betslip: BetslipState, infos: RunnerInfos) =>
  getValidTeasers(betslip).filter((group) =>
    getCheckedDisplayRunnerIds(group, betslip).some((marketSelectionId) =>
      isRunnerPadlocked(infos, { marketSelectionId }),
    ),
  );

export const {
  getTotalWagerAmount,
  getTotalFees,
  getFormattedTotalToWin,
  getIsWinHigherThanTotalCharge,
  getUsedBonusBetAmount,
  getAdditionalFundsRequired,
  getHasLostReward,
  getAwaitsReward,
  isInsufficientFunds,
} = createMoneySelectors(getValidTeaserBets);
export const getWageredBetCount = factories.getWageredBetCount(getValidTeaserBets);
export const isBetSlipValid = factories.isBetSlipValid(getValidTeaserBets, getBetsInError);
export const betsHaveChangesToAccept = factories.betSlipHasChangesToAccept(
  getHandicapChangedBets,
  getWageredInactiveBets,
);
