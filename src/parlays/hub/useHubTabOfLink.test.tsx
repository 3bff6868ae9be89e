/*
 * Checks that the hub follows the route's tab parameter while the tab bar writes to the same
 * parameter. A small screen joins the hook to the real tab bar, and a shared setter lets both the
 * test and the fake router change the route. The steps alternate between links and a press.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { expect, test } from 'vitest';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { useHubTabOfLink } from './useHubTabOfLink';

/**
 * Does nothing until the hub has mounted and put its own setter here.
 */
const route = { setTab: (_tab: string) => {} };

function Hub() {
  const { setParams } = useNavigation<{ setParams(params: object): void }>();
  useEffect(() => {
    route.setTab = (tab) => setParams({ tab });
  }, [setParams]);
  useHubTabOfLink();
  return <NativeTabBar contentKey="parlayHub.screenState" analyticsModuleKey={AnalyticsTabsModuleKey.PARLAY_HUB_TAB} />;
}

// The fake updateTabParam uses the same setter as the test's links, so the hook cannot tell them
// apart by where they come from.
test('every link opens its tab, though the tab bar tells the route its titles, too', async () => {
  const { screen } = await renderInApp(
    <OnlyScreen params={{ tab: 'Popular' }}>
      <Hub />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        router: { idForCurrentRoute: () => undefined, updateTabParam: (tab: string) => route.setTab(tab) },
      },
    },
  );
  const expectOpen = (name: string) => expect.element(screen.getByRole('tab', { name, selected: true })).toBeVisible();
  await expectOpen('Popular');
  // In lower case, so the link must find its tab although it is not spelled like the title.
  route.setTab('next to start');
  await expectOpen('Next to start');
  await screen.getByRole('tab', { name: 'Popular' }).click();
  await expectOpen('Popular');
  // Names the tab that was open before the press, which has to count as a new link.
  route.setTab('Next to start');
  await expectOpen('Next to start');
});
