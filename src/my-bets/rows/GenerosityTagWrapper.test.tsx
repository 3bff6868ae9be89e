import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { GenerosityTagWrapper } from './GenerosityTagWrapper';

test('bonus funds are named once, and nothing stands for a reward without a name', async () => {
  const { screen } = await renderInApp(
    <>
      <GenerosityTagWrapper bonusAmount={4} appliedReward={{ type: 'BONUS_FUNDS', balance: 4 }} />
      <GenerosityTagWrapper appliedReward={{ type: 'PROFIT_BOOST', generosity: 25 }} />
      <GenerosityTagWrapper appliedReward={{ type: 'BET_BACK', bonusBetBalancePayout: 10 }} />
      <GenerosityTagWrapper appliedReward={{ type: 'OF_TOMORROW', generosity: 25 }} />
    </>,
  );
  await expect.element(screen.getByText('$4.00 Bonus funds')).toBeVisible();
  await expect.element(screen.getByText('25% profit boost')).toBeVisible();
  await expect.element(screen.getByText('$10.00 bet back token')).toBeVisible();
  expect(screen.getByText('25%').elements()).toHaveLength(1);
});
