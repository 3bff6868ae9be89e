import { expect, test, vi } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import {
  createOtherStateSelectionHandler,
  makeOlderBetsUrl,
  makeStateSelectionDropdownOptions,
} from './otherStateSelection';

const walletLocations = [
  { location: 'PA', version: '1', display: 'Pennsylvania' },
  { location: 'nj', version: '2', display: 'New Jersey' },
  { location: 'CO', version: '2', display: 'colorado', active: true },
];

function choose(state: string) {
  const navigate = vi.fn();
  const dispatch = vi.fn();
  createOtherStateSelectionHandler({
    navigate,
    dispatch,
    walletLocations,
    knownStates: {},
    accountSite: 'https://account.co.quorvel.example',
  })(state);
  return { route: navigate.mock.calls[0], actions: dispatch.mock.calls.map(([{ payload }]) => payload) };
}

test('bets of another region are shown in the app or, where only that has them, on the account site', () => {
  expect(choose('NJ')).toEqual({
    route: [RouteNames.MY_BETS_STATE_MODAL, { selectedState: 'NJ' }],
    actions: ['nj'],
  });
  const uri = 'https://PA.quorvel.example/bet-history-page';
  expect(choose('pa')).toMatchObject({ route: [RouteNames.ACCOUNT_WEBVIEW, { uri }], actions: [] });
  expect(choose('close')).toEqual({ route: undefined, actions: [] });
  expect(makeStateSelectionDropdownOptions(walletLocations).map(({ id }) => id)).toEqual(['nj', 'PA']);
});

test.each([
  ['https://account.pa.quorvel.example', 'Nj', 'https://quorvel.example/bet-history-page'],
  ['https://account.quorvel.example', 'PA', 'https://PA.quorvel.example/bet-history-page'],
])('on %s the bets of %s are at %s', (accountSite, region, address) => {
  expect(makeOlderBetsUrl(accountSite, region)).toBe(address);
});
