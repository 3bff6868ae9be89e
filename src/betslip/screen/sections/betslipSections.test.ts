/*
 * Checks the selectors of the parlay, suspended and straights sections against one made-up state
 * for each case. The rows of each section are drawn as a short string and compared with the
 * expected text, then the keys of all three sections are checked for duplicates. A section that a
 * case does not mention is expected to draw nothing.
 */
import { expect, test } from 'vitest';
import { multipleOf, openRunner, singleOf, stateOf } from '../../model/selectors/testBetslipState';
import type { BetslipItem } from './betslipItem';
import { betslipItemKeyExtractor } from './betslipItemKeyExtractor';
import { getSuspendedItems } from './useMainBetSuspendedOrClosedSection';
import { getParlayItems } from './useParlaySection';
import { getStraightsItems } from './useStraightsExpanderSection';

const suspended = { ...openRunner, runnerStatus: 'SUSPENDED' } as const;

/** Rows as the customer sees them: "|" before a leg comes from above, after it goes on below. */
function draw(items: readonly BetslipItem[]): string {
  const line = (isDrawn: boolean) => (isDrawn ? '|' : '');
  const rows = items.flatMap((item) => {
    switch (item.type) {
      case 'ParlayRunner':
        return `${line(item.showTopJoiningLine)}${item.runner.marketId}${line(item.showBottomJoiningLine)}`;
      case 'Selection':
        return `${item.marketId}$`;
      case 'BetFeeRow':
        return `fee ${item.betFee.value} on ${item.totalWagerAmount}`;
      case 'StraightsExpanderHeader':
        return 'header';
      case 'SuspendedSelectionsMessage':
        return 'stopped:';
      default:
        // Separators, spaces and labels give an empty array, which flatMap drops, so the expected
        // texts need not mention them.
        return [];
    }
  });
  // Three open legs give "a| |b| |c": the first has no line above it, the last has none below, and
  // the space only parts the rows.
  return rows.join(' ');
}

type Situation = Parameters<typeof stateOf>[0];
const singlesOf = (...ids: string[]) => ids.map((id) => singleOf(id));
const parlayOf = (...ids: string[]) => ({ betWithOdds: multipleOf(ids, {}, 3) });
const open = { straightsExpanded: true, sgpExpanded: false, trendingLegsExpanded: false };
/**
 * The same selections as singles and as legs of a parlay, so with the singles unfolded each one
 * has a row in two sections.
 */
const three = { singles: singlesOf('a-1', 'b-1', 'c-1'), parlay: parlayOf('a-1', 'b-1', 'c-1') };

test.each<[string, Situation, { parlay?: string; stopped?: string; straights?: string }]>([
  ['nothing', {}, {}],
  ['one selection', { singles: singlesOf('a-1') }, { straights: 'a$' }],
  ['a parlay above folded singles', three, { parlay: 'a| |b| |c', straights: 'header' }],
  [
    'a parlay above its singles',
    { ...three, betslipExpanders: open },
    { parlay: 'a| |b| |c', straights: 'header a$ b$ c$' },
  ],
  ['selections that can’t be combined', { singles: singlesOf('a-1', 'a-2') }, { straights: 'a$ a$' }],
  [
    'a leg that has dropped out',
    { ...three, runners: { 'b-1': suspended } },
    { parlay: 'a| |c', stopped: 'stopped: b', straights: 'header' },
  ],
  [
    'legs of a parlay of which one is left, until there is a new price',
    { ...three, runners: { 'a-1': suspended, 'b-1': suspended } },
    { parlay: 'c', stopped: 'stopped: a b', straights: 'header' },
  ],
  [
    'one selection left to bet on',
    { singles: singlesOf('a-1', 'b-1'), runners: { 'b-1': suspended } },
    { straights: 'a$ b$' },
  ],
  [
    'a fee under the bet that it is for',
    { singles: [singleOf('a-1', { betFee: { value: 0.5 } }), singleOf('b-1')] },
    { straights: 'a$ fee 0.5 on 0 b$' },
  ],
])('the betslip lists %s', (_name, situation, { parlay = '', stopped = '', straights = '' }) => {
  const state = stateOf(situation);
  // The sections stand in the order in which useBetslipItems lists them.
  const sections = [getParlayItems(state), getSuspendedItems(state), getStraightsItems(state)];
  expect(sections.map(draw)).toEqual([parlay, stopped, straights]);
  const keys = sections.flat().map(betslipItemKeyExtractor);
  // A set drops duplicates, so its size falls below the number of rows as soon as two share a key,
  // also when they are in different sections.
  expect(new Set(keys).size).toBe(keys.length);
});
