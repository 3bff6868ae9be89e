import { afterEach, expect, test, vi } from 'vitest';
import { transformBettingOpportunities } from './popularCards';

afterEach(() => vi.unstubAllGlobals());

test('a same game parlay plus is offered with all its legs or not at all: its price is that of the whole', () => {
  vi.stubGlobal('QVFeatureFlags', { get: () => true });
  const leg = { type: 'PARLAY', marketId: '1.1', selectionId: 7, eventId: 5 };
  const card = { type: 'SGP_PLUS', trueOdds: 3 };
  const answer = {
    popularBettingOpportunities: [
      { ...card, bettingOpportunityId: 'whole', selections: [leg, leg] },
      { ...card, bettingOpportunityId: 'a leg has gone', selections: [leg, { ...leg, selectionId: 8 }] },
    ],
    attachments: {
      events: { 5: { eventId: 5, competitionId: 1 } },
      competitions: { 1: { competitionId: 1 } },
      markets: { 1.1: { marketId: '1.1', runners: [{ selectionId: 7 }] } },
    },
  };
  const { bettingOpportunities } = transformBettingOpportunities(answer as never, { logDev: vi.fn() });
  expect(bettingOpportunities?.map(({ bettingOpportunityId }) => bettingOpportunityId)).toEqual(['whole']);
});

test('odd entries cost the customer no other card', () => {
  const leg = { marketId: '1.1', selectionId: 7, eventId: 5 };
  const parlay = { type: 'PARLAY', trueOdds: 3, selections: [leg] };
  const odd = [
    null,
    { ...parlay, selections: [] },
    { ...parlay, selections: undefined },
    { ...parlay, selections: [{ ...leg, marketId: '1.9' }] },
    { ...parlay, type: 'LUCKY_DIP' },
  ];
  const attachments = {
    events: { 5: { eventId: 5 } },
    markets: { 1.1: { marketId: '1.1', runners: [{ selectionId: 7 }] } },
  };
  const answer = { popularBettingOpportunities: [...odd, parlay], attachments };
  const { bettingOpportunities } = transformBettingOpportunities(answer as never, { logDev: vi.fn() });
  expect(bettingOpportunities).toMatchObject([{ toWin: 20, selections: [{ marketId: '1.1', selectionId: 7 }] }]);
});
