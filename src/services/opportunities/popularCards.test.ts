import { expect, test, vi } from 'vitest';
import { transformBettingOpportunities } from './popularCards';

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
