import { Linking, NativeModules } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { createTestStorage } from '#/config/storage/testStorage';
import { ClientProduct, EnvironmentCountry } from '../regionModule';
import { RegionListComponent } from './RegionListComponent';
import { RegionSelectorComponent } from './RegionSelectorComponent';
import { RegionSelectorScreenComponent } from './RegionSelectorScreenComponent';
import { RSAnalyticsProvider } from './RSAnalyticsProvider';

const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const logEventToVendor = vi.fn();
NativeModules.NativeEventLogger = { logEventToVendor };
beforeEach(() => vi.clearAllMocks());

const alerts = page.getByRole('alertdialog');
afterEach(() => alerts.elements().forEach((alert) => alert.remove()));

const liveRegions = [
  { region: 'OH', regionName: 'Ohio', isAppUpdateRequired: false },
  { region: 'nj', regionName: 'New Jersey', isAppUpdateRequired: false },
  { region: 'AZ', regionName: 'Arizona', isAppUpdateRequired: true },
];
const appStoreUrl = 'https://store.example/app';

async function open(props: Partial<Parameters<typeof RegionSelectorScreenComponent>[0]> = {}) {
  const setSelectedRegion = vi.fn();
  const screen = await render(
    <RSAnalyticsProvider>
      <RegionSelectorScreenComponent
        setSelectedRegion={setSelectedRegion}
        cookies={{ set: vi.fn() }}
        storage={createTestStorage({ lastKnownLiveRegion: 'NJ' })}
        liveRegions={liveRegions}
        appStoreUrl={appStoreUrl}
        theme="light"
        gpsRegion={null}
        {...props}
      />
    </RSAnalyticsProvider>,
  );
  const button = (name: string) => screen.getByRole('button', { name });
  const labels = () =>
    screen
      .getByRole('button')
      .elements()
      .map((element) => element.getAttribute('aria-label'));
  return { screen, setSelectedRegion, button, labels };
}

test('the region played in last comes first, the others by name; a press chooses', async () => {
  const { labels, button, setSelectedRegion } = await open();
  expect(labels()).toEqual([
    'Select region New Jersey',
    'Select region Arizona',
    'Select region Ohio',
    "I don't see my state button",
  ]);
  await button('Select region Ohio').click();
  expect(setSelectedRegion).toHaveBeenCalledExactlyOnceWith('OH');
});

test('a region that needs a newer app leads to the store, again and again', async () => {
  const { screen, button, setSelectedRegion } = await open();
  await button('Select region Arizona').click();
  const update = alerts.getByRole('button', { name: 'Update' });
  for (const times of [1, 2]) {
    expect(screen.getByRole('button').elements()).toEqual([update.element()]);
    await update.click();
    expect(openURL.mock.calls).toEqual(Array(times).fill([appStoreUrl]));
  }
  expect(setSelectedRegion).not.toHaveBeenCalled();
});

test('in Missouri customers can join before bets are taken', async () => {
  const echo = vi.spyOn(console, 'log');
  const { screen, button } = await open({ gpsRegion: 'MO' });
  await expect.element(screen.getByText(/when we go live in Missouri$/)).toBeVisible();
  await button('Join Quorvel button').click();
  expect(logEventToVendor.mock.calls.map(([vendor, event]) => [vendor, event])).toEqual([
    ['Amplitude', 'Region Selector Join Button Clicked'],
  ]);
  expect(echo).not.toHaveBeenCalled();
  expect(openURL).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/\/join\?p=$/));
});

test('until the regions are known there is nothing to press', async () => {
  const { screen, labels } = await open({ liveRegions: [], gpsRegion: 'MO' });
  await expect.element(screen.getByRole('progressbar')).toBeVisible();
  expect(labels()).toEqual([]);
});

test('another product in Canada speaks for itself; a list alone ignores what needs an update', async () => {
  const onRegionSelected = vi.fn();
  const screen = await render(
    <>
      <RegionSelectorComponent
        product={ClientProduct.RACING}
        country={EnvironmentCountry.CANADA}
        theme="dark"
        deviceTopPadding={0}
        appStoreUrl=""
        gpsRegion={null}
        liveRegions={[]}
        onRegionSelected={onRegionSelected}
      />
      <RegionListComponent liveRegions={liveRegions} theme="dark" onRegionSelected={onRegionSelected} />
    </>,
  );
  await expect.element(screen.getByText('Quorvel Racing')).toBeVisible();
  await expect.element(screen.getByText(/^Racing is available\s+in the provinces below$/)).toBeVisible();

  await screen.getByRole('button', { name: 'Select region Arizona' }).click();
  expect(onRegionSelected).not.toHaveBeenCalled();
  expect(alerts.elements()).toEqual([]);
});
