import axios from 'axios';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { useGetPlayByPlayPlayerMarkets } from './useGetPlayerMarkets';

function Plays() {
  useGetPlayByPlayPlayerMarkets('plays', 7);
  return null;
}

test('the markets on players can be bet on, with current prices for as long as the view is there', async () => {
  const attachments = { sportsBookMarkets: { '7.1': { marketId: '7.1', eventId: 7, runners: [{ selectionId: 1 }] } } };
  const fetch = () => ({ promise: Promise.resolve({ attachments }), cancelToken: axios.CancelToken.source() });
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <Plays />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        methods: { [HostType.QVX_API]: { getPlayByPlayPlayerMarkets: { fetch } } },
      },
    },
  );
  const pricedIds = () => store.getState().interestedPollingData.markets;
  await expect.poll(pricedIds).toEqual({ plays: ['7.1'] });
  expect(store.getState().cache.cmsContent.markets).toHaveProperty(['7.1'], expect.objectContaining({ eventId: 7 }));
  await screen.unmount();
  expect(pricedIds()).toEqual({});
});
