import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { renderInApp } from '#/testing/renderInApp';
import { BetReceipt } from './BetReceipt';
import type { MultiBetReceiptRecord, ObpBetRow, SingleBetReceiptRecord } from './receiptRecords';

const money = {
  date: '12/08/2026',
  totalWager: '$10.00',
  winnings: '$40.00',
  payout: '$50.00',
  bonusBetAmount: 0,
  bonusFundsAmount: 0,
};

async function open(record: SingleBetReceiptRecord | MultiBetReceiptRecord) {
  createTestFlags();
  const doneAction = vi.fn();
  const receipt =
    'betRows' in record
      ? ({ type: 'MULTI', multiBetReceiptProps: record } as const)
      : ({ type: 'SINGLE', singleBetReceiptProps: record } as const);
  const { screen } = await renderInApp(
    <Box fill>
      <BetReceipt
        {...receipt}
        safeInsetTop={0}
        safeInsetBottom={0}
        reusableSelections={1}
        retainSelectionsAction={vi.fn()}
        doneAction={doneAction}
      />
    </Box>,
  );
  return { screen, doneAction };
}

const single: SingleBetReceiptRecord = {
  ...money,
  betId: 'O/1',
  legDescription: 'Bears to win',
  oddsDisplay: '+400',
  odds: '+400',
  singleEventName: 'Isotopes @ Bears',
  singleFormattedEventTime: 'Tue, Dec 8, 12:05 pm ET',
};

test('one bet on one selection: what was backed, and all its money', async () => {
  const { screen, doneAction } = await open({ ...single, totalChargeIncludingFee: '$10.50', bonusBetAmount: 10 });
  for (const text of [
    'Bears to win',
    'Tue, Dec 8, 12:05 pm ET',
    'BET ID: O/1 | PLACED: 12/08/2026',
    '$10.50',
    '$50.00',
  ]) {
    await expect.element(screen.getByText(text, { exact: true })).toBeVisible();
  }
  await expect.element(screen.getByText('$10.00 bonus bet')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: 'Reuse selection' })).toBeVisible();
  await screen.getByRole('button', { name: 'Done' }).click();
  expect(doneAction).toHaveBeenCalledOnce();
});

test('several bets open on demand, each with its own money; two quick presses open them once', async () => {
  const row = { ...money, profitBoostAmount: 0, toWin: '$40.00', totalPotentialReturn: '$50.00', currentOdds: '+400' };
  const boost = { originalOdds: '+300', profitBoostAmount: 25 };
  const betRows: ObpBetRow[] = [
    { ...row, ...boost, type: 'ObpStraightDetail', betId: 'O/1', choiceDescription: 'Bears to win' },
    { ...row, ...boost, type: 'ObpSGP', betId: 'O/2', numberOfLegs: 3 },
  ];
  const flags = { profitBoostAmount: 0, profitBoostUsed: true, multiBonusBetsUsed: false };
  const { screen } = await open({ ...money, ...flags, content: 'mixed', betRows });
  await expect.element(screen.getByText('2 bets placed!')).toBeVisible();
  await expect.element(screen.getByText('BET ID: O/2')).not.toBeInTheDocument();
  await screen.getByRole('button', { name: 'View bets' }).dblClick();
  await expect.element(screen.getByText('BET ID: O/2')).toBeVisible();
  await expect.element(screen.getByText('25% profit boost')).toBeVisible();
  await expect.element(screen.getByLabelText('Odds boosted from +300 to +400')).toBeVisible();
});
