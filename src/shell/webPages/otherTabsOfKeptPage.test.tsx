import { expect, test, vi } from 'vitest';
import { otherTabs } from './otherTabs.web';

vi.mock('../bridge/platformName', () => ({ platformName: 'web' }));

test('a page that comes “back” from behind another site hears what has been stored and removed meanwhile', () => {
  const listener = vi.fn();
  const known = new Map([
    ['kept', 'old'],
    // Written as the customer left: another page has undone it since.
    ['changed', 'written last'],
    ['removed', 'old'],
  ]);
  otherTabs?.followStore(known, listener);
  for (const key of ['kept', 'changed']) localStorage.setItem(key, 'old');
  dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  expect(listener.mock.calls).toEqual([
    ['changed', 'old'],
    ['removed', undefined],
  ]);
  localStorage.clear();
});
