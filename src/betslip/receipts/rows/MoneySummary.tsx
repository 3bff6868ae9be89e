import type { ReactNode } from 'react';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { SummaryRow, type SummaryRowProps } from './SummaryRow';

type Amount = 'wager' | 'totalChargeIncludingFee' | 'odds' | 'toWin' | 'totalPayout';

export interface MoneySummaryProps {
  titles: Readonly<Record<Amount, string>>;
  wager: string;
  /** Absent without a fee. */
  totalChargeIncludingFee?: string;
  /** A text, or what is drawn in its place. Absent for several bets: each has its own. */
  odds?: ReactNode;
  toWin: string;
  totalPayout: string;
  /** The rewards that an amount owes something to. */
  rewardsUsed?: { readonly [Of in Amount]?: SummaryRowProps['rewardsUsed'] };
  /** Of the wager, in dollars. */
  bonusFundsAmount?: number;
  multipleBonusBetsUsed?: boolean;
  payoutFontSize?: SummaryRowProps['valueFontSize'];
}

/** What the bets of a receipt cost together and what they can pay. */
export function MoneySummary({
  titles,
  rewardsUsed = {},
  bonusFundsAmount,
  multipleBonusBetsUsed,
  payoutFontSize,
  ...amounts
}: MoneySummaryProps) {
  const propsOf = (amount: Amount) => ({
    title: titles[amount],
    value: amounts[amount],
    rewardsUsed: rewardsUsed[amount],
    testID: `bet-receipt-summary-row-${amount === 'totalPayout' ? 'payout' : amount}`,
  });
  return (
    <Column backgroundColor="plain">
      <SummaryRow
        {...propsOf('wager')}
        bonusFundsAmount={bonusFundsAmount}
        multipleBonusBetsUsed={multipleBonusBetsUsed}
      />
      {amounts.totalChargeIncludingFee ? (
        <>
          <RowDivider />
          <SummaryRow {...propsOf('totalChargeIncludingFee')} />
        </>
      ) : null}
      {amounts.odds !== undefined && (
        <>
          <RowDivider />
          <SummaryRow {...propsOf('odds')} />
        </>
      )}
      <RowDivider />
      <SummaryRow {...propsOf('toWin')} />
      <RowDivider />
      <SummaryRow {...propsOf('totalPayout')} valueFontSize={payoutFontSize} />
    </Column>
  );
}
