import type { AppliedReward } from '#/services/documents/appliedReward';
import { dollarFormatter } from '#/store/maths/money';

export function breakdownTextColor(isSuccess: boolean, isHeading = false) {
  if (isSuccess) return 'success';
  return isHeading ? 'heading' : 'copy';
}

/** What a bet back token has returned. */
export function getFormattedTokenPayout(reward: AppliedReward | undefined): string | undefined {
  const payout = reward?.type === 'BET_BACK' ? reward.bonusBetBalancePayout : undefined;
  if (!payout) return undefined;
  const amount = dollarFormatter(payout, Number.isInteger(payout) ? 0 : 2);
  return QVLocalisedString('myBets.rewards.betBackToken.tokenPayout', { amount });
}
