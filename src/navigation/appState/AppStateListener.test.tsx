import { AppState, type AppStateStatus } from 'react-native';
import { type ReactNode, useState } from 'react';
import { Subject } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { handInParts } from '#/config/dependencies/appPart';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { RegionContext } from '#/config/session/RegionContext';
import type { StorageChange } from '#/config/storage/storageTypes';
import { createTestStorage } from '#/config/storage/testStorage';
import { goTo } from '#/testing/goTo';
import { renderInApp } from '#/testing/renderInApp';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { orientationLock } from '#/shell/device/orientationLock';
import { linkedRecords } from '#/store/content/broughtRecords';
import { ReceiveMarketSource } from '#/store/content/contentActions';
import { useBringRecords } from '#/store/content/useBringRecords';
import { KeptViews } from '../frame/KeptViews';
import { AppStateListener } from './AppStateListener';
import { appStateActions, Rotation } from '../model/appStateSlice';

const HOUR = 3_600_000;
let tell: (status: AppStateStatus) => void;

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tell = listener as never;
    return { remove: vi.fn() } as never;
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

async function open(account: object = {}, screen?: ReactNode) {
  const accountManager = {
    getSessionOnInitialLoad: vi.fn().mockResolvedValue(undefined),
    resumeSession: vi.fn().mockResolvedValue(undefined),
    pauseSession: vi.fn(),
    ...account,
  };
  const storageChanges = new Subject<StorageChange>();
  const storage = { ...createTestStorage(), observe$: storageChanges };
  const setItem = vi
    .spyOn(storage, 'setItem')
    .mockImplementation((key, text) => storageChanges.next({ key, value: text ?? undefined }));
  const setAppRegion = vi.fn();
  const logDev = vi.fn();
  const app = await renderInApp(
    <RegionContext value={{ liveRegions: [], setAppRegion }}>
      <AppStateListener />
      {screen}
    </RegionContext>,
    { dependencies: { accountManager, storage, analytics: { logDev }, featureFlags: { get: () => false } } },
  );
  const listStored = () => setItem.mock.calls.flatMap(([key, text]) => (key === 'persistedState' ? text : []));
  return { ...app, accountManager, storage, listStored, storageChanges, setAppRegion, logDev };
}

test('the session rests in the background; after more than an hour the region is found out anew, for the same page', async () => {
  handInParts({ pages: { [RouteNames.SPORT]: { path: '/sports/:eventTypeName' } } });
  goTo(RouteNames.SPORT, { eventTypeName: 'golf' });
  const { accountManager, setAppRegion, listStored, storageChanges, store, screen } = await open();
  expect(accountManager.getSessionOnInitialLoad).toHaveBeenCalledOnce();

  tell('inactive');
  tell('active');
  expect(listStored()).toHaveLength(1);
  expect(accountManager.resumeSession).not.toHaveBeenCalled();

  tell('background');
  expect(store.getState().appState.status).toBe('background');
  expect(accountManager.pauseSession).toHaveBeenCalledOnce();
  vi.setSystemTime(Date.now() + HOUR);
  tell('active');
  expect(accountManager.resumeSession).toHaveBeenCalledOnce();

  tell('background');
  vi.setSystemTime(Date.now() + HOUR + 1);
  tell('active');
  expect(setAppRegion).toHaveBeenCalledExactlyOnceWith(null, '/sports/golf');
  expect(accountManager.resumeSession).toHaveBeenCalledOnce();
  // What has come meanwhile is for the next app to tell: nobody sees this one again.
  expect(store.getState().appState.status).toBe('background');
  expect(storageChanges.observed).toBe(true);
  await screen.unmount();
  expect([store.getState().appState.status, storageChanges.observed]).toEqual(['ended', false]);
});

test('an absence that began while the app started counts, too; what is a customer’s own doesn’t open for the next', async () => {
  handInParts({ pages: { [RouteNames.PASS_THE_LEG]: { path: '/group', owner: Owner.CUSTOMER } } });
  goTo(RouteNames.PASS_THE_LEG);
  vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  const { setAppRegion } = await open();
  vi.setSystemTime(Date.now() + HOUR + 1);
  tell('active');
  expect(setAppRegion).toHaveBeenCalledExactlyOnceWith(null, undefined);
});

test('a session that cannot be loaded is logged, and the app goes on', async () => {
  const { logDev, store } = await open({ getSessionOnInitialLoad: () => Promise.reject(new Error('no network')) });
  await vi.waitFor(() => expect(logDev).toHaveBeenCalledOnce());
  tell('background');
  expect(store.getState().appState.status).toBe('background');
});

test('the screen turns as far as the store allows; an override wins', async () => {
  const lock = vi.spyOn(orientationLock, 'lockToPortrait');
  const unlock = vi.spyOn(orientationLock, 'unlockAllOrientations');
  const { store } = await open();
  expect(lock).toHaveBeenCalledOnce();
  store.dispatch(appStateActions.setScreenRotationOverride(Rotation.FREE));
  await vi.waitFor(() => expect(unlock).toHaveBeenCalledOnce());
  store.dispatch(appStateActions.setScreenRotationOverride(null));
  await vi.waitFor(() => expect(lock).toHaveBeenCalledTimes(2));
});

test('a selection is stored once: soon after the press or as the customer leaves, and not with each price that moves', async () => {
  const { store, listStored } = await open();
  const press = (marketId: string) =>
    store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId, selectionId: 1 }] }));
  press('7.1');
  await expect.poll(listStored).toEqual([expect.stringContaining('7.1')]);
  store.dispatch(betslipActions.forceCheckOddsStraights());
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(listStored()).toHaveLength(1);
  press('7.2');
  tell('inactive');
  expect(listStored()).toEqual([expect.anything(), expect.stringContaining('7.2')]);
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(listStored()).toHaveLength(2);
});

test('selections that are bet on once more are stored again after their receipt', async () => {
  createTestFlags();
  const { store, listStored } = await open();
  const findStored = () => listStored().at(-1) ?? '';
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: 1 }] }));
  await expect.poll(findStored).toContain('7.1');
  const [id = ''] = Object.keys(store.getState().betslip.selections);
  const doc = { success: true, respCode: PlaceBetRespCode.SUCCESS, results: [] };
  store.dispatch(betslipActions.placeBetSuccess({ doc, unplacedBets: 0, placedSelections: [id] }));
  tell('inactive');
  expect(findStored()).not.toContain('7.1');
  store.dispatch(betslipActions.retainSelections());
  await expect.poll(findStored).toContain('7.1');
});

test('whether other odds are accepted is stored when the customer decides it, and holds in all tabs', async () => {
  const { store, storage, storageChanges, listStored } = await open();
  const accept = (accepts: boolean) => store.dispatch(betslipActions.setAcceptLowerOdds(accepts));
  accept(true);
  await expect.poll(listStored).toHaveLength(1);
  const value = listStored()[0] ?? '';
  accept(false);
  vi.spyOn(storage, 'getItem').mockReturnValue(value);
  storageChanges.next({ key: 'persistedState', value, isOfOtherTab: true });
  expect(store.getState().betslip.acceptLowerOdds).toBe(true);
});

/** Brings a game of its own into the store. */
function Page({ eventId }: { eventId: number }) {
  const bringRecords = useBringRecords();
  useWhenOpened(eventId, () => {
    const market = { marketId: `${eventId}.1`, eventId };
    const game = { events: { [eventId]: { eventId } }, sportsBookMarkets: { [market.marketId]: market } };
    bringRecords(linkedRecords(game, ReceiveMarketSource.Unknown));
  });
  return null;
}

test('while nobody leaves the app, it keeps what its pages have brought, in sight or not, and no more', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  function Pages() {
    const [eventId, setEventId] = useState(2);
    return (
      <>
        <button onClick={() => setEventId(eventId + 1)}>Next</button>
        <KeptViews
          selectedId={eventId === 2 ? 'first' : 'none'}
          draw={(id) => id === 'first' && <Page eventId={1} />}
        />
        <Page eventId={eventId} />
      </>
    );
  }
  const { screen, store } = await open({}, <Pages />);
  await screen.getByRole('button').click();
  await screen.getByRole('button').click();
  const { cmsContent } = store.getState().cache;
  expect(Object.keys(cmsContent.markets)).toEqual(['1.1', '2.1', '3.1', '4.1']);
  vi.advanceTimersByTime(HOUR / 2);
  const { events, markets } = store.getState().cache.cmsContent;
  expect([events, markets].map(Object.keys)).toEqual([
    ['1', '4'],
    ['1.1', '4.1'],
  ]);
});
