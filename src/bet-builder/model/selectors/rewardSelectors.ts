import { createSelector } from '@reduxjs/toolkit';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import { selectIsQvProSubscribed } from '#/rewards/model/promotionSelectors';
import { findRewardToken, getRewardBaseId, hasRewardPrefix } from '#/services/documents/rewardMarkers';
import type { RootState } from '#/store/storeTypes';
import { type BetCombination, getBetStateKeyFromBetCombinationImpl, type ObpBetKey } from '../bets/betIds';
import { getOfBet, listBets } from '../bets/byBet';
import type { ObpBetReward } from '../builderRewards';
import type { ObpState } from '../obpState';
import { listRewards } from '#/bet-builder/model/rewards/listRewards';
import { type BetToPlace, getEntryValueFromBetKey, getValidBetsWithWagers } from './betslipSelectors';

type RewardKind = 'BONUS_BET' | 'PROFIT_BOOST';
type BetCombinations = ObpState['betCombinations'];

const getAppliedRewardId = (betKey: ObpBetKey, betCombinations: BetCombinations) =>
  getOfBet(betCombinations[betKey.storeKey], betKey)?.appliedRewardId;

export function getIsAnyRewardAppliedToBetKeyImpl(
  kind: RewardKind,
  betKey: ObpBetKey,
  isEnabled: boolean,
  betCombinations: BetCombinations,
  rewards: ObpState['rewards'],
): boolean {
  const appliedId = isEnabled ? getAppliedRewardId(betKey, betCombinations) : undefined;
  const offered = rewards[betKey.storeKey];
  if (!appliedId || !offered) return false;
  if (kind === 'BONUS_BET') return appliedId in offered.bonusBet;
  return Object.keys(offered.profitBoost).some((tokenId) => getRewardBaseId(tokenId) === appliedId);
}

export const getIsAnyRewardAppliedToBetKey = (
  { obp }: RootState,
  kind: RewardKind,
  betKey: ObpBetKey,
  isEnabled: boolean,
) => getIsAnyRewardAppliedToBetKeyImpl(kind, betKey, isEnabled, obp.betCombinations, obp.rewards);

export const getBetCombinationFromBetKey = ({ obp }: RootState, betKey: ObpBetKey) =>
  getOfBet(obp.betCombinations[betKey.storeKey], betKey);

/** What the customer can add to a bet; nothing as long as the bet has no price. */
export const getRewards = createSelector(
  [
    getBetCombinationFromBetKey,
    ({ obp }: RootState, betKey: ObpBetKey) => obp.rewards[betKey.storeKey],
    ({ obp }: RootState, betKey: ObpBetKey) => obp.betCombinations[betKey.storeKey],
    shouldUseBonusFunds,
    selectIsQvProSubscribed,
  ],
  (bet, offered, combinations, isUsingBonusFunds, isMember) => {
    if (!bet?.winAvgOdds?.decimalDisplayOdds?.decimalOdds || !offered) return undefined;
    const takenIds = listBets(combinations).flatMap((other) => (other === bet ? [] : (other.appliedRewardId ?? [])));
    const isForCustomer = ({ id }: ObpBetReward) => {
      const { label } = offered.bonusBet[id] ?? findRewardToken(offered.profitBoost, id) ?? {};
      return isMember || !hasRewardPrefix(label, 'QVPRO');
    };
    return listRewards({ bet, offered, takenIds, isUsingBonusFunds }).filter(isForCustomer);
  },
);

/** In dollars: what bonus bets pay of these bets' wagers. */
export function getBonusBetsAmountUsed(
  { obp }: RootState,
  bets: readonly { bet: BetCombination; entryValue?: BetToPlace['entryValue'] }[],
): number {
  const bonusBets = obp.rewards[obp.storeKey ?? '']?.bonusBet ?? {};
  return bets.reduce((total, { bet, entryValue }) => {
    const available = bonusBets[bet.appliedRewardId ?? '']?.amount ?? 0;
    return total + Math.min(available, entryValue?.WAGER.decimal ?? 0);
  }, 0);
}

export function getUsedBonusBetAmountForBet(state: RootState, bet: BetCombination | undefined): number | undefined {
  const betKey = getBetStateKeyFromBetCombinationImpl(state.obp.storeKey, bet, state.obp);
  return bet && betKey && getBonusBetsAmountUsed(state, [{ bet, entryValue: getEntryValueFromBetKey(state, betKey) }]);
}

/** Bonus funds pay for no bet that has a reward. */
export const getIsOBPBonusFundsDisabled = (state: RootState): boolean =>
  getValidBetsWithWagers(state).some(({ bet }) => bet.appliedRewardId !== undefined);
