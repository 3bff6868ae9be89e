import { NavigationContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { AVB_EVENT, MarketLayoutTemplate, OUTRIGHT_EVENT } from '#/services/documents/content';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { defaultMarketLayoutDisplayConfig } from '../../model/layout/layoutDisplayConfig';
import { marketLayoutTypeForMarket } from '../../model/layout/layoutRows';
import { MarketLayoutCell } from '../MarketLayoutCell';

vi.mock(import('#/config/platform/platformChecks'), async (importOriginal) => ({
  ...(await importOriginal()),
  isNative: true,
  isWeb: false,
}));

const navigation = { isFocused: () => true, addListener: () => () => undefined } as never;
const cmsContent = {
  competitions: { 7: { competitionId: 7, name: 'Champions League', eventTypeId: 1 } },
  events: { 1: { eventId: 1, name: 'Bears v Lions', competitionId: 7, eventTypeId: 1 } },
};
const eventTypes = { 1: { eventTypeId: 1, name: 'Soccer', mappedName: 'Soccer', slug: 'soccer' } };

const totalOf = (marketId: string, marketLevel: string) => ({
  ...marketOf(marketId, { selectionId: 1, runnerName: 'Over' }, { selectionId: 2, runnerName: 'Under' }),
  marketName: `Total ${marketId}`,
  marketLevels: [marketLevel],
});

async function draw(...totals: ReturnType<typeof totalOf>[]) {
  const layout = marketLayoutTypeForMarket({
    display: MarketLayoutTemplate.OverUnder,
    id: 'total',
    parentItemId: 'card',
    marketDetails: totals,
  }).find(({ type }) => type === 'MARKET')?.layoutProps;
  const { screen, store, navigate } = await renderInApp(
    <NavigationContext value={navigation}>
      <MarketLayoutCell layoutProps={layout as never} layoutConfig={defaultMarketLayoutDisplayConfig} />
    </NavigationContext>,
    {
      state: { cache: { cmsContent }, static: { eventTypes } } as never,
      dependencies: { featureFlags: createTestFlags() },
    },
  );
  openMarkets(store, ...totals);
  await expect.element(screen.getByText('More wagers')).toBeVisible();
  return { screen, navigate };
}

test.each([
  ['of a game leads to the game', AVB_EVENT, RouteNames.EVENT],
  ['of a season leads to its competition', OUTRIGHT_EVENT, RouteNames.COMPETITION],
])('a total %s', async (_case, marketLevel, route) => {
  const { screen, navigate } = await draw(totalOf('5', marketLevel));
  await screen.getByText('Bears v Lions').click();
  expect(navigate.mock.lastCall?.[0]).toBe(route);
});

test('the lines of a list of totals lead nowhere, the way to more wagers below them does', async () => {
  const { screen, navigate } = await draw(totalOf('5', AVB_EVENT), totalOf('6', AVB_EVENT));
  await screen.getByText('Total 5').click();
  expect(navigate).not.toHaveBeenCalled();
  await screen.getByText('More wagers').click();
  expect(navigate.mock.lastCall?.[0]).toBe(RouteNames.EVENT);
});
