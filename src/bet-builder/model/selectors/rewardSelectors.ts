import { createSelector } from '@reduxjs/toolkit';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import { selectIsQvProSubscribed } from '#/rewards/model/promotionSelectors';
import { findRewardToken, getRewardBaseId, hasRewardPrefix } from '#/services/documents/rewardMarkers';
import type { RootState } from '#/store/storeTypes';
import { type BetCombination, getBetStateKeyFromBetCombinationImpl, type ObpBetKey } from '../bets/betIds';
import { getOfBet, listBets } from '../bets/byBet';
import type { ObpBetReward } from '../betRewards/builderRewards';
import { listRewards } from '../betRewards/listRewards';
import { type BetToPlace, getEntryValueFromBetKey, getValidBetsWithWagers } from './betslipSelectors';

type RewardKind = 'BONUS_BET' | 'PROFIT_BOOST';

export function getIsAnyRewardAppliedToBetKey(
  { obp }: RootState,
  kind: RewardKind,
  betKey: ObpBetKey,
  isEnabled: boolean,
): boolean {
  const { appliedRewardId } = getOfBet(obp.betCombinations[betKey.storeKey], betKey) ?? {};
  const offered = obp.rewards[betKey.storeKey];
  if (!isEnabled || !appliedRewardId || !offered) return false;
  if (kind === 'BONUS_BET') return appliedRewardId in offered.bonusBet;
  return Object.keys(offered.profitBoost).some((tokenId) => getRewardBaseId(tokenId) === appliedRewardId);
}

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

const getAppliedKinds = (state: RootState): RewardKind[] => {
  const bonusBets = state.obp.rewards[state.obp.storeKey ?? '']?.bonusBet ?? {};
  return getValidBetsWithWagers(state).flatMap(({ bet: { appliedRewardId } }) =>
    appliedRewardId === undefined ? [] : appliedRewardId in bonusBets ? 'BONUS_BET' : 'PROFIT_BOOST',
  );
};

export const getIsOBPBonusBetApplied = (state: RootState): boolean => getAppliedKinds(state).includes('BONUS_BET');

/** Bonus funds pay for no bet that has a boost. What a bonus bet leaves of a wager, they do pay. */
export const getIsOBPBonusFundsDisabled = (state: RootState): boolean =>
  getAppliedKinds(state).includes('PROFIT_BOOST');
