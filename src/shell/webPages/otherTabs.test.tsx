import { expect, test, vi } from 'vitest';

test('a browser that refuses a channel to the other tabs still opens the site', async () => {
  vi.stubGlobal('BroadcastChannel', function refuse() {
    throw new DOMException('The operation is insecure.', 'SecurityError');
  });
  vi.resetModules();
  await expect(import('./otherTabs.web')).resolves.toHaveProperty('otherTabs', undefined);
  vi.unstubAllGlobals();
});
