import { useState } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { pause } from '#/services/http/pause';
import { receiveMarkets } from '#/store/content/contentActions';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { useGetBettingOpportunities } from './useGetBettingOpportunities';
import { useMovedLines } from './useMovedLines';

const withService = (getHubOpportunities: unknown) => ({
  featureFlags: createTestFlags(),
  methods: { [HostType.BOAPI]: { getHubOpportunities } },
  runtimeEnv: { getApiKey: () => 'key' },
});

function Cards({ eventId }: { eventId: number }) {
  const { data, isErrored, makeManualRequest } = useGetBettingOpportunities({ eventId });
  useMovedLines(data?.bettingOpportunities ?? [], makeManualRequest);
  return (
    <button type="button" onClick={() => void makeManualRequest()}>
      {`${data?.bettingOpportunities?.length ?? 'no'} cards${isErrored ? ', not renewed' : ''}`}
    </button>
  );
}

test('cards stay while they can’t be renewed, until their games are over', async () => {
  const cards = ['1.1', '1.2'].map((marketId) => ({ selections: [{ marketId, selectionId: 7 }] }));
  const answers = [Promise.resolve({ bettingOpportunities: cards })];
  const getHubOpportunities = () => ({
    promise: answers.shift() ?? Promise.reject(new Error('down')),
    cancelToken: { cancel: () => undefined },
  });
  const { screen, store } = await renderInApp(<Cards eventId={5} />, {
    dependencies: withService(getHubOpportunities),
  });
  await screen.getByText('2 cards').click();
  await expect.element(screen.getByText('2 cards, not renewed')).toBeVisible();
  store.dispatch(receiveMarkets({ markets: { 1.2: { marketId: '1.2' } }, marketsIdsToRemove: ['1.2'] }));
  await expect.element(screen.getByText('1 cards, not renewed')).toBeVisible();
});

test('cards are asked for anew as soon as a line of theirs has moved, however slow the service is, and then no more', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const openAt = (handicap: number) => openMarkets(store, marketOf('1.1', { selectionId: 7, handicap }));
  const lines = [43, 40];
  let requests = 0;
  const getHubOpportunities = () => {
    requests += 1;
    const selections = [{ marketId: '1.1', selectionId: 7, handicap: lines.shift() ?? 40 }];
    const answer = { bettingOpportunities: [{ selections }] };
    return {
      promise: requests === 1 ? Promise.resolve(answer) : pause(7_000).then(() => answer),
      cancelToken: { cancel: () => undefined },
    };
  };
  const { screen, store } = await renderInApp(<Cards eventId={5} />, {
    dependencies: withService(getHubOpportunities),
  });
  await expect.element(screen.getByText('1 cards')).toBeVisible();
  openAt(43);
  openAt(40);
  await expect.poll(() => requests).toBe(2);
  openAt(40);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(requests).toBe(2);
});

function ChosenCards() {
  const [eventId, setEventId] = useState(5);
  const { data, isOutdated } = useGetBettingOpportunities({ eventId });
  return (
    <button type="button" onClick={() => setEventId(6)}>
      {isOutdated ? 'wait' : `${data?.bettingOpportunities?.length ?? 'no'} cards`}
    </button>
  );
}

test('cards of the last choice say so until those of the next one are there', async () => {
  let answer = () => {};
  const getHubOpportunities = ({ eventId }: { eventId: number }) => ({
    promise: new Promise((resolve) => {
      const cards = Array.from({ length: eventId }, () => ({ selections: [] }));
      answer = () => resolve({ bettingOpportunities: cards });
      if (eventId === 5) answer();
    }),
    cancelToken: { cancel: () => undefined },
  });
  const { screen } = await renderInApp(<ChosenCards />, { dependencies: withService(getHubOpportunities) });
  await screen.getByText('5 cards').click();
  await expect.element(screen.getByText('wait')).toBeVisible();
  answer();
  await expect.element(screen.getByText('6 cards')).toBeVisible();
});
