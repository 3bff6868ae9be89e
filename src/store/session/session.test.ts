import type { UnknownAction } from '@reduxjs/toolkit';
import { afterEach, expect, test, vi } from 'vitest';
import type { RootState } from '../storeTypes';
import {
  ACCOUNT_DROPDOWN_OPENED,
  REQUEST_WALLET,
  requestWallet,
  sessionReducer,
  setServerTime,
  setShouldUseBonusFunds,
  setWalletLocations,
} from '.';
import { createGetWalletLocations, createIsBalanceHidden, getSessionServerTimeOffset } from './sessionSelectors';

const reduce = (...actions: UnknownAction[]) => actions.reduce(sessionReducer, sessionReducer(undefined, { type: '' }));
const toState = (session: RootState['session'], states: object = {}) =>
  ({ session, static: { states } }) as unknown as RootState;

afterEach(() => vi.useRealTimers());

test('the session knows by how much the server is ahead', () => {
  vi.useFakeTimers({ now: Date.UTC(2024, 11, 17, 10, 0, 0, 250) });
  const session = reduce(setServerTime('Tue, 17 Dec 2024 10:00:05 GMT'));
  expect(session).toMatchObject({ serverTime: Date.UTC(2024, 11, 17, 10, 0, 5), serverTimeOffset: 4.75 });
  expect(getSessionServerTimeOffset(toState(session))).toBe(4750);
  expect(getSessionServerTimeOffset(toState(sessionReducer(session, setServerTime(''))))).toBeUndefined();
});

const setWallets = (coreAccountWallets: object) => ({ type: 'wallets/setWallets', payload: { coreAccountWallets } });

test.each([
  [true, { USER_SPORTSBOOK_BONUS: { balance: 12.5 } }, true],
  [true, { USER_SPORTSBOOK_BONUS: { balance: 0 } }, false],
  [true, {}, false],
  [false, { USER_SPORTSBOOK_BONUS: { balance: 12.5 } }, false],
])('bonus funds %s, then wallets %o: %s', (wasOn, wallets, isOn) => {
  expect(reduce(setShouldUseBonusFunds(wasOn), setWallets(wallets)).shouldUseBonusFunds).toBe(isOn);
});

test('a wallet is wanted only when somebody says so', () => {
  expect(reduce(requestWallet(true)).getWallet).toBe(true);
  for (const other of [requestWallet(false), { type: REQUEST_WALLET }]) {
    expect(reduce(requestWallet(true), other).getWallet).toBe(false);
  }
});

test('locations show the names of regions that the site knows', () => {
  const locations = [
    { location: 'PA', active: false },
    { location: 'NJ', active: true },
  ];
  const session = reduce(setWalletLocations({ locations }), setWalletLocations({ locations: null }));
  const getWalletLocations = createGetWalletLocations();
  const state = toState(session, { NJ: { name: 'New Jersey', version: '2' } });
  expect(getWalletLocations(state)).toEqual([{ location: 'NJ', active: true, display: 'New Jersey', version: '2' }]);
  const later = toState(sessionReducer(session, requestWallet(true)), state.static.states);
  expect(getWalletLocations(later)).toBe(getWalletLocations(state));

  expect(sessionReducer(session, { type: ACCOUNT_DROPDOWN_OPENED })).toBe(session);
});

test('a balance is masked by choice, or while the customer may not play', () => {
  const state = toState(reduce());
  expect(createIsBalanceHidden(() => false)(state)).toBe(false);
  expect(createIsBalanceHidden(() => true)(state)).toBe(true);
});
