import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { generateNativeBottomTabsInternal, type TabConfig } from './generateBottomTabs';
import { defaultTabs } from './tabRoutes';

const items = (...names: string[]) => names.map((internalRoute) => ({ internalRoute }));
const { HOME_TAB, MY_BETS_TAB, LIVE_NOW_TAB, ACCOUNT_TAB } = RouteNames;

const config: TabConfig = {
  NJ: {
    default: items(HOME_TAB),
    overrides: {
      '5.9': { android: items(MY_BETS_TAB, 'unknown-tab', MY_BETS_TAB), default: items(LIVE_NOW_TAB) },
      '5.12': { ios: items(ACCOUNT_TAB) },
    },
  },
  fallback: items(ACCOUNT_TAB),
};

test.each([
  ['5.8.9', 'NJ', 'android', [HOME_TAB]],
  ['5.9.1', 'NJ', 'android', [MY_BETS_TAB]],
  ['5.10.0', 'NJ', 'ios', [LIVE_NOW_TAB]],
  ['5.12', 'NJ', 'ios', [ACCOUNT_TAB]],
  ['5.13.0', 'NJ', 'android', [HOME_TAB]],
  [undefined, 'NJ', 'android', [HOME_TAB]],
  ['5.9.1', 'PA', 'android', [ACCOUNT_TAB]],
] as const)('version %s in %s on %s', (version, region, platform, names) => {
  const tabs = generateNativeBottomTabsInternal(config, region, version, platform);
  expect(tabs.map(({ name }) => name)).toEqual(names);
});

test('a configuration without any usable tab gives the default tabs', () => {
  const broken = { NJ: { default: items('unknown-tab') } } as TabConfig;
  expect(generateNativeBottomTabsInternal(broken, 'NJ', '5.9', 'android')).toBe(defaultTabs);
  expect(generateNativeBottomTabsInternal({ fallback: 'x' } as never, 'NJ', '5.9', 'ios')).toBe(defaultTabs);
});
