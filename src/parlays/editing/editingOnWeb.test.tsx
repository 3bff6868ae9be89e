import '#/config/platform/testPhoneBrowser';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { closeOnTop } from '#/design-system/layers/openLayers';
import { marketOf, oddsOf, openMarkets } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { parlayHubActions } from '../model/parlayHubSlice';
import EditableBOOverviewNativeModal from './EditableBOOverviewNativeModal';

test('in a phone’s browser "back" leads from the choice of a leg to the bet as it was changed', async () => {
  const goBackWithinSite = vi.fn();
  const fetch = () => ({ promise: new Promise(() => undefined), cancelToken: { cancel: vi.fn() } });
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <EditableBOOverviewNativeModal />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        analytics: { log: vi.fn(), getCurrentScreenParams: () => undefined },
        router: { router: { subscribe: () => () => undefined, getState: () => undefined }, goBackWithinSite },
        methods: { [HostType.SIB]: { getImplyBetsDataForEditedBettingOpportunity: { fetch } } },
      },
    },
  );
  const runners = [
    { selectionId: 1, runnerName: 'Bears' },
    { selectionId: 2, runnerName: 'Wolves', winRunnerOdds: oddsOf(-110) },
  ];
  openMarkets(store, marketOf('1.1', ...runners));
  const leg = { marketId: '1.1', selectionId: 1, selectionName: 'Bears', isSelectionEditable: true };
  store.dispatch(parlayHubActions.setIsEditableModalOpen({ offered: [leg], kind: 'PARLAY', selections: [leg] }));
  store.dispatch(parlayHubActions.openSelectionForEditing(leg));
  store.dispatch(parlayHubActions.swapSelection({ selectionId: 2, selectionName: 'Wolves' }));
  store.dispatch(parlayHubActions.openSelectionForEditing({ marketId: '1.1', selectionId: 2 }));
  await expect.element(screen.getByText('Update my selections')).toBeVisible();

  expect(closeOnTop()).toBe(true);
  await expect.element(screen.getByRole('link', { name: /Selection 1 of 1, Wolves/ })).toBeVisible();
  expect(goBackWithinSite).not.toHaveBeenCalled();
});
