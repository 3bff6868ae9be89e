import { expect, test, vi } from 'vitest';
import { otherTabs } from './otherTabs.web';

vi.mock('../bridge/platformName', () => ({ platformName: 'web' }));

test('a page that comes “back” from behind another site hears what has been stored and removed meanwhile', () => {
  const listener = vi.fn();
  otherTabs?.followStore(listener);
  for (const key of ['kept', 'changed', 'removed']) localStorage.setItem(key, 'old');
  dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
  localStorage.setItem('changed', 'new');
  localStorage.removeItem('removed');
  dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  expect(listener.mock.calls).toEqual([
    ['changed', 'new'],
    ['removed', undefined],
  ]);
  localStorage.clear();
});
