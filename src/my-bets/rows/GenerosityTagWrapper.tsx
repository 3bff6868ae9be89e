import { Column } from '#/design-system/sportsbook/layout/Column';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { AppliedReward } from '#/services/documents/appliedReward';

interface GenerosityTagWrapperProps {
  /** The bonus funds in the wager, in dollars. */
  bonusAmount?: number;
  appliedReward?: AppliedReward;
}

/** What the bookmaker added to a bet. */
export function GenerosityTagWrapper({ bonusAmount, appliedReward }: GenerosityTagWrapperProps) {
  // The service may name the funds as the reward, too.
  const reward = bonusAmount && appliedReward?.type === 'BONUS_FUNDS' ? undefined : appliedReward;
  if (!bonusAmount && !reward) return null;
  return (
    <Column gap="smaller" marginBottom="smaller">
      {bonusAmount ? <GenerosityTag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusAmount }} /> : null}
      {reward && <GenerosityTag tagToShow={reward} />}
    </Column>
  );
}
