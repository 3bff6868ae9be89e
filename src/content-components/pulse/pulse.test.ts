/*
 * Checks the pure rules behind the cards without rendering anything: finding a line, locking its
 * buttons, holding a price under lock, collecting markets and spacing the cards.
 */
import { expect, test } from 'vitest';
import type { RootState } from '#/store/storeTypes';
import { createMapStateToProps } from './betTailoringState';
import { getAllMarketIds, getBoxPadding } from './pulseLayout';
import { findLineIndex } from './pulseLines';
import type { PulseItem } from './pulseTypes';
import { nextShownOdds, type ShownOdds } from './shownOdds';

const option = (marketId: string, selectionId: number) => ({
  marketId,
  selectionId,
  label: '',
  selectionDescription: '',
});

test('a line is found by both ids, else by the one that tells the options apart', () => {
  const mixed = [option('m1', 1), option('m2', 1), option('m3', 2)];
  const sameSelection = [option('m1', 1), option('m2', 1)];
  expect(findLineIndex(mixed, { marketId: 'm2', selectionId: 1 })).toBe(1);
  // The selection ids differ among these options, so selection 2 is enough to find the third one.
  expect(findLineIndex(mixed, { marketId: 'other', selectionId: 2 })).toBe(2);
  expect(findLineIndex(sameSelection, { marketId: 'm2', selectionId: 9 })).toBe(1);
  // With one selection id throughout, only the market may decide; matching on selection 1 would
  // wrongly give the first option.
  expect(findLineIndex(sameSelection, { marketId: 'm9', selectionId: 1 })).toBe(-1);
});

test.each([
  ['open', { m1: 'OPEN' }, 'm1', false],
  ['suspended, with a way out', { m1: 'SUSPENDED', m2: 'OPEN' }, 'm1', false],
  ['gone, with a way out', { m2: 'OPEN' }, 'm1', false],
  ['suspended like all others', { m1: 'SUSPENDED', m2: 'SUSPENDED' }, 'm1', true],
  ['unknown', { m1: 'OPEN' }, '', true],
])('the buttons of a line whose market is %s', (_case, statuses, marketId, lockButtons) => {
  const markets = Object.fromEntries(
    Object.entries(statuses).map(([id, marketStatus]) => [id, { marketId: id, marketStatus }]),
  );
  const state = { cache: { cmsContent: { markets } } } as unknown as RootState;
  // The second m1 option is no way out, because a step within the same market stays suspended.
  const options = [option('m1', 1), option('m1', 2), option('m2', 1)];
  expect(createMapStateToProps()(state, { marketId, options })).toEqual({ lockButtons });
});

test('under lock a bet keeps its price and arrow; then the new price is compared with them', () => {
  // The fourth step repeats the price of the third and changes only the lock. It must still count
  // as new: 400 is then compared with the shown 450, not with the 400 that came in under lock.
  const steps = [
    [450, false],
    [500, true],
    [400, true],
    [400, false],
    [400, true],
    [400, false],
  ] as const;
  let shown: ShownOdds = { americanOdds: 425, oddsChange: 'NONE', of: [425, false] };
  // Each step starts from the result of the one before, so their order is part of the test.
  const seen = steps.map(([odds, isLocked]) => {
    shown = nextShownOdds(shown, odds, isLocked);
    return [shown.americanOdds, shown.oddsChange];
  });
  // The last unlock compares 400 with 400, which clears the arrow.
  expect(seen).toEqual([
    [450, 'INCREASE'],
    [450, 'INCREASE'],
    [450, 'INCREASE'],
    [400, 'DECREASE'],
    [400, 'DECREASE'],
    [400, 'NONE'],
  ]);
});

test('each market is asked for once; a card without a kind names its legs', () => {
  const items = [
    { cardType: 'PARLAY', marketId: '', legs: [{ marketId: 'a' }, { marketId: 'b' }] },
    { cardType: 'SINGLE', marketId: 'b', legs: [] },
    { marketId: 'x', legs: [{ marketId: 'c' }] },
  ] as unknown as PulseItem[];
  // The second b is dropped, and x is never asked for since a card without a kind goes by its
  // legs.
  expect(getAllMarketIds(items)).toEqual(['a', 'b', 'c']);
  expect(getAllMarketIds()).toEqual([]);
});

test('the room beside a card', () => {
  const both = { paddingLeft: 'base', paddingRight: 'base' };
  expect(getBoxPadding(true, true, true, 'HOME', false, true)).toEqual({
    paddingLeft: 'base',
    paddingRight: 'siblingSpace',
  });
  // A vertical card without margins gets room only on a full LIVE page.
  expect(getBoxPadding(true, false, true, 'HOME', true, true)).toEqual({});
  expect(getBoxPadding(false, true, false, 'HOME', true, false)).toEqual(both);
  expect(getBoxPadding(false, false, true, 'LIVE', true, false)).toEqual(both);
});
