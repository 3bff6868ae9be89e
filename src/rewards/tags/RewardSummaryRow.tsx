import { Row } from '#/design-system/sportsbook/layout/Row';
import { GenerosityTag } from './GenerosityTag';
import type { GenerosityTagRecord } from './generosityTagTexts';

interface RewardSummaryRowProps {
  /** In dollars. */
  bonusBetAmount?: number;
  bonusFundsAmount?: number;
  multiBonusBetsUsed?: boolean;
  /** In percent. */
  profitBoostAmount?: number;
  /** A boost whose size isn't told. */
  profitBoostUsed?: boolean;
}

/** All rewards that went into some bets, side by side. */
export function RewardSummaryRow(props: RewardSummaryRowProps) {
  const { bonusBetAmount, bonusFundsAmount, multiBonusBetsUsed, profitBoostAmount, profitBoostUsed } = props;
  const tags: (GenerosityTagRecord | false | 0 | undefined)[] = [
    profitBoostUsed && { type: 'PROFIT_BOOST', generosity: 0 },
    profitBoostAmount && { type: 'PROFIT_BOOST', generosity: profitBoostAmount },
    bonusBetAmount && { type: 'BONUS_BET', balance: bonusBetAmount },
    bonusFundsAmount && { type: 'BONUS_FUNDS', balance: bonusFundsAmount },
  ];
  return (
    <Row flexWrap="wrap" gap="smaller">
      {tags.map((tag, index) =>
        tag ? <GenerosityTag key={index} tagToShow={tag} multipleBonusBetsUsed={multiBonusBetsUsed} /> : null,
      )}
    </Row>
  );
}
