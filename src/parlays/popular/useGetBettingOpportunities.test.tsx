import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { receiveMarkets } from '#/store/content/contentActions';
import { renderInApp } from '#/testing/renderInApp';
import { useGetBettingOpportunities } from './useGetBettingOpportunities';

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
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.BOAPI]: { newMethods: { getHubOpportunities } } },
      runtimeEnv: { getApiKey: () => 'key' },
    },
  });
  await screen.getByText('2 cards').click();
  await expect.element(screen.getByText('2 cards, not renewed')).toBeVisible();
  store.dispatch(receiveMarkets({ markets: { 1.2: { marketId: '1.2' } }, marketsIdsToRemove: ['1.2'] }));
  await expect.element(screen.getByText('1 cards, not renewed')).toBeVisible();
});
