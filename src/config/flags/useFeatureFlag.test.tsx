/*
 * Renders a small page that reads a flag through the hook, changes the flag between two renders,
 * and checks both the text shown and what monitoring was told. The flags object stays the same
 * throughout; only the values inside it change.
 */
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { handInParts } from '#/config/dependencies/appPart';
import { Flag } from './flag';
import { createTestFlags } from './testFlags';
import { useFeatureFlag } from './useFeatureFlag';

function Page() {
  // The counter gives the page a reason to draw again, as changing a flag triggers no render.
  const [visits, setVisits] = useState(1);
  const isLive = useFeatureFlag(Flag.TRAVOK_LIVE_NOW_2_0);
  return (
    <Pressable role="button" onPress={() => setVisits(visits + 1)}>
      <Text>{`Visit ${visits}: ${isLive ? 'new' : 'old'} page`}</Text>
    </Pressable>
  );
}

test('a component sees a changed flag the next time it draws, and monitoring sees each look', async () => {
  const useFeatureFlagViewTracking = vi.fn();
  handInParts({
    configAnalytics: {
      trackTimeSpent: (_name, work) => work(),
      useFeatureFlagViewTracking,
      logLaunchRegionFallback: () => undefined,
    },
  });
  const featureFlags = createTestFlags();
  const screen = await render(
    <DependencyProvider value={{ featureFlags } as Dependencies}>
      <Page />
    </DependencyProvider>,
  );
  await expect.element(screen.getByText('Visit 1: old page')).toBeVisible();
  // Takes effect only because the debug switch is off in these test flags. The page still shows
  // the old text until the press below.
  featureFlags.setAll({ TRAVOK_LIVE_NOW_2_0: true });
  await screen.getByRole('button').click();
  await expect.element(screen.getByText('Visit 2: new page')).toBeVisible();
  expect(useFeatureFlagViewTracking).toHaveBeenLastCalledWith('TRAVOK_LIVE_NOW_2_0', true);
});
