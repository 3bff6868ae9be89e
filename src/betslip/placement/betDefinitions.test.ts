import { expect, test } from 'vitest';
import type { Bet } from '../model/betslipTypes';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from '../model/selectors/testBetslipState';
import { roundRobin } from './betDefinitions';

test.each([
  ['placed without the leg that had no price', 'ACTIVE', false],
  ['refused once a leg that had one is suspended', 'SUSPENDED', true],
] as const)('round robins with a same game parlay are %s', (_name, runnerStatus, isIncomplete) => {
  const ids = ['1-7', '2-7', '3-7', '4-7', '5-7'];
  const details: Partial<Bet> = { features: ['SGM_MULTIPLES'], betType: 'DOUBLE', numLines: 3 };
  const state = stateOf({
    singles: ids.map((id) => singleOf(id)),
    runners: { '1-7': { ...openRunner, runnerStatus }, '5-7': { ...openRunner, runnerStatus: 'SUSPENDED' } },
    roundRobin: {
      bets: {
        // Two of the four priced selections are one same game parlay.
        TREBLE: multipleOf(ids.slice(0, 4), { ...details, betType: 'TREBLE', numLines: 1 }),
        DOUBLE: multipleOf(ids, { ...details, entryValue: wagered(5) }),
      },
    },
  });
  expect(roundRobin(state)).toMatchObject({ isIncomplete, betDefinitions: [{ betType: 'DOUBLE' }] });
});
