import { Activity, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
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
