import { expect, test } from 'vitest';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { betsAround } from './betsAround';

const bets = Array.from({ length: 60 }, (_, index) => ({ betId: String(index) }) as MyBetDetails);

test.each<[seen: string[], first: string, last: string]>([
  [[], '0', '19'],
  [['9'], '0', '19'],
  [['25', '31'], '10', '49'],
  [['59'], '40', '59'],
])('with %j in sight the bets from %s to %s are kept current', (seen, first, last) => {
  const around = betsAround(bets, seen).map(({ betId }) => betId);
  expect([around[0], around.at(-1)]).toEqual([first, last]);
});
