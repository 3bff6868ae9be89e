import { asCopyKey } from '#/config/copy/QVLocalisedString';
import { EntitlementTag, type Reward } from '#/rewards/model/rewardKinds';
import { getSweepstakeFlagProperties } from '#/rewards/model/sweepstakeProperties';
import { totalWagerFormatter } from '#/store/maths/money';

/** What the reward adds to a bet of this wager; of a bonus bet the part that is used. */
function getAmount(reward: Reward, wager: number | undefined): number | string | undefined {
  switch (reward.type) {
    case 'BONUS_BET': {
      const amount = wager ? Math.min(wager, reward.balance) : reward.balance;
      return amount && totalWagerFormatter(amount);
    }
    case 'PROFIT_BOOST':
    case 'LIVE_PROFIT_BOOST':
    case 'BOOST_BUILDER':
      return reward.generosity;
    case 'EARLY_WIN':
      return reward.offset;
    case 'NO_SWEAT':
    case 'BET_BACK':
    case 'SWEEPSTAKE':
    case 'ADAPTIVE':
      return undefined;
  }
}

/** A reward's name and worth, as a bet on the betslip shows them. */
export function getRewardDetailsProperties(reward: Reward, wager?: number): { title: string; value?: string } {
  const { type } = reward;
  const campaign = type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  if (campaign) return { title: campaign.betslip.label };
  if (type === 'ADAPTIVE') return { title: reward.content?.betslipName ?? '' };
  const isForMembers = type === 'PROFIT_BOOST' && reward.entitlementTags?.includes(EntitlementTag.QVPRO);
  const title = QVLocalisedString(asCopyKey(`generosity.${type}.${isForMembers ? 'qvPro.' : ''}betslip.label`));
  const amount = getAmount(reward, wager);
  return {
    title,
    value: amount ? QVLocalisedString(asCopyKey(`generosity.${type}.betslip.value`), { amount }) : undefined,
  };
}
