import { expect, test, vi } from 'vitest';
import { getUnreadCount, hasCardsToRender, readContentCards } from './contentCards';

const idsOf = (list: unknown) => readContentCards(list)?.map(({ id }) => id);

test('pinned cards come first, then the newest; control cards are neither read nor shown', () => {
  const list = [
    { id: 'old', pc: 'classic', title: 'Old', created: 100, viewed: true },
    { id: 'control', created: 900, viewed: false },
    { id: 'new', pc: 'classic', title: 'New', created: 600, viewed: false },
    { id: 'pinned', pc: 'banner', imageUrl: '/a.png', created: 1, pinned: true },
  ];
  const cards = readContentCards(list) ?? [];
  expect(idsOf(list)).toEqual(['pinned', 'control', 'new', 'old']);
  expect(getUnreadCount(cards)).toBe(1);
  expect(hasCardsToRender(cards)).toBe(true);
  expect(hasCardsToRender(cards.filter(({ id }) => id === 'control'))).toBe(false);
  expect(hasCardsToRender([])).toBe(false);
});

test('what can’t be used costs the list nothing else', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue(undefined);
  const odd = { id: 'odd', pc: 5, title: 'Odd', created: 1e300, url: {}, imageUrl: null, viewed: 'no' };
  expect(readContentCards([null, { title: 'No id' }, { id: 'mute', pc: 'classic' }, odd])).toEqual([
    { id: 'odd', pc: '', title: 'Odd' },
  ]);
  expect(warn).toHaveBeenCalledOnce();
  expect(readContentCards({ cards: [] })).toBeUndefined();
});
