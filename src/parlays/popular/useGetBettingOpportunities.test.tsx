import { useState } from 'react';
import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { receiveMarkets } from '#/store/content/contentActions';
import { renderInApp } from '#/testing/renderInApp';
import { useGetBettingOpportunities } from './useGetBettingOpportunities';

const withService = (getHubOpportunities: unknown) => ({
  featureFlags: createTestFlags(),
  methods: { [HostType.BOAPI]: { getHubOpportunities } },
  runtimeEnv: { getApiKey: () => 'key' },
});

function Cards({ eventId }: { eventId: number }) {
  const { data, isErrored, makeManualRequest } = useGetBettingOpportunities({ eventId });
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
