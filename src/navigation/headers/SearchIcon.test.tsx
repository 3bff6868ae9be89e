import { afterEach, expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { goTo } from '#/testing/goTo';
import { renderInApp } from '#/testing/renderInApp';
import { SearchIcon } from './SearchIcon';

afterEach(() => goTo(RouteNames.HOME));

test('the search is logged with what it is about, and opens once', async () => {
  const getState = vi.fn(() => ({ name: RouteNames.EVENT as string }));
  const navigate = vi.fn();
  goTo(RouteNames.EVENT, { eventId: 5 });
  const { screen, log } = await renderInApp(<SearchIcon routeParams={{ eventId: 5 }} />, {
    dependencies: { router: { router: { getState, navigate } } },
  });
  const icon = screen.getByRole('link', { name: 'Search' });
  await icon.click();
  expect(navigate).toHaveBeenCalledExactlyOnceWith(RouteNames.SEARCH, { eventId: 5 });
  expect(log).toHaveBeenLastCalledWith(EventNames.SEARCH_OPENED, { searchType: 'contextual search' });

  goTo(RouteNames.SEARCH);
  getState.mockReturnValue({ name: RouteNames.SEARCH });
  await icon.click();
  expect(navigate).toHaveBeenCalledOnce();
  expect(log).toHaveBeenLastCalledWith(EventNames.SEARCH_OPENED, { searchType: 'search' });
});
