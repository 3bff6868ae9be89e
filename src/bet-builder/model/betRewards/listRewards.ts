import { describeReward } from '#/betslip/model/betRewards/rewardLabels';
import { getRewardBaseId } from '#/services/documents/rewardMarkers';
import type { BetCombination } from '../bets/betIds';
import { type ObpBetReward, RewardStatus } from './builderRewards';
import type { OfferedReward, OfferedRewards } from './rewardReducers';

interface BetAmongOthers {
  bet: BetCombination;
  offered: OfferedRewards;
  /** What other bets have taken. */
  takenIds: readonly string[];
  /** They go with bonus bets only. */
  isUsingBonusFunds: boolean;
}

const describe = ({ id, type, amount = 0, label, expirationDate }: OfferedReward) => {
  const { description, expiry } = describeReward(label, expirationDate, false);
  return { id, type, amount, label: description, expirationDate: expiry };
};

function listBoosts({ bet, offered, takenIds, isUsingBonusFunds }: BetAmongOthers): ObpBetReward[] {
  // A built boost is worth more to a bet with more selections.
  const tokens = (bet.edgeOffers ?? []).flatMap(({ tokenId, generosity }) => {
    const token = offered.profitBoost[String(tokenId)];
    return token ? { ...token, amount: generosity } : [];
  });
  return [...new Set(tokens.map((token) => getRewardBaseId(token.id)))].flatMap((id) => {
    const [token, ...others] = tokens.filter((one) => getRewardBaseId(one.id) === id);
    if (!token) return [];
    const isApplied = bet.appliedRewardId === id;
    const status = isUsingBonusFunds ? RewardStatus.DISABLED : RewardStatus.AVAILABLE;
    return [
      {
        ...describe(token),
        id,
        status: isApplied ? RewardStatus.APPLIED : status,
        numberOfTokens: others.length + 1,
        numberOfTokensInUse: takenIds.filter((taken) => taken === id).length + (isApplied ? 1 : 0),
      },
    ];
  });
}

function listBonusBets({ bet, offered, takenIds }: BetAmongOthers): ObpBetReward[] {
  return (bet.applicableWallets ?? []).map(String).flatMap((id) => {
    const bonusBet = offered.bonusBet[id];
    if (!bonusBet) return [];
    const status = takenIds.includes(id) ? RewardStatus.APPLIED_TO_OTHER : RewardStatus.AVAILABLE;
    const isApplied = bet.appliedRewardId === id;
    return [
      {
        ...describe(bonusBet),
        status: isApplied ? RewardStatus.APPLIED : status,
        numberOfTokens: 1,
        numberOfTokensInUse: 0,
      },
    ];
  });
}

/** The rewards that a bet can have, as they stand to it. */
export const listRewards = (situation: BetAmongOthers): ObpBetReward[] => [
  ...listBoosts(situation),
  ...listBonusBets(situation),
];
