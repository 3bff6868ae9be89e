import type { ApplicableRewardOnWire } from '#/services/documents/implyBets';
import { hasRewardPrefix, stripAndConvertIdToNumber } from '#/services/documents/rewardMarkers';
import type { Reward } from '#/rewards/model/rewardKinds';
import { getParsedAdaptiveTokenContent } from './adaptiveTokenContent';
import { describeReward } from './rewardLabels';

type Restrictions = NonNullable<ApplicableRewardOnWire['reward']>['restrictions'];

export const getStakeRestriction = (restrictions: Restrictions = []) =>
  restrictions.find(({ restrictionType }) => restrictionType?.stake)?.restrictionType?.stake;

/** The adaptive tokens of a bet. One without readable texts can't be shown. */
export function applicableRewardsMapper(
  applicableRewards: readonly ApplicableRewardOnWire[] = [],
  qvProEnabled = false,
  adaptiveTokenEnabled = false,
  isExclusiveFrameworkOn = false,
) {
  const adaptiveTokenRewards: Record<string, Reward> = {};
  for (const { reward } of adaptiveTokenEnabled ? applicableRewards : []) {
    const content = getParsedAdaptiveTokenContent(reward?.metadata?.cmsData);
    if (!reward || !content) continue;
    const { description, expirationDate, quantity = 1, restrictions } = reward;
    if (!qvProEnabled && hasRewardPrefix(description, 'QVPRO')) continue;
    const id = stripAndConvertIdToNumber(reward.id);
    const stake = getStakeRestriction(restrictions);
    adaptiveTokenRewards[id] = {
      ...describeReward(description, expirationDate, isExclusiveFrameworkOn),
      id,
      type: 'ADAPTIVE',
      numberOfTokens: quantity,
      restrictions: { maxStake: stake?.max, minStake: stake?.min },
      content,
    };
  }
  return { adaptiveTokenRewards };
}
