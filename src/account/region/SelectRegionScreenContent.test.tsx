/*
 * Covers both sides of the flag that switches the web's region page: without it the page reports
 * that it doesn't exist, with it a press on a region is passed to the context.
 */
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RegionContext } from '#/config/session/RegionContext';
import { renderInApp } from '#/testing/renderInApp';
import SelectRegionScreenContent from './SelectRegionScreenContent';

test('where the selector is off there is no such page; its button leads home', async () => {
  const { screen, navigate } = await renderInApp(<SelectRegionScreenContent />, {
    dependencies: { featureFlags: createTestFlags() },
  });
  // The test flags are created without overrides here, which leaves the selector off.
  await expect.element(screen.getByText('Page not found')).toBeVisible();
  await screen.getByRole('button', { name: 'Go to homepage' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe('home');
});

test('where it is on, a press on a region starts the app there', async () => {
  // Given through the context, so the test sees the chosen code without the app changing its
  // region.
  const setAppRegion = vi.fn();
  const liveRegions = [{ region: 'NJ', regionName: 'New Jersey', isAppUpdateRequired: false }];
  const content = (
    <RegionContext value={{ liveRegions, setAppRegion }}>
      <SelectRegionScreenContent />
    </RegionContext>
  );
  const { screen, navigate } = await renderInApp(content, {
    dependencies: {
      cookies: { set: () => undefined },
      featureFlags: createTestFlags({ MIRTAL_ENABLE_WEB_REGION_SELECTOR: true }),
    },
  });
  // The button is found by the region's name, but the context receives its code: New Jersey is
  // pressed and NJ is passed on.
  await screen.getByRole('button', { name: 'Select region New Jersey' }).click();
  expect(setAppRegion).toHaveBeenCalledWith('NJ');
  expect(navigate.mock.calls[0]?.[0]).toBe('home');
});
