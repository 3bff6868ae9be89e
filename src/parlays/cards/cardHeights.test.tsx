import { expect, test } from 'vitest';
import { expectCardsAsReserved } from '#/testing/expectCardsAsReserved';
import {
  calculatePopularParlayLayoutRowHeight,
  calculatePopularSameGameParlayLayoutRowHeight,
  calculatePopularSGPPLayoutRowHeight,
} from './cardHeights';

test('a card is as high as the room that its list reserves', expectCardsAsReserved);

test('the room of each kind of card', () => {
  const place = { isFirstItem: false, isLastItem: false, isHorizontallyDisplayed: false };
  const row = { ...place, isHorizontallyDisplayed: true };
  const first = { ...place, isFirstItem: true };
  const last = { ...place, isLastItem: true };
  const ofParlay = calculatePopularParlayLayoutRowHeight;
  const ofSameGame = calculatePopularSameGameParlayLayoutRowHeight;
  const known = { isEventInfoHeaderDisplayed: false };
  expect([
    ofParlay({ ...first, selectionsCount: 3 }),
    ofParlay({ ...last, selectionsCount: 3, isManuallyCreated: true }),
    ofParlay({ ...row, selectionsCount: 2 }),
    ofParlay({ ...row, selectionsCount: 5 }),
    ofParlay({ ...place, selectionsCount: 0 }),
    ofSameGame({ ...row, selectionsCount: 4, isEventInfoHeaderDisplayed: true }),
    ofSameGame({ ...row, ...known, selectionsCount: 3, isManuallyCreated: true }),
    ofSameGame({ ...place, ...known, selectionsCount: 3, isManuallyCreated: true }),
    calculatePopularSGPPLayoutRowHeight([{}, { selections: [{}, {}, {}] }] as never, first),
  ]).toEqual([352, 291, 400, 436, 180, 394, 335, 255, 426]);
});
