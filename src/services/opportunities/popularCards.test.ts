/*
 * Runs the popular card transform on small answers and checks which cards come through: incomplete
 * ones, flagged ones and malformed ones.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { transformBettingOpportunities } from './popularCards';

afterEach(() => vi.unstubAllGlobals());

/**
 * As a member of a plus its type makes it a single leg; within a parlay the type isn't read.
 */
const leg = { type: 'PARLAY', marketId: '1.1', selectionId: 7, eventId: 5 };
const plus = { type: 'SGP_PLUS', trueOdds: 3 };
/**
 * The numeric key 1.1 becomes the string "1.1", which is the leg's marketId.
 */
const attachments = {
  events: { 5: { eventId: 5, competitionId: 1 } },
  competitions: { 1: { competitionId: 1 } },
  markets: { 1.1: { marketId: '1.1', runners: [{ selectionId: 7 }] } },
};

test('a same game parlay plus is offered with all its legs or not at all: its price is that of the whole', () => {
  // The module defaults to new, where the flag must be on for a plus to be built at all.
  vi.stubGlobal('QVFeatureFlags', { get: () => true });
  const answer = {
    popularBettingOpportunities: [
      { ...plus, bettingOpportunityId: 'whole', selections: [leg, leg] },
      { ...plus, bettingOpportunityId: 'a leg has gone', selections: [leg, { ...leg, selectionId: 8 }] },
    ],
    attachments,
  };
  const { bettingOpportunities } = transformBettingOpportunities(answer as never, { logDev: vi.fn() });
  expect(bettingOpportunities?.map(({ bettingOpportunityId }) => bettingOpportunityId)).toEqual(['whole']);
});

test('the experiment with same game parlays plus is one of the popular bets alone', () => {
  // With the flag off the new module builds no card, while legacy doesn't ask for it: hence 0 and
  // 1.
  vi.stubGlobal('QVFeatureFlags', { get: () => false });
  const answer = { popularBettingOpportunities: [{ ...plus, selections: [leg] }], attachments } as never;
  const countCards = (module: 'new' | 'legacy') =>
    transformBettingOpportunities(answer, { logDev: vi.fn() }, module).bettingOpportunities?.length;
  expect([countCards('new'), countCards('legacy')]).toEqual([0, 1]);
});

test('odd entries cost the customer no other card', () => {
  const parlay = { type: 'PARLAY', trueOdds: 3, selections: [leg] };
  // Null, undefined selections and the unknown market 1.9 throw and are caught; an empty list of
  // legs and an unknown type give undefined.
  const odd = [
    null,
    { ...parlay, selections: [] },
    { ...parlay, selections: undefined },
    { ...parlay, selections: [{ ...leg, marketId: '1.9' }] },
    { ...parlay, type: 'LUCKY_DIP' },
  ];
  const answer = { popularBettingOpportunities: [...odd, parlay], attachments };
  const { bettingOpportunities } = transformBettingOpportunities(answer as never, { logDev: vi.fn() });
  // The winnings follow from the odds: 10 times 3, less the stake of 10, is 20.
  expect(bettingOpportunities).toMatchObject([{ toWin: 20, selections: [{ marketId: '1.1', selectionId: 7 }] }]);
});
