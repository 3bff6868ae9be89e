import { useState } from 'react';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { MarketLayoutType } from '#/markets/odds/oddsButtonTexts';
import { statsEventIdsReceived } from '#/markets/model/statistics/statisticsSlices';
import { receiveEventRecords } from '#/store/content/contentActions';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { MarketLayoutComponent } from './MarketLayoutComponent';

/** As a list that recycles its rows does it. */
function Row() {
  const [title, setTitle] = useState('Spread');
  const lines = Array.from({ length: 12 }, (_, index) => ({
    marketId: `${title}.${index}`,
    selectionId: 1,
    label: `${title} ${index + 1}`,
  }));
  return (
    <div style={{ width: '100%' }}>
      <button onClick={() => setTitle('Total')}>Scroll</button>
      <MarketLayoutComponent
        eventId={7}
        marketLayoutType={MarketLayoutType.ALTERNATES}
        marketLayoutModalTitle={title}
        marketRows={[{ marketLabelProps: { label: 'Lions' } }]}
        marketGrid={[lines]}
        routeName={RouteNames.EVENT}
        dispatch={() => undefined as never}
        index={0}
        dataDrivenUiKey="event"
      />
    </div>
  );
}

test('the columns of the next market begin with the first', async () => {
  const { screen } = await renderInApp(
    <OnlyScreen>
      <Row />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  const scrolled = () => [...document.querySelectorAll('*')].filter(({ scrollLeft }) => scrollLeft > 0).length;
  for (const element of document.querySelectorAll('*')) element.scrollLeft = 300;
  expect(scrolled()).toBe(1);
  await screen.getByText('Scroll').click();
  await expect.poll(scrolled).toBe(0);
});

/** Of all money and bets 70% are on the home team. */
const shares = [
  { selectionId: 8, percentage: 70 },
  { selectionId: 7, percentage: 30 },
];
const spread = { hasPlacedBets: true, data: { money: shares, bet: shares } };
const statistics = {
  selections: { 7: { selectionId: 7, homeOrAway: 'AWAY' }, 8: { selectionId: 8, homeOrAway: 'HOME' } },
  widgets: { spread },
};

async function renderGameWithStatistics() {
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <MarketLayoutComponent
        eventId={1}
        marketLayoutType={MarketLayoutType.GAMELINES}
        marketRows={[{ marketLabelProps: { label: 'Lions' } }, { marketLabelProps: { label: 'Bears' } }]}
        marketGrid={[[{ marketId: '1.1', selectionId: 7 }], [{ marketId: '1.1', selectionId: 8 }]]}
        routeName={RouteNames.HOME}
        dispatch={() => undefined as never}
        index={0}
        dataDrivenUiKey="home"
      />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        methods: {
          [HostType.IPS]: {
            getCouponStats: {
              fetch: () => ({ promise: Promise.resolve(statistics), cancelToken: { cancel: () => undefined } }),
            },
          },
        },
        analytics: { log: () => undefined, getCurrentScreenParams: () => undefined },
      },
    },
  );
  store.dispatch(receiveEventRecords({ events: { 1: { eventId: 1, name: 'Lions @ Bears', openDate: '2099-01-01' } } }));
  store.dispatch(statsEventIdsReceived(['1']));
  const [lions, bears] = [
    { selectionId: 7, runnerName: 'Lions', nameAbbr: 'LNS' },
    { selectionId: 8, runnerName: 'Bears', nameAbbr: 'BRS' },
  ];
  openMarkets(store, marketOf('1.1', lions, bears));
  return { screen, store };
}

test('the statistics of a game call its teams by their own short names', async () => {
  const { screen } = await renderGameWithStatistics();
  await screen.getByRole('button', { name: /stat/i }).click();
  await expect.element(screen.getByLabelText('70% BRS').first()).toBeVisible();
});

test('reports of a bet say whether the statistics of its game stood open', async () => {
  const { screen, store } = await renderGameWithStatistics();
  const [first, second] = [screen.getByText('+150').first(), screen.getByText('+150').last()];
  await first.click();
  await screen.getByRole('button', { name: /stat/i }).click();
  await second.click();
  const labels = Object.values(store.getState().betslip.selections).map(({ eventLabel }) => eventLabel);
  expect(labels).toEqual(['stats_enabled:overlay_closed', 'stats_enabled:overlay_open']);
});
