import type { PayloadAction } from '@reduxjs/toolkit';
import { afterEach, expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { RouteNames } from '#/config/routes/routeNames';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { goTo } from '#/testing/goTo';
import { renderInApp } from '#/testing/renderInApp';
import type { CustomPageEntry } from '../../model/customPageContentSlice';
import { CustomPageHeaderRight } from './CustomPageHeaderRight';
import { makeDataVizEventIdsSelector } from './customPageSelectors';
import { DATAVIZ_TOGGLED } from './toggleCustomPageVisualization';

const start = rootReducer(undefined, { type: 'start' });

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
