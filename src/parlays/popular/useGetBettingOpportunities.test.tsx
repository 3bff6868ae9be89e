import { expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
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

test('cards stay while they can’t be renewed', async () => {
  const answers = [Promise.resolve({ bettingOpportunities: [{}, {}] })];
  const getHubOpportunities = () => ({
    promise: answers.shift() ?? Promise.reject(new Error('down')),
    cancelToken: { cancel: () => undefined },
  });
  const { screen } = await renderInApp(<Cards eventId={5} />, {
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.BOAPI]: { newMethods: { getHubOpportunities } } },
      runtimeEnv: { getApiKey: () => 'key' },
    },
  });
  await screen.getByText('2 cards').click();
  await expect.element(screen.getByText('2 cards, not renewed')).toBeVisible();
});
