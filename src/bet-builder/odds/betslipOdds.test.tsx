import { afterEach, expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { BetslipOdds } from './BetslipOdds';
import { SGPMultiBetIcon } from '#/betslip/betCell/SGPMultiBetIcon';

afterEach(() => void vi.useRealTimers());

test('an arrow tells which way the price has moved, until the customer has had time to see it', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const clearOddsChange = vi.fn();
  const { screen } = await renderInApp(
    <BetslipOdds oddsDisplayValue="+120" oddsChange="INCREASE" clearOddsChange={clearOddsChange} />,
  );
  await expect.element(screen.getByTestId('oddsChangeIcon-INCREASE')).toBeInTheDocument();
  await vi.waitFor(() => expect(vi.getTimerCount()).toBeGreaterThan(0));
  vi.advanceTimersByTime(4900);
  expect(clearOddsChange).not.toHaveBeenCalled();
  await vi.waitFor(() => {
    vi.advanceTimersByTime(1000);
    expect(clearOddsChange).toHaveBeenCalledWith('NONE');
  });
});

test('a boost shows beside the price that it replaces', async () => {
  const { screen } = await renderInApp(
    <>
      <BetslipOdds oddsDisplayValue="+120" boostedOddsDisplayValue="+150" />
      <SGPMultiBetIcon betType="sgmMultiples" />
      <SGPMultiBetIcon betType="parlay" />
    </>,
  );
  await expect.element(screen.getByLabelText('Odds boosted from +120 to +150')).toBeVisible();
  expect(screen.getByLabelText(/same game parlay/).elements()).toHaveLength(1);
});
