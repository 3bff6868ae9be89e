/*
 * Checks that the American notation changes only how the odds options read, while their values
 * stay decimal: a bound of 21 is shown as +2000.
 */
import { expect, test } from 'vitest';
import { OddsDisplayType } from '#/store/maths/displayOdds';
import { listOddsOptions } from './filterOptions';

test('odds read as the customer reads them; the service gets the same bounds in decimals', () => {
  const [all, over, range] = listOddsOptions(OddsDisplayType.AMERICAN);
  expect([all?.text, over?.text, range?.text]).toEqual(['All odds', 'More than +2000', '+1000 to +2000']);
  expect([all?.value, over?.value, range?.value]).toEqual([undefined, { fromOdds: 21 }, { fromOdds: 11, toOdds: 21 }]);
  // Index 3 is the lowest range, after the choice for all and two higher ones.
  expect(listOddsOptions(OddsDisplayType.DECIMAL)[3]?.text).toBe('5.00 to 11.00');
});
