import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { BetId } from '#/bet-builder/model/bets/betIds';
import { BetType } from '#/services/documents/betting';
import { BetInputField, BetStateId } from '#/store/maths/betInput';
import { Owner } from '#/config/session/owner';
import { findStoredKeyOwner, type StoredKey, storedKeyOwners } from '#/config/storage/storageKeys';
import { createTestStorage } from '#/config/storage/testStorage';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import type { RootState } from '#/store/storeTypes';
import type { Dependencies } from '../dependencies';
import { createAppStore } from './createAppStore';
import { rootReducer } from './rootReducer';

const keys = [...Object.keys(storedKeyOwners), 'showPromoWELCOME', 'cache/experiments_NJ_1'] as StoredKey[];
const createStorage = () => createTestStorage(Object.fromEntries(keys.map((key) => [key, 'ann'])));
const createStore = (storage = createStorage()) =>
  createAppStore({ storage } as unknown as Dependencies, 'NJ', 'US', {}, null);

const logOut = accountActions.logout();
const logIn = (userId: string) => accountActions.setUserDetails({ userId });

/** Another value than the first day's, as a customer leaves it. */
function use(slice: unknown): unknown {
  if (Array.isArray(slice)) return [...slice];
  if (typeof slice === 'object' && slice !== null) return { ...slice };
  return typeof slice === 'boolean' ? !slice : typeof slice === 'number' ? slice + 1 : 'ann';
}
const useEach = <State extends object>(state: State) =>
  Object.fromEntries(Object.entries(state).map(([name, slice]) => [name, use(slice)])) as State;

const listSlices = ({ cache, session, ...slices }: RootState): [name: string, slice: unknown][] => [
  ...Object.entries(slices),
  ...Object.entries(cache).map(([name, slice]): [string, unknown] => [`cache.${name}`, slice]),
  ...Object.entries(session).map(([name, slice]): [string, unknown] => [`session.${name}`, slice]),
];

test('the end of a session leaves of its customer what waits for them; that goes when another one logs in', () => {
  const first = createStore().getState();
  const used = { ...useEach(first), cache: useEach(first.cache), session: useEach(first.session) };
  const findLeft = (...actions: UnknownAction[]) => {
    const now = new Map(listSlices(actions.reduce<RootState>(rootReducer, used)));
    return listSlices(used).flatMap(([name, slice]) => (now.get(name) === slice ? name : []));
  };
  const forAnybody = findLeft(logOut, logIn('bob'));
  expect(
    findLeft(logOut, logIn('ann'))
      .filter((name) => !forAnybody.includes(name))
      .join(' '),
  ).toBe(
    'alert betslip savedBets obp session.lastCustomerId session.getWallet session.selectionsLimit session.shouldUseBonusFunds',
  );
  expect(forAnybody.join(' ')).toBe(
    'liveStats static appState deeplink interestedPollingData debug support parlayHub dataDrivenUiController ' +
      'sportCMPContent pxHeaders cache.homeCMPContent cache.cmsContent cache.competitionContent cache.runnerInfos ' +
      'cache.liveStats cache.inPlay cache.inPlayCount cache.customPageContent cache.couponStats cache.seasonData ' +
      'session.sportsbookRegion session.gpsRegion session.country session.balanceHidden session.currentOddsDisplayType',
  );
});

test('stored settings go as the store does', () => {
  const storage = createStorage();
  const store = createStore(storage);
  const keysOf = (...owners: Owner[]) => keys.filter((key) => owners.includes(findStoredKeyOwner(key) ?? Owner.DEVICE));
  store.dispatch(logIn('ann'));
  store.dispatch(logOut);
  store.dispatch(logIn('ann'));
  expect(storage.getAllKeys()).toEqual(keysOf(Owner.CUSTOMER, Owner.DEVICE, Owner.CONTENT));
  expect(storage.getItem('shouldUseBonusFunds')).toBe('ann');
  store.dispatch(logIn('bob'));
  expect(storage.getAllKeys()).toEqual(keysOf(Owner.DEVICE, Owner.CONTENT));
  expect(storage.getItem('shouldUseBonusFunds')).toBe('');
});

test('what a customer has placed is not on offer for the next, whose log-in ends the receipt', () => {
  createTestFlags();
  const store = createStore();
  store.dispatch(logIn('ann'));
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: 1 }] }));
  store.dispatch(betslipActions.placeBetSuccess({ doc: { results: [] } as unknown as PlaceBetDocument }));
  store.dispatch(obpActions.setStoreKey({ experienceKey: '', isGlobalBetslipEnabled: true }));
  const { storeKey = '' } = store.getState().obp;
  store.dispatch(obpActions.selectChoiceByUser({ choiceId: 'a', storeKey }));
  store.dispatch(obpActions.placeObpBetSuccess({}));
  store.dispatch(logOut);
  store.dispatch(logIn('bob'));
  const { betslip, obp } = store.getState();
  expect([betslip.selections, obp.selectedChoices]).toEqual([{}, {}]);
});

test('what a receipt leaves on the betslip as it closes after the log-out is none of the next customer’s', () => {
  createTestFlags();
  const store = createStore();
  const newSelections = [1, 2].map((selectionId) => ({ marketId: '7.1', selectionId }));
  store.dispatch(logIn('ann'));
  store.dispatch(betslipActions.addToBetslip({ newSelections }));
  store.dispatch(betslipActions.placeBetSuccess({ doc: { results: [] } as unknown as PlaceBetDocument }));
  store.dispatch(logOut);
  store.dispatch(betslipActions.removeMultipleSelections({ marketSelectionIds: ['7.1-1'] }));
  store.dispatch(betslipActions.resetPlacingBetStatus());
  expect(Object.keys(store.getState().betslip.selections)).toEqual(['7.1-2']);
  store.dispatch(logIn('bob'));
  expect(store.getState().betslip.selections).toEqual({});
});

test.each([
  ['at once finds nothing of the last customer’s', false, [], []],
  ['and has gone on with it before finds it again, with their own wagers', true, [1, 2], ['10']],
])('who logs in %s on the betslips', (_when, goesOn, left, wagers) => {
  createTestFlags();
  const store = createStore();
  const inputField = BetInputField.WAGER;
  function bet(id: number, text: string) {
    const choiceId = String(id);
    store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '7.1', selectionId: id }] }));
    store.dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey: 'global' }));
    const betCombinations = [{ betType: BetType.SINGLE, choiceCombinations: [{ choiceId }] }];
    store.dispatch(obpActions.receiveCombinationQuote({ betCombinations, choiceFailures: [] }));
    const single = { id: BetStateId.SINGLE, marketSelectionId: `7.1-${id}` } as const;
    store.dispatch(betslipActions.changeBetFieldByUser({ betKey: single, inputField, text, decimalOdds: 2 }));
    const built = { id: BetId.OBP_SINGLE, storeKey: 'global', choiceId } as const;
    store.dispatch(obpActions.changeBetFieldByUser({ betKey: built, inputField, text }));
  }
  function expectLeft(ids: readonly number[], texts: readonly string[]) {
    const { betslip, obp } = store.getState();
    expect(Object.keys(betslip.selections)).toEqual(ids.map((id) => `7.1-${id}`));
    expect(obp.selectedChoices.global ?? []).toEqual(ids.map(String));
    for (const decisions of [betslip.decisions, obp.decisions.global ?? []]) {
      expect(decisions.map(({ amount }) => amount?.text)).toEqual(texts);
    }
  }
  store.dispatch(obpActions.setStoreKey({ experienceKey: '', isGlobalBetslipEnabled: true }));
  store.dispatch(logIn('ann'));
  bet(1, '25');
  store.dispatch(logOut);
  if (goesOn) bet(2, '10');
  store.dispatch(logIn('bob'));
  expectLeft(left, wagers);
  store.dispatch(logOut);
  store.dispatch(logIn('carl'));
  expectLeft([], []);
});
