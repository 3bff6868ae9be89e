import { Column } from '#/design-system/sportsbook/layout/Column';
import { GenerosityTag } from '#/rewards/tags/GenerosityTag';
import type { GenerosityTagRecord } from '#/rewards/tags/generosityTagTexts';
import type { AppliedReward } from '#/services/documents/appliedReward';

const Tag = ({ tagToShow }: { tagToShow: GenerosityTagRecord }) => (
  <Column marginBottom="smaller">
    <GenerosityTag tagToShow={tagToShow} />
  </Column>
);

interface GenerosityTagWrapperProps {
  /** The bonus funds in the wager, in dollars. */
  bonusAmount?: number;
  appliedReward?: AppliedReward;
}

/** What the bookmaker added to a bet. */
export const GenerosityTagWrapper = ({ bonusAmount, appliedReward }: GenerosityTagWrapperProps) => (
  <>
    {Boolean(bonusAmount) && <Tag tagToShow={{ type: 'BONUS_FUNDS', balance: bonusAmount }} />}
    {appliedReward && <Tag tagToShow={appliedReward} />}
  </>
);
