import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { ManagedPage } from './ManagedPage';

const entry = {
  tabs: { routeName: '', tabRecords: [{ id: '1', title: 'Games' }] },
  selectedTab: '1',
  tabbedListData: {},
};
test('a game above the markets stays under the header once it is pinned, where the display has room for both', async () => {
  const { screen } = await renderInApp(
    <OnlyScreen>
      <ManagedPage
        entry={entry}
        contentKey="cache.competitionContent"
        contentId="league"
        analyticsModuleKey={AnalyticsTabsModuleKey.COMPETITION_TAB}
        error={undefined}
        onRetry={() => {}}
        game={<Text>Tracker</Text>}
      />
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
