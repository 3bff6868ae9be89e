import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { FullMarketModalContent } from './FullMarketModalContent';

test('the prices of a market that is shown in full stay current', async () => {
  const market = {
    marketRows: [{ marketLabelProps: { label: 'Lions' } }],
    marketGrid: [[{ marketId: '7', selectionId: 1 }]],
  };
  let state = rootReducer(undefined, { type: 'start' });
  const dispatch = ((action: UnknownAction) => (state = rootReducer(state, action))) as never;
  openMarkets({ dispatch }, marketOf('7', { selectionId: 1 }));
  const { store } = await renderInApp(
    <OnlyScreen>
      <FullMarketModalContent modalContent={market} />
    </OnlyScreen>,
    { state, dependencies: { featureFlags: createTestFlags() } },
  );
  const kept = () => Object.values(store.getState().interestedPollingData.markets).flat();
  await expect.poll(kept).toEqual(['7']);
});

test('the sheet of a whole market says all about it by itself: another sheet would take its place', async () => {
  const marketBlurb = 'Players who do not take part are void. '.repeat(12).trim();
  const { screen, navigate } = await renderInApp(
    <OnlyScreen>
      <FullMarketModalContent modalContent={{ marketBlurb, marketRows: [], marketGrid: [[{}]] }} />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags() } },
  );
  await screen.getByText(marketBlurb).click();
  expect(navigate).not.toHaveBeenCalled();
});
