import { Activity, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { displaySavedBetsBanner, SavedBetsRevampBannerKind } from '../model/savedBetsRevampSlice';
import { DEFAULT_SAVED_BETS_STATE, saveBetActions } from '../model/savedBetsSlice';
import { MyBetsSavedTab } from './MyBetsSavedTab';

function Page() {
  const [isSavedTab, setIsSavedTab] = useState(true);
  return (
    <>
      <button onClick={() => setIsSavedTab(!isSavedTab)}>Turn</button>
      <Activity mode={isSavedTab ? 'visible' : 'hidden'}>
        <MyBetsSavedTab />
      </Activity>
    </>
  );
}

test('a saved bet that has gone stays away when the customer comes back to the tab', async () => {
  const rows = { bet: [{ kind: 'SpaceRow', key: 'space' }] };
  const fetch = () => ({ promise: Promise.resolve(rows), cancelToken: { cancel: vi.fn() } });
  const { screen, store } = await renderInApp(<Page />, {
    state: { savedBets: { ...DEFAULT_SAVED_BETS_STATE, savedContent: { bet: { betLegs: [], savedTime: 0 } } } },
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.SIB]: { getImplyBetsDataForSavedBets: { fetch } } },
    },
  });
  const turn = () => screen.getByRole('button', { name: 'Turn' }).click();
  const list = screen.getByTestId('my-saved-bets-list');
  await expect.element(list).toBeInTheDocument();
  store.dispatch(saveBetActions.removeSaved('bet'));
  await turn();
  await turn();
  await expect.element(list).not.toBeInTheDocument();
});

test.each([true, false])(
  'bets kept by the service (now: %s) and on the device show together',
  async (isKeptByService) => {
    const page = (
      <OnlyScreen>
        <MyBetsSavedTab />
      </OnlyScreen>
    );
    const header = { kind: 'SavedStraight', title: 'Bears -3.5', price: '-110' };
    const rows = { bet: [{ kind: 'SavedStraightBetRow', key: 'bet', betHeader: header }] };
    const part = {
      marketId: '1',
      selectionId: 7,
      eventDescription: 'Jets @ Bills',
      isAvailable: true,
    };
    const savedOn = (selectionName: string) => ({
      savedBets: [{ id: '5', betType: 'SINGLE', legs: [{ id: '1', parts: [{ ...part, selectionName }] }] }],
    });
    const answer = (value: unknown) => ({
      fetch: () => ({ promise: Promise.resolve(value), cancelToken: { cancel: vi.fn() } }),
    });
    const getSavedBets = answer(savedOn('Jets'));
    const { screen, store } = await renderInApp(page, {
      state: { savedBets: { ...DEFAULT_SAVED_BETS_STATE, savedContent: { bet: { betLegs: [], savedTime: 0 } } } },
      dependencies: {
        featureFlags: createTestFlags({ [Flag.PLIM_ENABLE_SAVED_BETS_REVAMP]: isKeptByService }),
        methods: {
          [HostType.SIB]: { getImplyBetsDataForSavedBets: answer(rows) },
          [HostType.SBS]: { getSavedBets },
        },
      },
    });
    store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
    await expect.element(screen.getByText('Bears -3.5')).toBeVisible();
    await expect.element(screen.getByText('Jets', { exact: true })).toBeVisible();

    // Games begin and odds move while the phone is away.
    Object.assign(getSavedBets, answer(savedOn('Bills')));
    store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
    await new Promise((resolve) => setTimeout(resolve, 50));
    store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
    await expect.element(screen.getByText('Bills', { exact: true })).toBeVisible();

    // On the web site the betslip stands beside the tab.
    Object.assign(getSavedBets, answer(savedOn('Bears')));
    store.dispatch(displaySavedBetsBanner(SavedBetsRevampBannerKind.SAVE_SUCCESS));
    await expect.element(screen.getByText('Bears', { exact: true })).toBeVisible();
  },
);
