import { createNextState, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { isBonusBetReward } from '#/rewards/model/rewardKinds';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunnerTrueDecimalOdds, isRunnerClosed } from '#/store/prices/runnerSelectors';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { type BetslipState, CurrentBetType } from '../betslipTypes';
import { listBetKeys, resolveEntry } from '../entries/betEntries';
import { getHasWagerOfKind } from '../selectors/betKeySelectors';
import { getTrueDecimalOdds } from '../selectors/betLookup';
import { applyDecision } from './applyDecision';
import { findDecision } from './decisions';

/** Otherwise a reward would be in use where nobody sees it. */
const canBeOpened = ({ roundRobin, teaser }: BetslipState, { id }: BetKey) =>
  !(id === BetStateId.ROUND_ROBIN && roundRobin.isEligible === false) &&
  !(id === BetStateId.TEASER && teaser.isEligible === false);

/** All bets are placed or none: one that the customer's country may not have would keep the others from being placed. */
const isBlockedHere = ({ cache }: RootState, betKey: BetKey) =>
  betKey.id === BetStateId.SINGLE && cache.runnerInfos[betKey.marketSelectionId]?.isBlockedHere === true;

/** What has closed needs no reward: the next bet can have it. */
const needsNoReward = ({ cache }: RootState, betKey: BetKey) =>
  betKey.id === BetStateId.SINGLE && isRunnerClosed(cache.runnerInfos, betKey);

/** The place-bet button counts what can be seen: a section with a wager is open. */
function unfoldWagers(state: RootState): RootState {
  const { currentBetType, betslipExpanders } = state.betslip;
  const hasSingles = currentBetType !== CurrentBetType.STRAIGHT && getHasWagerOfKind(BetStateId.SINGLE)(state);
  const hasParlays = currentBetType === CurrentBetType.SGP_PLUS && getHasWagerOfKind(BetStateId.SAME_GAME)(state);
  const straightsExpanded = betslipExpanders.straightsExpanded || Boolean(hasSingles);
  const sgpExpanded = betslipExpanders.sgpExpanded || Boolean(hasParlays);
  if (straightsExpanded === betslipExpanders.straightsExpanded && sgpExpanded === betslipExpanders.sgpExpanded)
    return state;
  const expanders = { ...betslipExpanders, straightsExpanded, sgpExpanded };
  return { ...state, betslip: { ...state.betslip, betslipExpanders: expanders } };
}

export const settleBets = (state: RootState) => unfoldWagers(settleAmounts(state));

/** Each bet as it stands now: what the customer has decided about it, with what is on offer. */
function settleAmounts(state: RootState): RootState {
  const { betslip } = state;
  const isUsingBonusFunds = shouldUseBonusFunds(state);
  const tokensInUse = new Map<string, number>();
  const changes = listBetKeys(betslip).flatMap((betKey) => {
    const bet = resolveEntry(betslip, betKey);
    if (!bet) return [];
    const decision = isBlockedHere(state, betKey) ? undefined : findDecision(betslip, betKey);
    const wanted = needsNoReward(state, betKey) ? { ...decision, reward: undefined } : decision;
    const settled = applyDecision(bet, wanted, {
      decimalOdds: getTrueDecimalOdds(state, betKey),
      canUse: (reward) =>
        canBeOpened(betslip, betKey) &&
        (!isUsingBonusFunds || isBonusBetReward(reward)) &&
        (tokensInUse.get(String(reward.id)) ?? 0) < reward.numberOfTokens,
    });
    const id = getSelectedBetReward(settled)?.id;
    if (id !== undefined) tokensInUse.set(String(id), (tokensInUse.get(String(id)) ?? 0) + 1);
    return settled === bet ? [] : [{ betKey, settled }];
  });
  if (changes.length === 0) return state;
  return {
    ...state,
    betslip: createNextState(betslip, (draft) => {
      for (const { betKey, settled } of changes) {
        const { entryValue, rewardData } = settled;
        Object.assign(resolveEntry(draft, betKey) ?? {}, { entryValue, rewardData });
      }
    }),
  };
}

/** Prices are pushed all the time; those of the selections seldom move. */
const listMovedRunners = (before: RunnerInfos, { betslip, cache }: RootState) =>
  Object.keys(betslip.selections).filter((id) => before[id] !== cache.runnerInfos[id]);

/** The selections of the last bet are there to be bet on again at whatever odds, until these move. */
function endReuse(state: RootState, before: RunnerInfos, movedRunners: readonly string[]): RootState {
  const { betslip, cache } = state;
  const hasPriceMoved = movedRunners.some((marketSelectionId) => {
    const former = getRunnerTrueDecimalOdds(before, { marketSelectionId });
    const now = getRunnerTrueDecimalOdds(cache.runnerInfos, { marketSelectionId });
    const hasLineMoved = before[marketSelectionId]?.handicap !== cache.runnerInfos[marketSelectionId]?.handicap;
    return former !== undefined && now !== undefined && (former !== now || hasLineMoved);
  });
  if (!betslip.retainedSelections || !hasPriceMoved) return state;
  return { ...state, betslip: { ...betslip, retainedSelections: false } };
}

/** After whatever has changed a decision, an offer or a price, the bets follow. */
export const settlesBets =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    const next = reducer(state, action);
    // At the start slices are missing, or parts of them.
    const { betslip, cache, session = next.session } = (state ?? {}) as Partial<RootState>;
    const runnersBefore = cache?.runnerInfos ?? next.cache.runnerInfos;
    const movedRunners = listMovedRunners(runnersBefore, next);
    const isSettled =
      betslip === next.betslip &&
      movedRunners.length === 0 &&
      session.shouldUseBonusFunds === next.session.shouldUseBonusFunds;
    return isSettled ? next : settleBets(endReuse(next, runnersBefore, movedRunners));
  };
