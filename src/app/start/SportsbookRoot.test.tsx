/*
 * Runs SportsbookRoot in a browser with the region search, the flags and the sportsbook's code
 * replaced by stubs. The test plays the region service and the builder of containers itself: it
 * sets the region by hand and decides when each container is finished. The text on the screen then
 * tells which app is shown.
 */
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { RenderScreenType } from '#/account/region/fetchRegions';
import { createTestStorage } from '#/config/storage/testStorage';
import { renderWithoutRegion } from './renderWithoutRegion';
import { SportsbookRoot } from './SportsbookRoot';

/**
 * The mock factories are moved above the imports, so what they refer to has to be hoisted as well.
 * Each entry resolves one container that is still being built.
 */
const containers = vi.hoisted(() => [] as ((container: object) => void)[]);
vi.mock('./renderWithoutRegion', () => ({ renderWithoutRegion: vi.fn() }));
vi.mock('#/config/flags/createFeatureFlags', () => ({ createFeatureFlags: vi.fn() }));
vi.mock('./sportsbookCode', () => {
  const sportsbook = {
    createSportsbookDependencies: () => new Promise((resolve) => containers.push(resolve)),
    RegionSelector: () => <Text>Where do you play?</Text>,
    // Shows the container's name, or 'Loading' as long as there is none, which makes the two
    // states distinguishable by text.
    SportsbookLoadingWrapper: ({ dependencies }: { dependencies?: { name: string } }) => (
      <Text>{dependencies?.name ?? 'Loading'}</Text>
    ),
  };
  return { useSportsbook: () => sportsbook, loadSportsbook: async () => sportsbook };
});

test('whoever comes back to the region that was dropped gets a new app', async () => {
  const root = { launch: { runtimeEnv: 'LOCAL_MOCKS' }, storage: createTestStorage(), cookies: { set: vi.fn() } };
  const screen = await render(<SportsbookRoot root={root} isCachedRegionEnabled={false} />);
  const region = () => vi.mocked(renderWithoutRegion).mock.lastCall![0].regionState;
  // Waits until exactly one container is asked for, then takes its resolver out, so that the next
  // call can't finish the same one again.
  const finish = async (name: string) => {
    await expect.poll(() => containers.length).toBe(1);
    containers.pop()?.({ name, store: { getState: () => ({}) } });
    await expect.element(screen.getByText(name)).toBeVisible();
  };

  region().setAppRegion('NJ');
  await finish('First app');
  region().setAppDisplayState(RenderScreenType.REGION_SELECTOR);
  region().setAppRegion(null);
  await expect.element(screen.getByText('Where do you play?')).toBeVisible();
  // The same region as at first: 'Loading' after this shows that the first container isn't used
  // again.
  region().setAppRegion('NJ');
  await expect.element(screen.getByText('Loading')).toBeVisible();
  await finish('Second app');
});
