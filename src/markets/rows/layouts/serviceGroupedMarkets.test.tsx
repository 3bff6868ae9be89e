import { expect, test, vi } from 'vitest';
import { UNSUBSCRIBE_MARKET } from '#/betslip/model/marketSubscription/marketSubscriptionMiddleware';
import { createTestFlags } from '#/config/flags/testFlags';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { SBCGridMarket } from './serviceGroupedMarkets';

const marketLabels = { firstRunnerName: 'Jo Li', secondRunnerName: 'Sam Ortega' };
const sbcLayoutData = { transformedRunners: [[{ selectionId: 1, label: '+1.5' }]], marketLabels };

test('the prices of a market that the service has grouped are asked for as long as it shows', async () => {
  const { screen, store } = await renderInApp(
    <OnlyScreen>
      <SBCGridMarket layout={{ marketId: '5', sbcLayoutData } as never} />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags({ TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS: true }) } },
  );
  await expect.element(screen.getByText('Jo Li')).toBeVisible();
  const onLeft = vi.fn();
  store.observe(UNSUBSCRIBE_MARKET).subscribe(onLeft);
  await screen.unmount();
  expect(onLeft).toHaveBeenCalledOnce();
});
