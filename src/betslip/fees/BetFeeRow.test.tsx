/*
 * Checks which sentence the fee row shows for different mixes of own money and bonus bet, with a
 * fee of 0.50 throughout. The first test brings its own short wordings, the second relies on the
 * built-in ones.
 */
import { expect, test } from 'vitest';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { renderInApp } from '#/testing/renderInApp';
import { BetFeeRow } from './BetFeeRow';

const betFees = { feeAppliesText: 'A {feeAmount} fee', totalWithFee: '{totalAmount} with {feeAmount}' };

// With 39 wagered and 1 of it a bonus bet, the total is 39 - 1 + 0.5 = 38.50.
test.each([
  ['no wager yet', 0, 0, 'A $0.50 fee'],
  ['the customer’s own money', 39, 0, '$39.50 with $0.50'],
  ['a bonus bet in part', 39, 1, '$38.50 with $0.50'],
  ['a bonus bet alone', 10, 10, ''],
])('a bet that is paid by %s', async (_name, totalWagerAmount, usedBonusBetAmount, text) => {
  const { screen } = await renderInApp(
    <ConfigContext value={{ config: { static: { betFees } } }}>
      <BetFeeRow feeAmount={0.5} totalWagerAmount={totalWagerAmount} usedBonusBetAmount={usedBonusBetAmount} />
    </ConfigContext>,
  );
  // The whole container is compared, so the empty text means that no row is drawn.
  await expect.poll(() => screen.container.textContent).toBe(text);
});

test('a fee is told, too, while the configuration is missing', async () => {
  const { screen } = await renderInApp(<BetFeeRow feeAmount={0.5} totalWagerAmount={10} />);
  await expect.element(screen.getByText('$10.50 (includes $0.50 fee)')).toBeVisible();
});
