import { createSelector } from '@reduxjs/toolkit';
import { findRewardToken } from '#/services/documents/rewardMarkers';
import type { BetKey } from '#/store/maths/betInput';
import { getBoostedOdds } from '#/store/maths/displayOdds';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType, shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RootState } from '#/store/storeTypes';
import { listLegs } from '#/betslip/model/decisions/decisions';
import { listBets, listSelectedRewards } from '#/betslip/model/entries/betEntries';
import { getBetFromBetKey } from '#/betslip/model/selectors/betLookup';
import { sameItems } from '#/betslip/model/selectors/sameItems';
import { hasEntitlementTags } from './edges';
import { selectIsQvProSubscribed } from './promotionSelectors';
import {
  EntitlementTag,
  isBonusBetReward,
  isBoostBuilderReward,
  isBoostRewardWithOdds,
  type Reward,
} from './rewardKinds';
import {
  type BetRewardData,
  type BetWithRewards,
  getSelectedBetBoostedReward,
  getSelectedBetReward,
  rewardLists,
} from './selectedReward';

/** One row of the rewards drawer. */
export type RewardItem = Reward & {
  /** The leg that an early-win token is applied to. */
  selectedRunnerId?: string;
  value: number;
  isSelected: boolean;
  isDisabled: boolean;
  /** How many bets of the betslip have the reward applied. */
  numberOfTokensInUse: number;
};

export interface MultipleRewards {
  rewardsByType: Partial<Record<Reward['type'], RewardItem[]>>;
  availableRewards: number;
  selectedReward?: Reward;
}

const noIds: string[] = [];
const noRewards: MultipleRewards = { rewardsByType: {}, availableRewards: 0 };

export function getRewardItemValue(reward: Reward): number {
  if (isBonusBetReward(reward)) return reward.balance;
  return isBoostRewardWithOdds(reward) ? reward.generosity : 0;
}

/** The rewards applied anywhere on the betslip, one entry for each bet. */
export const selectAllSelectedRewards = createSelector(
  ({ betslip }: RootState) => betslip,
  listSelectedRewards,
  sameItems,
);

export const selectIsBonusBetApplied = ({ betslip }: RootState) =>
  listBets(betslip).some((bet) => isBonusBetReward(getSelectedBetReward(bet)));

/** A reward that bonus funds can't be used with. */
export const selectIsTokenApplied = ({ betslip }: RootState) =>
  listBets(betslip).some((bet) => {
    const reward = getSelectedBetReward(bet);
    return reward !== undefined && !isBonusBetReward(reward);
  });

function getRewardItem(
  reward: Reward,
  rewardData: BetRewardData,
  allSelected: readonly string[],
  isUsingBonusFunds: boolean,
): RewardItem {
  const rewardId = String(reward.id);
  const numberOfTokensInUse = allSelected.filter((id) => id === rewardId).length;
  const isSelected = rewardData.selectedReward === rewardId;
  const isTakenElsewhere = !isSelected && numberOfTokensInUse === reward.numberOfTokens;
  const { marketId, selectionId } = rewardData.selectedRewardLeg ?? {};
  return {
    ...reward,
    selectedRunnerId: marketId && selectionId !== undefined ? getRunnerId({ marketId, selectionId }) : undefined,
    value: getRewardItemValue(reward),
    isSelected,
    isDisabled: (isUsingBonusFunds && !isBonusBetReward(reward)) || isTakenElsewhere,
    numberOfTokensInUse,
  };
}

const selectRewardDataOf = (betKey: BetKey) => (state: RootState) => getBetFromBetKey(betKey)(state)?.rewardData;
const isForMembers = ({ entitlementTags }: Reward) => hasEntitlementTags(entitlementTags, [EntitlementTag.QVPRO]);

/** The ids of the rewards that this customer may see on the bet. */
export const selectBetRewardIds = (betKey: BetKey) =>
  createSelector(selectRewardDataOf(betKey), selectIsQvProSubscribed, (rewardData, isSubscribed) => {
    if (!rewardData) return noIds;
    const ids = Object.keys(rewardData.rewards).filter((id) => {
      const reward = rewardData.rewards[id];
      return reward && (isSubscribed || !isForMembers(reward));
    });
    return ids.length > 0 ? ids : noIds;
  });

export const selectBetRewardFromId = (betKey: BetKey, rewardId = '') =>
  createSelector(
    selectRewardDataOf(betKey),
    selectAllSelectedRewards,
    shouldUseBonusFunds,
    (rewardData, allSelected, isUsingBonusFunds) => {
      const reward = rewardData?.rewards[rewardId];
      return rewardData && reward && getRewardItem(reward, rewardData, allSelected, isUsingBonusFunds);
    },
  );

/** Everything that the rewards drawer of a bet shows. */
export const selectMultipleRewards = (betKey: BetKey) =>
  createSelector(
    selectRewardDataOf(betKey),
    selectAllSelectedRewards,
    shouldUseBonusFunds,
    selectIsQvProSubscribed,
    (rewardData, allSelected, isUsingBonusFunds, isSubscribed): MultipleRewards => {
      if (!rewardData) return noRewards;
      const isExclusive = (reward: Reward) => isForMembers(reward) || reward.exclusivity?.tag === EntitlementTag.QVPRO;
      const items = Object.entries(rewardLists).map(([type, list]) => {
        const rewards = rewardData[list]?.flatMap((id) => rewardData.rewards[id] ?? []);
        const visible = rewards?.filter((reward) => isSubscribed || !isExclusive(reward));
        return [
          type,
          visible?.map((reward) => getRewardItem(reward, rewardData, allSelected, isUsingBonusFunds)),
        ] as const;
      });
      const countOf = (item: RewardItem) => {
        if (isUsingBonusFunds && !isBonusBetReward(item)) return 0;
        const tokensLeft = item.numberOfTokens - item.numberOfTokensInUse;
        return isExclusive(item) ? Math.min(tokensLeft, 1) : tokensLeft;
      };
      return {
        rewardsByType: Object.fromEntries(items),
        availableRewards: items.flatMap(([, list]) => list ?? []).reduce((total, item) => total + countOf(item), 0),
        selectedReward: getSelectedBetReward({ rewardData }),
      };
    },
  );

export const selectSelectedBetRewardFromBetKey = (betKey: BetKey) => (state: RootState) =>
  getSelectedBetReward(getBetFromBetKey(betKey)(state));
export const selectSelectedBoostRewardFromBetKey = (betKey: BetKey) => (state: RootState) =>
  getSelectedBetBoostedReward(getBetFromBetKey(betKey)(state));
export const selectIsBetRewardSelectedFromBetKey = (betKey: BetKey) => (state: RootState) =>
  selectSelectedBetRewardFromBetKey(betKey)(state) !== undefined;
export const selectBoostDisplayOddsFromBetKey = (betKey: BetKey) => (state: RootState) =>
  getBoostedOdds(selectSelectedBoostRewardFromBetKey(betKey)(state)?.odds, getCurrentDisplayOddsType(state));

/** The boost in percent that one more leg would bring; null when it brings none. */
export const selectNextLegBoostBuilderGenerosityIncreaseFromBetKey =
  (betKey: BetKey) =>
  (state: RootState): number | null => {
    const bet = getBetFromBetKey(betKey)(state);
    const applied = getSelectedBetReward(bet);
    if (!bet || !isBoostBuilderReward(applied)) return null;
    const token = selectRewardTokenById(applied.id)(state);
    const ladder = isBoostBuilderReward(token) ? token.generosityLadder : undefined;
    // A parlay lists the legs that it goes without, too: they earn no boost.
    const next = ladder?.find(({ eligibleLegs }) => eligibleLegs === listLegs(bet).length + 1);
    return next && next.generosity !== applied.generosity ? next.generosity : null;
  };

/** The bonus-bet money that the bets take, in dollars. */
export function getCalculatedUsedBonusBetAmount(bets: readonly { bet: BetWithRewards }[]): number {
  return bets.reduce((total, { bet }) => {
    const reward = getSelectedBetReward(bet);
    const stake = (bet.entryValue.WAGER?.decimal ?? 0) * bet.numLines;
    return isBonusBetReward(reward) ? total + Math.min(stake, reward.balance) : total;
  }, 0);
}

export const createGetUsedBonusBetAmount =
  (getValidBets: (betslip: RootState['betslip'], infos: RunnerInfos) => readonly { bet: BetWithRewards }[]) =>
  (state: RootState) =>
    getCalculatedUsedBonusBetAmount(getValidBets(state.betslip, getRunnerInfos(state)));

export const selectRewardTokens = (state: RootState) => state.rewards.rewardTokens;
export const selectRewardTokenById = (id: number | string) => (state: RootState) =>
  findRewardToken(selectRewardTokens(state), id);
export const selectAllRewardTokens = createSelector(selectRewardTokens, (tokens) => Object.values(tokens));
export const selectRewardTypes = (state: RootState) => state.rewards.rewardTypes;
export const selectAdaptiveTokenGroups = (state: RootState) => state.rewards.adaptiveTokenGroups;
export const selectBonusBetTotalCashAmount = (state: RootState) =>
  selectRewardTypes(state).BONUS_BET?.totalCashAmount ?? 0;
export const selectBonusBetRewards = createSelector(selectAllRewardTokens, selectRewardTypes, (tokens, types) => ({
  numberOfTokens: types.BONUS_BET?.numberOfRewardTokens ?? 0,
  rewardTokens: tokens.filter(isBonusBetReward),
}));
