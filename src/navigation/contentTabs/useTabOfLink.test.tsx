import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { expect, test } from 'vitest';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { NativeTabBar } from './NativeTabBar';
import { useTabOfLink } from './useTabOfLink';

const route = { setParams: (_params: object) => {} };
const openLink = (tab: string) => route.setParams({ tab, tabOfPage: undefined });

function Hub() {
  const { setParams } = useNavigation<{ setParams(params: object): void }>();
  useEffect(() => {
    route.setParams = setParams;
  }, [setParams]);
  useTabOfLink('parlayHub.screenState');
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
        router: {
          idForCurrentRoute: () => undefined,
          updateTabParam: (tab: string) => route.setParams({ tab, tabOfPage: tab }),
        },
      },
    },
  );
  const expectOpen = (name: string) => expect.element(screen.getByRole('tab', { name, selected: true })).toBeVisible();
  await expectOpen('Popular');
  openLink('next to start');
  await expectOpen('Next to start');
  await screen.getByRole('tab', { name: 'Popular' }).click();
  await expectOpen('Popular');
  openLink('Next to start');
  await expectOpen('Next to start');
});
