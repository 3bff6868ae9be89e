import type { PayloadAction } from '@reduxjs/toolkit';
import axios from 'axios';
import { afterEach, expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { renderInApp } from '#/testing/renderInApp';
import type { CustomPageEntry } from '#/pages/model/customPageContentSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { getGlobalRouterState, updateGlobalRouterState } from '../model/globalRouterState';
import type { RouteParams } from '../router/routerTypes';
import { CustomPageHeaderRight } from './CustomPageHeaderRight';
import { makeDataVizEventIdsSelector } from './customPageSelectors';
import { EventHeader } from './EventHeader';
import { exploreHeaderRight } from './exploreHeaderRight';
import { SearchIcon } from './SearchIcon';
import { DATAVIZ_TOGGLED } from './toggleCustomPageVisualization';

const start = rootReducer(undefined, { type: 'start' });

function goTo(name: string, params: RouteParams = {}) {
  const route = { name, params, path: '', meta: { id: 0, params, options: {}, redirected: false as const } };
  updateGlobalRouterState({ route });
}

afterEach(() => goTo(RouteNames.HOME));

function withPage(entry: Partial<CustomPageEntry>) {
  const customPageContent = { nfl: entry as CustomPageEntry };
  return { ...start, cache: { ...start.cache, customPageContent } };
}

async function renderPageHeader(entry: Partial<CustomPageEntry>, excludedCustomPageIds: string[] = []) {
  const { screen, store } = await renderInApp(
    <ConfigContext value={{ config: { static: { contextualSearch: { excludedCustomPageIds } } } }}>
      <CustomPageHeaderRight customPageId="nfl" />
    </ConfigContext>,
    {
      state: withPage(entry),
      dependencies: { router: { router: { getState: () => getGlobalRouterState()?.route } } },
    },
  );
  const toggles: unknown[] = [];
  store.observe(DATAVIZ_TOGGLED).subscribe((action) => toggles.push((action as PayloadAction).payload));
  return { screen, toggles };
}

test('the switch of a custom page turns its visualisations off; excluded pages have no search', async () => {
  goTo(RouteNames.CUSTOM_CMS_PAGE, { customPageId: 'nfl' });
  const { screen, toggles } = await renderPageHeader({ hasMultipleDataVizTypes: true, visualizationToggled: true }, [
    'nfl',
  ]);
  expect(screen.getByRole('link', { name: 'Search' }).query()).toBeNull();
  await screen.getByRole('button').click();
  expect(toggles).toEqual([{ customPageId: 'nfl', visualizationToggled: false }]);
});

test('a page that has lost its switch returns to the plain view once the customer is back on it', async () => {
  goTo(RouteNames.CUSTOM_CMS_PAGE, { customPageId: 'nba' });
  const { screen, toggles } = await renderPageHeader({ hasMultipleDataVizTypes: false, visualizationToggled: true });
  await expect.element(screen.getByRole('link', { name: 'Search' })).toBeVisible();
  expect(screen.getByRole('button').query()).toBeNull();
  expect(toggles).toEqual([]);
  goTo(RouteNames.CUSTOM_CMS_PAGE, { customPageId: 'nfl' });
  await vi.waitFor(() => expect(toggles).toEqual([{ customPageId: 'nfl', visualizationToggled: false }]));
});

test('the events of a custom page are listed once each, and a page without tabs has none', () => {
  const select = makeDataVizEventIdsSelector();
  const tabRecords = [7, undefined, 9, 7].map((dataVizEventId, id) => ({ id: `${id}`, title: '', dataVizEventId }));
  expect(select(withPage({ tabs: { routeName: '', tabRecords } }), 'nfl')).toEqual([7, 9]);
  expect(select(withPage({}), 'nfl')).toEqual([]);
  expect(select(start, 'nfl')).toBeUndefined();
});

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

const event = (eventId: number, openDate: string) => ({ [eventId]: { eventId, competitionId: 3, openDate } });

test("an event's title is its competition, which opens the other events in the order of their start", async () => {
  const events = { ...event(1, '2026-03-02T10:00:00Z'), ...event(2, '2026-03-01T10:00:00Z'), ...event(4, '') };
  const fetch = vi.fn(() => ({
    promise: Promise.resolve({ competitionName: 'NBA', events }),
    cancelToken: axios.CancelToken.source(),
  }));
  const cmsContent = { ...start.cache.cmsContent, events: event(1, '') };
  const navigate = vi.fn();
  goTo(RouteNames.EVENT);
  const { screen, log } = await renderInApp(<EventHeader eventId="1" competitionName="Basketball" />, {
    state: { ...start, cache: { ...start.cache, cmsContent } },
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.MGA]: { getEventPageHeaderData: { fetch } } },
      router: {
        router: { navigate, getState: () => getGlobalRouterState()?.route, subscribe: () => () => undefined },
      },
    },
  });
  await expect.element(screen.getByText('3 Games Available')).toBeVisible();
  expect(fetch).toHaveBeenCalledExactlyOnceWith({ competitionId: 3 });
  await screen.getByRole('button', { name: 'NBA' }).click();
  expect(log).toHaveBeenCalledExactlyOnceWith(EventNames.EVENT_HEADER_OPENED, expect.anything());
  const [route, { modalLayoutProps }] = navigate.mock.calls[0] ?? [];
  expect(route).toBe(RouteNames.EVENT_TO_EVENT_MODAL);
  expect(modalLayoutProps.sortedEvents.map(({ eventId }: { eventId: number }) => eventId)).toEqual([4, 2, 1]);
});
