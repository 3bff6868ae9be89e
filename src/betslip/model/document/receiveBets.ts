import { SCOPE } from '#/services/documents/implyBets';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { getRunnerId } from '#/store/core/getRunnerId';
import { SingleBetslipDataType } from '#/store/prices/priceCases';
import { betWithOddsGenerator } from '../bets/betWithOddsGenerator';
import { listSelectedRewards, toggleBetReward } from '../betRewards/betReward';
import { buildSameGameParlays } from '../bets/sameGameParlays';
import { updateTeaserGroups } from '../bets/teaserGroups';
import { type BetslipState, type BetWithOdds, CurrentBetType, type ImpliedBet, type MainBets } from '../betslipTypes';
import { type BetslipDocument, getBetslipCurrentBetTypeFromPayload } from './betslipDocument';

// These change a draft of the store.

/** Every bet of the round robins' page, the parlay of all their selections among them. */
function receiveRoundRobins(state: BetslipState, { parlay, roundRobins, sameGameMultiples }: BetslipDocument) {
  const combinations = [parlay, ...roundRobins, sameGameMultiples.betCombination].filter((bet) => bet !== undefined);
  state.roundRobin.bets = Object.fromEntries(
    combinations.flatMap((combination) =>
      combination.betType
        ? [[combination.betType, betWithOddsGenerator(state.roundRobin.bets[combination.betType], combination)]]
        : [],
    ),
  );
}

const hasWageredSingle = ({ selections }: BetslipState) =>
  Object.values(selections).some(({ entryValue }) => entryValue.WAGER?.decimal !== undefined);

const hasSuspendedSelection = ({ singles }: BetslipDocument) =>
  singles.some(
    (single) =>
      single.key === SingleBetslipDataType.FailedRunnerStatusUpdate && single.suspended === true && !single.isClosed,
  );

/** As if the customer had taken it off: a wager that a bonus bet wrote goes, too. */
function releaseReward({ bet, winAvgOdds }: BetWithOdds) {
  const { selectedReward: rewardId } = bet.rewardData;
  if (rewardId) toggleBetReward(bet, { rewardId, decimalOdds: getTrueDecimalOddsOf(winAvgOdds) });
}

/** While a selection was suspended, another bet may have got the reward of one that now comes back with it. */
function releaseTakenRewards({ parlay, sameGameMultiples, sameGameParlay }: MainBets, inUse: readonly string[]) {
  for (const { betWithOdds } of [parlay, sameGameMultiples, ...Object.values(sameGameParlay)]) {
    const { selectedReward } = betWithOdds?.bet.rewardData ?? {};
    const { numberOfTokens = 1 } = getSelectedBetReward(betWithOdds?.bet) ?? {};
    const isTaken = inUse.filter((id) => id === selectedReward).length >= numberOfTokens;
    if (betWithOdds && isTaken) releaseReward(betWithOdds);
  }
}

/** The bets of the betslip's main view. */
function receiveMainBets(state: BetslipState, document: BetslipDocument) {
  const { parlay, sameGameParlay, sameGameMultiples, markets, wallets, alternativeScopes } = document;
  const shown = {
    currentBetType: state.currentBetType,
    parlay: state.parlay,
    sameGameParlay: state.sameGameParlay,
    sameGameMultiples: state.sameGameMultiples,
  };
  const currentBetType = getBetslipCurrentBetTypeFromPayload(document);
  const hasTypeChanged = currentBetType !== shown.currentBetType;
  const { beforeSuspension } = state;
  const returning = beforeSuspension?.currentBetType === currentBetType ? beforeSuspension : undefined;
  if (returning) releaseTakenRewards(returning, listSelectedRewards(state));
  // A wager on a bet that the view no longer shows first would be placed unseen.
  const isWagerDropped = hasTypeChanged && !returning;
  const price = (previous: BetWithOdds | undefined, combination: ImpliedBet | undefined) =>
    combination && betWithOddsGenerator(previous, combination, { isWagerDropped });

  // The singles move under a header that is closed at first.
  if (hasTypeChanged && currentBetType !== CurrentBetType.STRAIGHT && hasWageredSingle(state)) {
    state.betslipExpanders.straightsExpanded = true;
  }
  state.currentBetType = currentBetType;
  state.parlay = { betWithOdds: price(shown.parlay.betWithOdds ?? returning?.parlay.betWithOdds, parlay) };
  const formerSGPs = { ...returning?.sameGameParlay, ...shown.sameGameParlay };
  state.sameGameParlay = buildSameGameParlays(formerSGPs, markets, sameGameParlay, isWagerDropped);
  const { betCombination, selections, sameGameParlays } = sameGameMultiples;
  const formerMultiple = shown.sameGameMultiples.betWithOdds ?? returning?.sameGameMultiples.betWithOdds;
  const betWithOdds = price(formerMultiple, betCombination);
  state.sameGameMultiples = { betWithOdds, betCombination, selections, sameGameParlays };
  state.pricedSelections = document.selections.requested.map(getRunnerId);
  state.beforeSuspension = hasSuspendedSelection(document) ? (beforeSuspension ?? shown) : undefined;
  state.wallets = wallets;
  state.roundRobin.isEligible = document.roundRobins.length > 0 || alternativeScopes.includes(SCOPE.MULTIPLES);
  // Their view can't be opened: a reward would be in use where nobody sees it.
  if (!state.roundRobin.isEligible && !state.beforeSuspension)
    Object.values(state.roundRobin.bets).forEach(releaseReward);
  state.teaser.isEligible = alternativeScopes.includes(SCOPE.TEASER);
}

/** Each view asks for its own bets: an answer leaves those of the others alone. */
export function receiveBets(state: BetslipState, document: BetslipDocument & { scope?: SCOPE }) {
  const { scope, teasers, selections, markets } = document;
  if (scope === SCOPE.MULTIPLES) receiveRoundRobins(state, document);
  else if (scope === SCOPE.TEASER) {
    state.teaser.bets = updateTeaserGroups(state.teaser.bets, teasers, selections.all, markets);
  } else receiveMainBets(state, document);
}
