/*
 * Checks in a browser that the game above the markets lives through pinning and a change of tab,
 * and that a lower display takes the pin away. Both tests hold on to the tracker's DOM node and
 * compare it by identity later, as a game that was mounted anew would show the same text.
 */
import { type ReactNode, useState } from 'react';
import { expect, test } from 'vitest';
import { type Locator, page } from 'vitest/browser';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { ManagedPage } from './ManagedPage';

/**
 * Two tabs without rows: `getSelectedTab` falls back to `noRows` for both, so the height to scroll
 * through comes from `top`.
 */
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

/**
 * `Page` is drawn as a component and not called, so that it may hold state, as the second test
 * needs.
 */
const renderPage = (Page: () => ReactNode) =>
  renderInApp(
    <OnlyScreen>
      <Page />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );

const getTop = (locator: Locator) => locator.element().getBoundingClientRect().top;

test('a game above the markets stays in sight above the tabs once it is pinned, where the display has room for both', async () => {
  const { screen } = await renderPage(() => (
    <ManagedPage
      {...league}
      gameId={5}
      drawGame={() => <Text>Tracker</Text>}
      top={<Column height={2000} testID="carousel" />}
    />
  ));
  const pin = screen.getByRole('button', { name: 'Keep the game in view' });
  const tracker = screen.getByText('Tracker');
  await expect.element(tracker).toBeInViewport();
  const element = tracker.element();
  // The carousel is 2000 high, more than the display, so once its end is in view the game above it
  // has left.
  screen.getByTestId('carousel').element().scrollIntoView({ block: 'end' });
  await expect.element(tracker).not.toBeInViewport();
  await pin.click();
  await expect.element(tracker).toBeInViewport();
  // The pin stands on the tabs.
  await expect.poll(() => getTop(tracker) < getTop(pin)).toBe(true);
  expect(tracker.element(), 'it goes on').toBe(element);

  // 700 is under the 750 that the page asks for off iOS, so the handle goes and the game scrolls
  // with the rows again, although it was pinned.
  await page.viewport(390, 700);
  await expect.element(pin).not.toBeInTheDocument();
  await expect.element(tracker).not.toBeInViewport();
  // The size of the viewport outlives the test, so it is made tall again for the next one.
  await page.viewport(390, 844);
});

test('the game above the markets is as it was after a look at another tab', async () => {
  const { screen } = await renderPage(function Page() {
    const [selectedTab, setSelectedTab] = useState('1');
    return (
      <ManagedPage
        {...league}
        entry={{ ...entry, selectedTab }}
        gameId={selectedTab === '1' ? 5 : undefined}
        drawGame={() => <Text>Tracker</Text>}
        top={<button onClick={() => setSelectedTab(selectedTab === '1' ? '2' : '1')}>Turn</button>}
      />
    );
  });
  const tracker = screen.getByText('Tracker');
  const turn = screen.getByRole('button', { name: 'Turn' });
  await expect.element(tracker).toBeVisible();
  const element = tracker.element();
  // The second tab passes no `gameId`. The tracker must then be hidden but stay mounted, or the
  // comparison at the end fails.
  await turn.click();
  await expect.element(tracker).not.toBeVisible();
  await turn.click();
  await expect.element(tracker).toBeVisible();
  expect(tracker.element()).toBe(element);
});
