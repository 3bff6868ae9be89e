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

test.each([
  ['of a game leads to the game', AVB_EVENT, RouteNames.EVENT],
  ['of a season leads to its competition', OUTRIGHT_EVENT, RouteNames.COMPETITION],
])('a total %s', async (_case, marketLevel, route) => {
  const total = {
    ...marketOf('5', { selectionId: 1, runnerName: 'Over' }, { selectionId: 2, runnerName: 'Under' }),
    marketLevels: [marketLevel],
  };
  const [, row] = marketLayoutTypeForMarket()({
    display: MarketLayoutTemplate.OverUnder,
    id: 'total',
    parentItemId: 'card',
    marketDetails: [total],
  });
  const { screen, store, navigate } = await renderInApp(
    <NavigationContext value={navigation}>
      <MarketLayoutCell layoutProps={row?.layoutProps as never} layoutConfig={defaultMarketLayoutDisplayConfig} />
    </NavigationContext>,
    {
      state: { cache: { cmsContent }, static: { eventTypes } } as never,
      dependencies: { featureFlags: createTestFlags() },
    },
  );
  openMarkets(store, total);
  await expect.element(screen.getByText('More wagers')).toBeVisible();
  await screen.getByText('Bears v Lions').click();
  expect(navigate.mock.lastCall?.[0]).toBe(route);
});
