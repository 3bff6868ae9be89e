import { expect, onTestFinished, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import MoreLegsModalScreen from './MoreLegsModalScreen';

const cardAt = (marketId: string, handicap: number) => ({
  type: 'PARLAY',
  bettingOpportunityId: marketId,
  selections: [{ marketId, selectionId: 1, selectionName: 'Over', handicap }],
});

test('only a moved line of the card that is shown has it asked for anew: nobody follows those of the others', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const getBettingOpportunities = vi.fn(() => ({
    promise: Promise.resolve({ bettingOpportunities: [cardAt('1.1', 43), cardAt('1.2', 43)] }),
    cancelToken: { cancel: () => undefined },
  }));
  const { store } = await renderInApp(
    <OnlyScreen params={{ card: cardAt('1.1', 43) }}>
      <MoreLegsModalScreen />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        runtimeEnv: { getApiKey: () => 'k' },
        methods: { [HostType.BOAPI]: { getBettingOpportunities } },
      },
    },
  );
  const openAt = (marketId: string, handicap: number) =>
    openMarkets(store, marketOf(marketId, { selectionId: 1, handicap }));
  openAt('1.2', 40);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(getBettingOpportunities).toHaveBeenCalledOnce();
  openAt('1.1', 40);
  await expect.poll(() => getBettingOpportunities.mock.calls.length).toBe(2);
});
