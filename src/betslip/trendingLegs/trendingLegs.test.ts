/*
 * Checks two pure functions without rendering: when the section of trending legs is offered, and
 * how an event name is split into sides. The first table builds a betslip state for each case and
 * alters only its last market, so that one odd selection among good ones decides the result.
 */
import { expect, test } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import type { CachedMarket } from '#/store/content/contentRecords';
import type { SameGameParlay } from '../model/betslipTypes';
import { singleOf, stateOf } from '../model/selectors/testBetslipState';
import { getEventNameForTrendingLegs } from './getEventNameForTrendingLegs';
import { getIsTrendingLegsSectionVisible } from './trendingLegsSelectors';

const marketOf = (marketId: string, details: Partial<CachedMarket> = {}) =>
  ({ marketId, eventId: 7, inPlay: false, ...details }) as CachedMarket;
/**
 * The key and eventId match the event that marketOf gives by default.
 */
const sameGameParlay: Record<string, SameGameParlay> = {
  7: { type: 'BETTABLE', eventId: 7, expanded: false, runnerConflicts: [] },
};

/**
 * `others` overrides fields of the last market alone; null removes that market, while its single
 * stays on the betslip.
 */
function isVisible(ids: readonly string[], others: Partial<CachedMarket> | null = {}) {
  createTestFlags({ [Flag.VOLTI_ENABLE_BETSLIP_TRENDING_LEGS]: true });
  const markets = Object.fromEntries(ids.map((id) => [id, marketOf(id)]));
  const last = ids.at(-1) ?? '';
  if (others) markets[last] = marketOf(last, others);
  else delete markets[last];
  const singles = ids.map((id) => singleOf(`${id}-1`));
  return getIsTrendingLegsSectionVisible(stateOf({ singles, markets, sameGameParlay, currentBetType: 'SGP' }));
}
/**
 * One letter per market id. Ten is one above the limit, and slice(1) gives the nine that are just
 * allowed.
 */
const ten = [...'abcdefghij'];

test.each([
  ['two selections of a game that has yet to start', ['a', 'b'], {}, true],
  ['nine', ten.slice(1), {}, true],
  ['ten', ten, {}, false],
  ['one', ['a'], {}, false],
  ['one of them of another game', ['a', 'b'], { eventId: 8 }, false],
  ['a game under way', ['a', 'b'], { inPlay: true }, false],
  ['a market that nothing is known of', ['a', 'b'], null, false],
])('legs of others are offered for %s: %#', (_name, ids, last, isOffered) =>
  expect(isVisible(ids, last)).toBe(isOffered),
);

// The at sign is looked for first, so 'Otters vs Foxes @ Lakeside' is cut there and not at 'vs'.
// Given teams come as home, then away: with '@' the away team leads, with 'vs' the home team does,
// and the full names replace the short ones.
test.each([
  [['Otters @ Foxes'], ['Otters', ' @ ', 'Foxes']],
  [['Otters vs Foxes @ Lakeside'], ['Otters vs Foxes', ' @ ', 'Lakeside']],
  [
    ['OTT @ FOX', 'Foxes', 'Otters'],
    ['Otters', ' @ ', 'Foxes'],
  ],
  [
    ['FOX vs OTT', 'Foxes', 'Otters'],
    ['Foxes', ' vs ', 'Otters'],
  ],
  [['Grand Prix'], [undefined, undefined, undefined]],
] as const)('%j has these sides', ([name, home, away], sides) => {
  const { firstTeamName, separator, secondTeamName } = getEventNameForTrendingLegs(name, home, away);
  expect([firstTeamName, separator, secondTeamName]).toEqual(sides);
});
