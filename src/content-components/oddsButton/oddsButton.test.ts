/*
 * Checks the plain functions behind an odds button without drawing one: the movement that
 * followPrice carries from price to price, the label for a screen reader and the record for the
 * shell. Both movement tests feed each result back in as the next starting point, so a row's
 * outcome depends on the rows above it and their order matters.
 */
import { expect, test } from 'vitest';
import { getOddsButtonAccessibilityLabel } from './getOddsButtonAccessibilityLabel';
import { mapOddsButtonPropToMarketType } from './marketRecord';
import { firstPrice, followPrice } from './priceMovement';

test('a price has moved only when another one takes its place', () => {
  let shown = firstPrice({ selection: '1', odds: '+110' });
  const movements = (
    [
      // The movement that a caller tells is its last one, however long ago.
      ['1', '+110', 'Increase'],
      ['1', '+115', 'Increase'],
      ['1', '+105', 'Decrease'],
      ['1', '+120', 'None'],
      // Locked, and back at the same price, then at another.
      ['1', undefined, 'Increase'],
      ['1', '+120', 'Increase'],
      ['1', undefined, 'Increase'],
      ['1', '+125', 'Increase'],
      // The customer chose decimal odds.
      ['1', '2.25', 'Increase'],
      ['1', '2.30', 'Increase'],
      // A list gave the button another selection.
      ['2', '3.00', 'Increase'],
      ['2', '2.90', 'Decrease'],
    ] as const
  ).map(([selection, odds, oddsChange]) => {
    shown = followPrice(shown, { selection, odds, oddsChange });
    return shown.movement;
  });
  const up = 'Increase';
  const down = 'Decrease';
  const none = 'None';
  // A lock keeps the last odds in the state: +120, locked, +120 again finds the same odds and
  // gives none, while +120, locked, +125 still counts as a step up. The change from +125 to 2.25
  // gives none because only one of them has a point.
  expect(movements).toEqual([none, up, down, none, none, none, none, up, none, up, none, down]);
});

test('a customer who steps from one selection to another sees which way the price went, and no move of its own', () => {
  let shown = firstPrice({ selection: '1', odds: '+110' });
  const movements = (
    [
      ['2', '+150', 'Increase'],
      ['2', '+145', 'Increase'],
      ['2', undefined, 'Increase'],
      ['2', '+145', 'Increase'],
      ['1', '+110', 'Decrease'],
      ['3', undefined, 'Decrease'],
    ] as const
  ).map(([selection, odds, oddsChange]) => {
    shown = followPrice(shown, { selection, odds, oddsChange, isBetweenSelections: true });
    return shown.movement;
  });
  // Within a selection the state stands still: +145 leaves both +150 and its movement in place,
  // and the lock then clears the movement. Selection 3 has no price to step to, so it starts
  // afresh with none.
  expect(movements).toEqual(['Increase', 'Increase', 'None', 'None', 'Decrease', 'None']);
});

test('a screen reader hears the line, the price and what stands below it', () => {
  // When both forms of the text below are given, the spoken one is read and the visible one is
  // left out.
  expect(getOddsButtonAccessibilityLabel('-110', '+3.5', '10 dollars win 9', '$10 wins $9')).toBe(
    'Label: +3.5, Odds: -110, 10 dollars win 9',
  );
  expect(getOddsButtonAccessibilityLabel('-110')).toBe('Odds: -110');
  expect(getOddsButtonAccessibilityLabel(undefined, undefined, undefined, '$10 wins $9')).toBe('$10 wins $9');
  expect(getOddsButtonAccessibilityLabel()).toBe('');
});

test('the shell gets a whole record, with a price unless it finds the price itself', () => {
  const button = {
    marketId: '734.1',
    selectionId: 42,
    odds: '-110',
    oddsChange: 'Decrease',
    superText: 'O 8.5',
  } as const;
  // The numeric id 42 has to arrive as a string, and the text above the odds becomes the handicap.
  const market = { marketId: '734.1', selectionId: '42', handicap: 'O 8.5', handicapVariant: 'CUSTOM', subText: '' };
  expect(mapOddsButtonPropToMarketType(button)).toEqual({
    ...market,
    priceUpdate: { price: '-110', oddsChange: 'DECREASE' },
  });
  // toEqual takes an undefined key for an absent one, so this holds whether priceUpdate is left
  // out or undefined.
  expect(mapOddsButtonPropToMarketType({ ...button, useNativePricing: true })).toEqual(market);
  expect(mapOddsButtonPropToMarketType({})).toMatchObject({
    marketId: '',
    selectionId: '',
    priceUpdate: { price: '', oddsChange: 'NONE' },
  });
});
