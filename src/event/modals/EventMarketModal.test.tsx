import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { handInParts } from '#/config/dependencies/appPart';
import { EventList } from '#/markets/list/EventList';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import { marketLayoutTypeForMarket } from '#/markets/model/layout/layoutRows';
import { topLevelLiveStatsActions } from '#/live/model/liveStatsSlice';
import { EventContentDisplayTypes, MarketLayoutTemplate } from '#/services/documents/content';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import EventMarketModal from './EventMarketModal';

const names = ['Jo Li', 'Sam Ortega', 'Kit Brown', 'Lee Park', 'Max Stone', 'Al Fox', 'Bo Reed'];
const scorers = {
  ...marketOf('7', ...names.map((runnerName, index) => ({ selectionId: index + 1, runnerName }))),
  marketName: 'Anytime Scorer',
  marketType: 'SCORER',
};
const navigation = { isFocused: () => true, addListener: () => () => undefined } as never;
const dependencies = { featureFlags: createTestFlags({ TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS: false }) };

test('a market among others side by side opens as a whole, with live prices and what its players have done', async () => {
  const markets = marketLayoutTypeForMarket({
    display: MarketLayoutTemplate.VerticalSelection,
    id: 'columns',
    parentItemId: 'coupon',
    marketDetails: [scorers, { ...scorers, marketId: '8' }],
  }).filter(({ type }) => type === EventContentDisplayTypes.Market);
  const list = await renderInApp(
    <NavigationContext value={navigation}>
      <EventList
        rows={[{ type: 'MARKET_CONTAINER', id: 'container', parentItemId: 'coupon', eventDisplayObjects: markets }]}
        settings={{
          layoutConfig: defaultMarketLayoutDisplayConfig,
          marketBlurbs: { markets: { 7: ['Overtime counts.'] }, competitions: {} },
          isHeaderIdExpanded: () => true,
          toggleHeaderIdExpansion: () => undefined,
          toggleShowAllSelections: () => undefined,
        }}
      />
    </NavigationContext>,
    { dependencies },
  );
  openMarkets(list.store, scorers);
  await list.screen.getByRole('button', { name: 'Show all' }).first().click();
  const [route, params] = list.navigate.mock.lastCall ?? [];
  expect(route).toBe('event-modal');
  await list.screen.unmount();

  handInParts({ QuickActionContainer: () => null });
  const { screen, store } = await renderInApp(
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={{ key: 'modal', name: route, params }}>
        <EventMarketModal />
      </NavigationRouteContext>
    </NavigationContext>,
    { dependencies },
  );
  openMarkets(store, scorers);
  store.dispatch(
    topLevelLiveStatsActions.receiveLiveStats({
      liveStats: {
        1: {
          eventId: 1,
          mediaTypes: [],
          playerProps: { 7: { type: 'SELECTION', dataFrom: 'goals' } },
          selections: { 6: { goals: 2 } },
        },
      },
    }),
  );
  await expect.element(screen.getByText('Bo Reed')).toBeInTheDocument();
  await expect.element(screen.getByText('Overtime counts.')).toBeInTheDocument();
  const count = screen.getByLabelText('current score 2');
  expect(count.query()).toBeNull();
  openMarkets(store, { ...scorers, inPlay: true });
  await expect.element(count).toBeInTheDocument();
  expect(Object.values(store.getState().interestedPollingData.markets).flat()).toEqual(['7']);
});
