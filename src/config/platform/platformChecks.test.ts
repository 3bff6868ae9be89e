import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.doUnmock('#/shell/bridge/platformName');
  vi.resetModules();
});

const PHONE_BROWSER = 'Mozilla/5.0 (Linux; Android 14; Pixel 8) Chrome/120 Mobile Safari/537.36';
const DESKTOP_BROWSER = 'Mozilla/5.0 (X11; Linux x86_64) Chrome/120 Safari/537.36';

test.each([
  ['android', PHONE_BROWSER, 'localhost', 'isAndroidDevice isMobileDevice isNative', 'Android'],
  ['ios', PHONE_BROWSER, 'localhost', 'isIOSDevice isMobileDevice isNative', 'iOS'],
  ['web', PHONE_BROWSER, 'sportsbook.quorvel.example', 'isMobileDevice isMobileWeb isWeb', 'MobileWeb'],
  ['web', DESKTOP_BROWSER, 'localhost', 'isLocalHostWeb isWeb', 'Web'],
])('on %s, "%s" at %s: %s', async (platformName, userAgent, hostname, trueChecks, userPlatform) => {
  vi.doMock('#/shell/bridge/platformName', () => ({ platformName }));
  vi.stubGlobal('navigator', { userAgent, maxTouchPoints: 0 });
  vi.stubGlobal('location', { hostname });
  const checks = await import('./platformChecks');
  const names = Object.entries(checks).flatMap(([name, value]) => (value === true ? [name] : []));
  expect(names.toSorted().join(' ')).toBe(trueChecks);
  expect(checks.userPlatform).toBe(userPlatform);
});
