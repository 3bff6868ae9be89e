/*
 * Covers the step from a document's selection to a button record, for both ways of pricing, along
 * with the text above the price and the list of runner keys. Cases start from one shared market
 * and live record and change just the fields they are about.
 */
import { expect, test } from 'vitest';
import { oddsOf } from '#/testing/marketRecords';
import { getRunnerIds, localPricingRowFormatter, nativePricingRowFormatter } from './oddsButtonRecords';
import { formatHandicap } from './oddsButtonTexts';

/**
 * The document says +150 and the live record -110, so the odds in a result tell which of the two
 * was read.
 */
const market = { marketId: '1', selectionId: 7, handicap: 1.5, movingHandicap: true, ...oddsOf(150) };
/**
 * The change is spread last, so a case can replace any live field. The cast lets this partial
 * record stand in for a full one.
 */
const info = (change: object = {}) => ({ runnerStatus: 'ACTIVE', handicap: 1.5, ...oddsOf(-110), ...change }) as never;
const american = { market, columnIndex: 0, isHighlighted: false, currentOddsDisplayType: 'AMERICAN_ODDS' as const };

test.each([
  ['nothing is known of the runner yet', { runnerInfo: undefined }, { odds: '+150', variant: 'disabled' }],
  ['a live price', { runnerInfo: info() }, { odds: '-110', variant: 'default', superText: '+1.5' }],
  ['on the betslip', { runnerInfo: info(), isHighlighted: true }, { variant: 'active' }],
  [
    'suspended on the betslip',
    { runnerInfo: info({ runnerStatus: 'SUSPENDED' }), isHighlighted: true },
    { variant: 'disabled' },
  ],
  [
    'decimal odds',
    { runnerInfo: info(oddsOf(150)), currentOddsDisplayType: 'DECIMAL_ODDS' as const },
    { odds: '2.50' },
  ],
  ['a live line of 0 goes before the document’s', { runnerInfo: info({ handicap: 0 }) }, { superText: undefined }],
  ['a moving price', { runnerInfo: info({ oddsChange: 'DECREASE' }) }, { oddsChange: 'Decrease' }],
  ['a blank cell', { market: {}, runnerInfo: undefined }, { variant: 'default' }],
])('%s', (_case, change, expected) => {
  // Fields that a case doesn't list aren't compared. For the live line of 0, a fallback to the
  // document's 1.5 would show "+1.5" instead of nothing.
  expect(localPricingRowFormatter({ ...american, ...change })).toMatchObject(expected);
});

// The label goes before the prefix and the prefix before the sign. The shared market has a moving
// line, so the last case must switch it off to reach HIDDEN.
test.each([
  [{ label: 'Tie' }, 'CUSTOM'],
  [{ handicapPrefix: 'O' }, 'OVER'],
  [{ handicapPrefix: 'Under' }, 'UNDER'],
  [{}, 'SIGNED'],
  [{ movingHandicap: false }, 'HIDDEN'],
])('of %j the shell writes the line as %s', (change, handicapVariant) => {
  const button = nativePricingRowFormatter({ market: { ...market, ...change }, isHighlighted: false });
  expect(button).toMatchObject({ handicapVariant, useNativePricing: true });
});

// The playerProps layout answers by column alone, even with a label present. Elsewhere a label
// hides line and prefix, and a line with neither a prefix nor a sign to show gives null.
test.each<[Parameters<typeof formatHandicap>, string | null]>([
  [['playerProps', 0, 'Bears', 3, true, 'O'], 'Yes'],
  [['playerProps', 1, undefined, undefined, false, ''], 'No'],
  [[undefined, 0, 'Bears', 3, true, 'O'], 'Bears'],
  [[undefined, 0, '', 45.5, false, 'O'], 'O 45.5'],
  [[undefined, 0, '', -3.5, true, ''], '-3.5'],
  [[undefined, 0, '', 3.5, false, ''], null],
])('above the price of %j stands %s', (parameters, text) => {
  expect(formatHandicap(...parameters)).toBe(text);
});

// A missing row and a blank cell are skipped, and numeric and text ids end up in the same form of
// key.
test('the runners of a grid, whatever rows or cells are missing', () => {
  expect(
    getRunnerIds([[{ marketId: '1', selectionId: 7 }, {}], undefined, [{ marketId: '2', selectionId: '8' }]]),
  ).toEqual(['1-7', '2-8']);
});
