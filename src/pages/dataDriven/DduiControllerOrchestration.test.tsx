/*
 * Checks that `useInterestedPollingData` declares a page's markets again when a new list arrives,
 * even if its ids are the same as before. The button stands in for the page's next document, and
 * the store shows which markets are being asked for under the key `home`.
 */
import { expect, test } from 'vitest';
import { useState } from 'react';
import { createTestFlags } from '#/config/flags/testFlags';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { useInterestedPollingData } from './DduiControllerOrchestration';

/**
 * Kept outside the component so that its identity is stable and only the market list can rerun the
 * hook's effect.
 */
const eventIds: readonly number[] = [];

function Page() {
  const [marketIds, setMarketIds] = useState(['1.1', '1.2']);
  useInterestedPollingData({ key: 'home', eventIds, marketIds });
  return <button onClick={() => setMarketIds((ids) => [...ids])}>Next document</button>;
}

test('a market that has closed is asked for again once a newer document offers it', async () => {
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <Page />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  const getAskedFor = () => store.getState().interestedPollingData.markets.home;
  await expect.poll(getAskedFor).toEqual(['1.1', '1.2']);
  store.dispatch(interestedPollingDataActions.removeClosedMarkets(['1.1']));
  expect(getAskedFor()).toEqual(['1.2']);
  // The copy holds equal ids but is a new array, which reruns the effect. It compares `1.1, 1.2`
  // with the stored `1.2`, finds them different and declares both again.
  await screen.getByRole('button', { name: 'Next document' }).click();
  await expect.poll(getAskedFor).toEqual(['1.1', '1.2']);
});
