import { Row } from '#/design-system/sportsbook/layout/Row';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { AppliedReward } from '#/services/documents/appliedReward';

interface GenerosityTagWrapperProps {
  /** The bonus funds in the wager, in dollars. */
  bonusAmount?: number;
  appliedReward?: AppliedReward;
}

/** What the bookmaker added to a bet. */
export const GenerosityTagWrapper = ({ bonusAmount, appliedReward }: GenerosityTagWrapperProps) =>
  bonusAmount || appliedReward ? (
    <Row flexWrap="wrap" gap="smaller" marginBottom="smaller">
      {bonusAmount ? <GenerosityTag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusAmount }} /> : null}
      {appliedReward && <GenerosityTag tagToShow={appliedReward} />}
    </Row>
  ) : null;
