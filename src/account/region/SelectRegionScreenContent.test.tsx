import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import SelectRegionScreenContent from './SelectRegionScreenContent';

test('where the selector is off there is no such page; its button leads home', async () => {
  const { screen, navigate } = await renderInApp(<SelectRegionScreenContent />, {
    dependencies: { featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText('Page not found')).toBeVisible();
  await screen.getByRole('button', { name: 'Go to homepage' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe('home');
});

test('where it is on it offers no region to choose, nor lets the customer wait for one', async () => {
  const { screen } = await renderInApp(<SelectRegionScreenContent />, {
    dependencies: {
      cookies: { set: () => undefined },
      featureFlags: createTestFlags({ MIRTAL_ENABLE_WEB_REGION_SELECTOR: true }),
    },
  });
  await expect.element(screen.getByText(/^Sports betting is available/).first()).toBeVisible();
  expect(screen.getByRole('button').elements()).toHaveLength(0);
  expect(screen.getByRole('progressbar').elements()).toHaveLength(0);
});
