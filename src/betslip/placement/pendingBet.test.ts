import { expect, test } from 'vitest';
import { BetNowSource } from '../model/betNowSource';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from '../model/selectors/testBetslipState';
import { pendingBet } from './pendingBet';

test('a line that has moved concerns only the bets on it, not those that wait for funds in another view', () => {
  const state = stateOf({
    singles: [singleOf('A-1', { entryValue: wagered(5) }), singleOf('B-1')],
    runners: { 'B-1': { ...openRunner, handicapChange: 'INCREASE' } },
    roundRobin: {
      bets: { DOUBLE: multipleOf(['A-1', 'B-1'], { betType: 'DOUBLE', numLines: 1, entryValue: wagered(5) }) },
    },
  });
  const { MAIN_BETSLIP, ROUND_ROBIN } = BetNowSource;
  const hasMoved = [MAIN_BETSLIP, ROUND_ROBIN].map((source) => pendingBet.hasAnyLineMoved(state, source));
  expect(hasMoved).toEqual([false, true]);
});
