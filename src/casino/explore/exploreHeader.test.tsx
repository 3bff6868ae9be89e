import { expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { exploreHeaderRight } from './exploreHeaderRight';

test('the explore page leads to all sports and to the search', async () => {
  const { screen, navigate, log } = await renderInApp(exploreHeaderRight(true, { pop: vi.fn() }));
  await expect.element(screen.getByRole('link', { name: 'Search' })).toBeVisible();
  await screen.getByRole('link', { name: 'All Sports' }).click();
  expect(log).toHaveBeenCalledExactlyOnceWith(
    EventNames.NAV_LINK_CLICKED,
    expect.objectContaining({ eventLabel: 'allSportsIcon', destinationUrl: RouteNames.ALL_SPORTS }),
  );
  expect(navigate).toHaveBeenCalledExactlyOnceWith(RouteNames.ALL_SPORTS);
});
