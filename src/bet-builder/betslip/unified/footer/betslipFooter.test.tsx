/*
 * Runs one test per row of a table, each laying its details over the same priced bet, and checks
 * which texts are on screen.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { BetslipFooterMultiple, type BetslipFooterMultipleProps } from './BetslipFooterMultiple';

test.each<[string, Partial<BetslipFooterMultipleProps>, string[]]>([
  ['with its price', {}, ['+250']],
  ['with some legs left out', { hasUnavailableLegs: true, unavailableMessage: '' }, ['+250', 'right now']],
  [
    'that can’t be made',
    { hasUncombinableLegs: true, hasUnavailableLegs: true },
    ['Remove the selections that can’t be combined'],
  ],
])('the bet on all selections %s', async (_name, details, texts) => {
  const { screen } = await renderInApp(
    <BetslipFooterMultiple
      betType="sgmMultiples"
      title="4 leg"
      betslipOddsProps={{ oddsDisplayValue: '+250' }}
      {...details}
    />,
  );
  await expect.element(screen.getByRole('heading', { name: '4 leg' })).toBeVisible();
  const all = ['+250', 'right now', 'Remove the selections that can’t be combined'];
  // The filter keeps the order of `all`, so a row must list its texts in that order. An extra text
  // fails the test too: the last row expects no price although the odds are passed in.
  expect(all.filter((text) => screen.getByText(text).elements().length > 0)).toEqual(texts);
});
