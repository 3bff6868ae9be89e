/*
 * Checks what the app tells the shell about prices: the address and cohort header to fetch them
 * with, and which markets to price. Mock functions take the place of the native module, the hooks
 * run inside a rendered app, and the recorded calls are compared.
 */
import { useState } from 'react';
import { NativeModules, Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { SendNativeSMPNetworkDetailsOrchestration, useNativelyPricedMarkets } from './useNativePricing';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('the shell learns where prices come from; a shell that fails doesn’t stop the app', async () => {
  const updateSMPDetails = vi.fn();
  // Silences the log as well as recording it; restoring the mocks after the test gives
  // console.error back.
  const report = vi.spyOn(console, 'error').mockReturnValue();
  Object.assign(NativeModules, { NativePricingModule: { updateSMPDetails } });
  const values = {
    [Flag.SDUI_NATIVE_PRICING]: true,
    [Flag.VORN_ENABLE_STRAIGHTS_PARLAYS_DIFF_PRICING]: true,
    VORN_STRAIGHTS_PARLAYS_DIFF_PRICING_COHORTS: { cohortName: 'b' },
  };
  const dependencies = { featureFlags: createTestFlags(values), runtimeEnv: { getHost: () => 'https://smp' } };
  await renderInApp(<SendNativeSMPNetworkDetailsOrchestration />, { dependencies });
  const address = 'https://smp/api/sports/fixedodds/readonly/v1/getMarketPrices';
  await expect.poll(() => updateSMPDetails.mock.calls).toEqual([[address, { 'x-ccs': 'Yg==' }]]);

  // From here on the shell throws, so the second rendering passes only if the hook catches the
  // error and logs it.
  updateSMPDetails.mockImplementation(() => {
    throw new Error('broken');
  });
  await renderInApp(<SendNativeSMPNetworkDetailsOrchestration />, { dependencies });
  await expect.poll(() => report.mock.calls[0]?.[0]).toBe('Failed to update SMP details:');
});

test('the shell prices the markets of the tab in front, whichever tab speaks first', async () => {
  const priceMarkets = vi.fn();
  Object.assign(NativeModules, { NativePricingModule: { priceMarkets } });
  // One shared array, because the hook's effect depends on the identity of the list; a new empty
  // array on each render would run it again.
  const none: readonly string[] = [];
  const markets = { Football: ['42.1', '42.2'], Tennis: ['42.3'] };
  const Page = ({ marketIds }: { marketIds: readonly string[] }) => {
    useNativelyPricedMarkets(marketIds);
    return null;
  };
  function Tabs() {
    const [inFront, open] = useState('Football');
    return Object.entries(markets).map(([tab, marketIds]) => (
      <Text key={tab} role="tab" onPress={() => open(tab)}>
        {tab}
        <Page marketIds={tab === inFront ? marketIds : none} />
      </Text>
    ));
  }
  const dependencies = { featureFlags: createTestFlags({ [Flag.SDUI_NATIVE_PRICING]: true }) };
  const { screen } = await renderInApp(<Tabs />, { dependencies });
  await screen.getByRole('tab', { name: 'Tennis' }).click();
  await screen.getByRole('tab', { name: 'Football' }).click();
  await screen.unmount();
  // Leaving Football ends its pricing, then Tennis starts. On the way back Football's effect runs
  // first and takes over, so the empty list from Tennis is ignored and no call stands between the
  // last two lists. Unmounting sends one final empty list, from Football alone.
  expect(priceMarkets.mock.calls).toEqual([[markets.Football], [none], [markets.Tennis], [markets.Football], [none]]);
});
