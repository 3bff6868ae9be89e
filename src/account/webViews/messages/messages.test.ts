import { Subject } from 'rxjs';
import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { isTrustedAddress } from '#/config/urls/trustedAddress';
import { handInParts } from '#/config/dependencies/appPart';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { createAppStore } from '#/app/store/createAppStore';
import type { WebViewEffect } from './handleWebviewMessages';
import { isSentByTrustedPage } from '#/config/urls/isSentByTrustedPage';
import webViewMessageStream from './webViewMessageStream';

function open({ isPriceNew = false, isLineNew = false, acceptsLowerOdds = false } = {}) {
  const dependencies = { storage: createTestStorage(), featureFlags: createTestFlags() } as unknown as Dependencies;
  const store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  store.dispatch(betslipActions.setAcceptLowerOdds(acceptsLowerOdds));
  handInParts({
    pendingBet: {
      getMissingFunds: () => 0,
      getWagersKey: () => '',
      getBetsHaveChangesToAccept: () => isPriceNew,
      hasAnyLineMoved: () => isLineNew,
      getHasLostReward: () => false,
      placeBet: (...placement) => ({ type: 'placeBet', placement }),
    },
  });
  const messages$ = new Subject<{ type: unknown; payload?: unknown }>();
  const effects: WebViewEffect[] = [];
  webViewMessageStream(messages$, { store }).subscribe((effect) => effects.push(effect));
  return (type: unknown, payload?: unknown) => {
    effects.length = 0;
    messages$.next({ type, payload });
    return effects.map((effect) => ('payload' in effect ? effect.payload : effect.type));
  };
}

test('a message does what its type says; one without payload or of an unknown type does nothing', () => {
  const post = open();
  expect(post('BALANCE_MAY_HAVE_CHANGED_ACTION', {})).toEqual([
    { type: 'session/REQUEST_WALLET', payload: { requestWallet: true } },
  ]);
  for (const type of ['USER_DETAILS', 'SET_USER_DATA_ACTION'])
    expect(post(type, { userId: '7' })).toEqual([{ userId: '7' }]);
  expect(post('LOG_ANALYTICS', { eventName: 'x' })).toEqual([{ event: 'Aw Events', payload: expect.any(Function) }]);
  expect(post('BALANCE_MAY_HAVE_CHANGED_ACTION')).toEqual([]);
  for (const type of ['LOGIN_FLOW_COMPLETED_ACTION', 'SESSION_CHANGED', 'OTHER', 7, undefined])
    expect(post(type, {})).toEqual([]);
});

const balance = { type: 'wallets/setSportsbookPlayableBalance', payload: 40 };
const placement = { type: 'placeBet', placement: ['fast_bet', undefined, { isDepositReload: true }] };
const dialog = (text: string) => ({
  type: expect.any(String),
  payload: expect.objectContaining({ buttons: [expect.objectContaining({ text })] }),
});

test.each([
  ['places the waiting bet', {}, {}, [balance, placement]],
  [
    'is judged by the betslip, not by the page',
    { isLineNew: true },
    { betslipChangesToAccept: '' },
    [balance, dialog('Okay')],
  ],
  ['asks about the price first', { isPriceNew: true, isLineNew: true }, {}, [balance, dialog('Got it')]],
  ['places at an accepted price', { isPriceNew: true, acceptsLowerOdds: true }, {}, [balance, placement]],
  [
    'without a source places nothing, and says nothing of bets',
    { isPriceNew: true },
    { betNowSource: undefined },
    [balance],
  ],
  ['with a senseless balance leaves the balance', {}, { newBalance: -1 }, [placement]],
])('a top-up %s', (_name, betslip, payload, expected) => {
  const post = open(betslip);
  expect(post('TOP_UP_COMPLETE_ACTION', { newBalance: 40, betNowSource: 'fast_bet', ...payload })).toEqual(expected);
});

test('only a trusted page is listened to, wherever the view has moved; a page without an address is a stranger', () => {
  const isTrusted = (address: string) => isTrustedAddress(address, 'PROD', ['quorvel.example']);
  const isHeard = (pageUrl?: string, opened = '/account') => isSentByTrustedPage({ pageUrl }, opened, isTrusted);
  expect([undefined, 'https://account.quorvel.example/x'].map((pageUrl) => isHeard(pageUrl))).toEqual([true, true]);
  const strangers = ['null', '', 'about:blank', 'http://quorvel.example', 'https://evil.example', '//evil.example'];
  expect(strangers.filter((pageUrl) => isHeard(pageUrl))).toEqual([]);
  expect(isHeard(undefined, 'https://evil.example')).toBe(false);
});

test('touches on the live visualisation extend the session once in two seconds', async () => {
  vi.useFakeTimers();
  const { default: dataVizActivityStream } = await import('../visualisation/dataVizActivityStream');
  const events$ = new Subject<{ name: string }>();
  const onExtension = vi.fn();
  dataVizActivityStream(events$).subscribe(onExtension);
  for (const pauseInMs of [0, 900, 1000, 200, 0]) {
    vi.advanceTimersByTime(pauseInMs);
    events$.next({ name: 'dataVizClicked' });
  }
  expect(onExtension).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
