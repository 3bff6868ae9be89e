import { useNavigation } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { useHubTabOfLink } from './useHubTabOfLink';

let setTab: (tab: string) => void;

function Hub() {
  const { setParams } = useNavigation<{ setParams(params: object): void }>();
  setTab = (tab) => setParams({ tab });
  useHubTabOfLink();
  return <NativeTabBar contentKey="parlayHub.screenState" analyticsModuleKey={AnalyticsTabsModuleKey.PARLAY_HUB_TAB} />;
}

test('every link opens its tab, though the tab bar tells the route its titles, too', async () => {
  const { screen } = await renderInApp(
    <OnlyScreen params={{ tab: 'Popular' }}>
      <Hub />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        router: { idForCurrentRoute: () => undefined, updateTabParam: (tab: string) => setTab(tab) },
      },
    },
  );
  const expectOpen = (name: string) => expect.element(screen.getByRole('tab', { name, selected: true })).toBeVisible();
  await expectOpen('Popular');
  setTab('next to start');
  await expectOpen('Next to start');
  await screen.getByRole('tab', { name: 'Popular' }).click();
  await expectOpen('Popular');
  setTab('Next to start');
  await expectOpen('Next to start');
});
