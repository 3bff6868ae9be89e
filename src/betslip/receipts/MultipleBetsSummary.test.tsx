import { expect, test } from 'vitest';
import { createReceiptScreen } from '#/betslip/model/receipts/createReceiptScreen';
import type { ListReceipt } from '#/betslip/model/receipts/receiptModel';
import { bet, documentOf, leg, odds } from '#/betslip/model/receipts/testPlacements';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { renderInApp } from '#/testing/renderInApp';
import { MultipleBetsSummary } from './MultipleBetsSummary';

function boostedParlay(colour: string) {
  const { results } = documentOf({ result: [bet(1, { legs: [leg(1), leg(2)], originalBetPrice: odds(4, 300) })] });
  const rewardUsed = { type: 'PROFIT_BOOST', exclusivity: { colors: { betReceiptValueBackground: colour } } } as const;
  const boosted = results.map((result) => ({ ...result, rewardUsed }));
  return createReceiptScreen(boosted, [{ betNo: 1, betType: 'DOUBLE' }], 'AMERICAN_ODDS') as ListReceipt;
}

const Sample = () => (
  <Box testID="sample" style={{ backgroundColor: useStyleTheme().backgroundColors.oddsBoostLight }} />
);

test.each([
  ['action', false],
  ['a colour of a later version', true],
])('a boost for some customers only stands out in its own colour: %s', async (colour, isUsual) => {
  const { screen } = await renderInApp(
    <>
      <Sample />
      <MultipleBetsSummary receipt={boostedParlay(colour)} />
    </>,
  );
  const colourOf = (element: Element | null) => element && getComputedStyle(element).backgroundColor;
  const price = screen.getByTestId('-boosted-odds-after').element();
  expect(colourOf(price.parentElement) === colourOf(screen.getByTestId('sample').element())).toBe(isUsual);
});
