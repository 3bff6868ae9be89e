import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { BetId, getBetStateKeyFromBetCombinationImpl } from '../bets/betIds';
import { type ByBet, type CombinationMap, getOfBet, listBets, withValueOfBet } from '../bets/byBet';
import { isOBPRewardDisabled } from '../betRewards/builderRewards';
import type { ObpEntryValue } from './entryValue';
import type { ObpState } from '../obpState';
import { listRewards } from '../betRewards/listRewards';
import { getHasWagerBeside } from '../selectors/betslipSelectors';
import { applyDecision } from './applyDecision';
import { findDecision } from './decisions';

/** The bets of a betslip as they stand now: what the customer has decided about each, with what is on offer. */
function settleBetslip(obp: ObpState, storeKey: string, isUsingBonusFunds: boolean) {
  const offered = obp.rewards[storeKey] ?? { bonusBet: {}, profitBoost: {} };
  const takenIds: string[] = [];
  let combinations: CombinationMap = obp.betCombinations[storeKey] ?? {};
  let entries: ByBet<ObpEntryValue> = {};
  for (const former of listBets(combinations)) {
    const betKey = getBetStateKeyFromBetCombinationImpl(storeKey, former, obp);
    if (!betKey) continue;
    const { appliedRewardId: formerRewardId, isRewardLost: wasRewardLost = false, ...bet } = former;
    const decision = findDecision(obp, betKey);
    const reward = listRewards({ bet, offered, takenIds, isUsingBonusFunds }).find(
      (offer) => offer.id === decision.rewardId && !isOBPRewardDisabled(offer),
    );
    if (reward) takenIds.push(reward.id);
    // Until its first quote, nobody knows the rewards of a bet.
    const isRewardLost = decision.rewardId !== undefined && !reward && bet.betReference !== undefined;
    if (reward?.id !== formerRewardId || isRewardLost !== wasRewardLost) {
      combinations = withValueOfBet(combinations, betKey, { ...bet, appliedRewardId: reward?.id, isRewardLost });
    }
    const entry = applyDecision(bet, decision, reward);
    const formerEntry = getOfBet(obp.entryValues[storeKey], betKey);
    if (entry) entries = withValueOfBet(entries, betKey, dequal(formerEntry, entry) ? formerEntry : entry);
  }
  return { combinations, entries };
}

/** The place-bet button counts what can be seen: a section with a wager is open. */
function unfoldWagers(state: RootState): RootState {
  const { betslip } = state.obp;
  const singlesExpanded = betslip.singlesExpanded || getHasWagerBeside(state, BetId.OBP_SINGLE);
  const sameGameParlaysExpanded = betslip.sameGameParlaysExpanded || getHasWagerBeside(state, BetId.OBP_SAME_GAME);
  if (singlesExpanded === betslip.singlesExpanded && sameGameParlaysExpanded === betslip.sameGameParlaysExpanded) {
    return state;
  }
  return { ...state, obp: { ...state.obp, betslip: { ...betslip, singlesExpanded, sameGameParlaysExpanded } } };
}

function settleBets(state: RootState): RootState {
  const { obp } = state;
  const settled = Object.keys(obp.betCombinations).map(
    (storeKey) => [storeKey, settleBetslip(obp, storeKey, shouldUseBonusFunds(state))] as const,
  );
  return {
    ...state,
    obp: {
      ...obp,
      betCombinations: Object.fromEntries(settled.map(([storeKey, { combinations }]) => [storeKey, combinations])),
      entryValues: Object.fromEntries(settled.map(([storeKey, { entries }]) => [storeKey, entries])),
    },
  };
}

/** After whatever has changed a decision or an offer, the bets of the bet builder follow. */
export const settlesBuiltBets =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    const next = reducer(state, action);
    // At the start some slices are still missing.
    const { obp, session } = (state ?? {}) as Partial<RootState>;
    const isSettled =
      obp?.entryValues === next.obp.entryValues &&
      obp.betCombinations === next.obp.betCombinations &&
      obp.decisions === next.obp.decisions &&
      obp.rewards === next.obp.rewards &&
      session?.shouldUseBonusFunds === next.session.shouldUseBonusFunds;
    if (isSettled && obp.betslip === next.obp.betslip) return next;
    return unfoldWagers(isSettled ? next : settleBets(next));
  };
