import axios from 'axios';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { betOf } from '#/my-bets/model/testBets';
import { layoutEventDocumentParser } from '#/services/documents/pages/eventLayout';
import { eventContentReceived } from '#/store/content/contentActions';
import { selectTabForContent } from '#/navigation/contentTabs/contentWithTabs';
import { renderInApp } from '#/testing/renderInApp';
import { myBetsDefaultStateRecordsActions } from '#/my-bets/model/myBetsActions';
import { getEventRecord } from '../model/eventRecordSelectors';
import { EventBetsLoader } from './EventBetsLoader';

const featureFlags = createTestFlags();
const layout = { page: { eventId: 5 }, tabs: { a: { id: 'a', title: 'Lines', cards: [] } }, tabsDisplayOrder: ['a'] };

function Game() {
  const [isInPlay, setIsInPlay] = useState(false);
  return (
    <>
      <EventBetsLoader eventId={5} isInPlay={isInPlay} isFinished={false} />
      <button onClick={() => setIsInPlay(true)}>Begin</button>
    </>
  );
}

test('a customer’s bets on a game are there while they are logged in; none comes after that', async () => {
  const answers: { resolve(bets: object): void; reject(reason: Error): void }[] = [];
  const fetch = vi.fn(() => ({
    promise: new Promise<object>((resolve, reject) => void answers.push({ resolve, reject })),
    cancelToken: axios.CancelToken.source(),
  }));
  const { screen, store } = await renderInApp(<Game />, {
    dependencies: {
      featureFlags,
      methods: { [HostType.SB_API]: { getMyBetsEventPage: { fetch } } },
      runtimeEnv: { getApiKey: () => 'key' },
    },
  });
  const tabIds = () => getEventRecord(store.getState(), { eventId: 5 })?.tabs.tabRecords.map(({ id }) => id);
  const answer = async (bet: Parameters<typeof betOf>[0] = {}) => {
    answers.shift()?.resolve({ bets: [betOf(bet)] });
    await new Promise((resolve) => setTimeout(resolve, 50));
  };
  const logIn = (sessionId: string) => store.dispatch(accountActions.setSessionDetails({ sessionId, created: null }));
  store.dispatch(eventContentReceived({})(layoutEventDocumentParser.parse({ response: { layout } })));
  expect(fetch).not.toHaveBeenCalled();

  logIn('first');
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledOnce());
  // One failed request is made again.
  answers.shift()?.reject(new Error('busy'));
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(2), 2000);
  fetch.mockClear();
  await answer();
  expect(tabIds()).toEqual(['0', 'a']);

  // The balance follows what the game has decided.
  const closed = vi.fn();
  const ends = store.observe(myBetsDefaultStateRecordsActions.activeBetsClosed.type).subscribe(closed);
  const pressBetsTab = () => store.dispatch(selectTabForContent['cache.eventRecords'].selectTab('0', '5'));
  pressBetsTab();
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(1));
  await answer({ isSettled: true });
  expect(closed).toHaveBeenCalledOnce();
  ends.unsubscribe();
  // It is open already.
  pressBetsTab();
  await answer();
  expect(fetch).toHaveBeenCalledOnce();

  logIn('second');
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  store.dispatch(accountActions.logout());
  await answer();
  expect(tabIds()).toEqual(['a']);

  logIn('third');
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(3));
  await answer();
  const spread = vi.spyOn(Math, 'random').mockReturnValue(0);
  await screen.getByText('Begin').click();
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(4), 2000);
  spread.mockRestore();

  // The list may be some seconds behind a bet.
  fetch.mockClear();
  store.dispatch(betslipActions.placeBetSuccess({ doc: { results: [] } } as never));
  await expect.poll(() => fetch.mock.calls.length).toBe(2);
  await screen.unmount();
});

test('bets that come before the game’s page have their tab as soon as that is there', async () => {
  const promise = Promise.resolve({ bets: [betOf()] });
  const fetch = vi.fn(() => ({ promise, cancelToken: axios.CancelToken.source() }));
  const { store } = await renderInApp(<Game />, {
    dependencies: {
      featureFlags,
      methods: { [HostType.SB_API]: { getMyBetsEventPage: { fetch } } },
      runtimeEnv: { getApiKey: () => 'key' },
    },
  });
  store.dispatch(accountActions.setSessionDetails({ sessionId: 'first', created: null }));
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledOnce());
  await promise;
  store.dispatch(eventContentReceived({})(layoutEventDocumentParser.parse({ response: { layout } })));
  const tabIds = () => getEventRecord(store.getState(), { eventId: 5 })?.tabs.tabRecords.map(({ id }) => id);
  await vi.waitFor(() => expect(tabIds()).toEqual(['0', 'a']));
  expect(fetch).toHaveBeenCalledOnce();
});
