import { expect, test } from 'vitest';
import '#/config/copy/QVLocalisedString';
import { createTestFlags } from '#/config/flags/testFlags';
import { buildPills } from './buildPills';

test('each kind of reward has one filter; kinds without a name of their own have none', () => {
  createTestFlags();
  const types = ['PROFIT_BOOST', 'EARLY_WIN', 'USER_CASINO_BONUS', 'PROFIT_BOOST', 'USER_CASINO_BONUS'] as const;
  expect(buildPills(types.map((type) => ({ type }))).map(({ id, count }) => [id, count])).toEqual([
    ['ALL', undefined],
    ['PROFIT_BOOST', 2],
    ['USER_CASINO_BONUS', 1],
  ]);
});
