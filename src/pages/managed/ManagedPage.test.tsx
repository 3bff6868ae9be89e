import { useEffect, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { ManagedPage } from './ManagedPage';

const entry = {
  tabs: {
    routeName: '',
    tabRecords: [
      { id: '1', title: 'Games' },
      { id: '2', title: 'Futures' },
    ],
  },
  selectedTab: '1',
  tabbedListData: {},
};
const league = {
  entry,
  contentKey: 'cache.competitionContent',
  contentId: 'league',
  analyticsModuleKey: AnalyticsTabsModuleKey.COMPETITION_TAB,
  error: undefined,
  onRetry: () => {},
} as const;

test('a game above the markets stays under the header once it is pinned, where the display has room for both', async () => {
  const { screen } = await renderInApp(
    <OnlyScreen>
      <ManagedPage {...league} game={<Text>Tracker</Text>} />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  const pin = screen.getByRole('button', { name: 'Keep the game in view' });
  const isAbovePin = () =>
    screen.getByText('Tracker').element().getBoundingClientRect().top < pin.element().getBoundingClientRect().top;
  await expect.element(pin).toBeVisible();
  expect(isAbovePin()).toBe(false);
  await pin.click();
  await expect.poll(isAbovePin).toBe(true);

  await page.viewport(390, 700);
  await expect.element(pin).not.toBeInTheDocument();
  await expect.element(screen.getByText('Tracker')).toBeVisible();
  await page.viewport(390, 844);
});

test('the game above the markets goes on while the customer looks at another tab', async () => {
  const started = vi.fn();
  function Tracker() {
    useEffect(() => started(), []);
    return <Text>Tracker</Text>;
  }
  let turnTo: (tab: string) => void = () => undefined;
  function Page() {
    const [selectedTab, setSelectedTab] = useState('1');
    useEffect(() => void (turnTo = setSelectedTab), []);
    return (
      <>
        <Text>{`Tab ${selectedTab}`}</Text>
        <ManagedPage {...league} entry={{ ...entry, selectedTab }} game={<Tracker />} />
      </>
    );
  }
  const { screen } = await renderInApp(
    <OnlyScreen>
      <Page />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  await expect.element(screen.getByText('Tracker')).toBeInTheDocument();
  turnTo('2');
  await expect.element(screen.getByText('Tab 2')).toBeInTheDocument();
  expect(started).toHaveBeenCalledOnce();
});
