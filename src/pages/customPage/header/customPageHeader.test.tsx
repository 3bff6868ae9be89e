/*
 * Renders the header's right end against a real root state into which one page, `nfl`, has been
 * put, and checks both what is drawn and what ends up in the store. One test presses the switch on
 * a page excluded from search; the other starts in a state the component must correct by itself.
 */
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { renderInApp } from '#/testing/renderInApp';
import type { CustomPageEntry } from '../../model/customPageContentSlice';
import { CustomPageHeaderRight } from './CustomPageHeaderRight';

const start = rootReducer(undefined, { type: 'start' });

/**
 * Only the fields a test names are set; the cast hides the rest. The other caches keep the
 * reducer's initial values.
 */
function withPage(entry: Partial<CustomPageEntry>) {
  const customPageContent = { nfl: entry as CustomPageEntry };
  return { ...start, cache: { ...start.cache, customPageContent } };
}

async function renderPageHeader(entry: Partial<CustomPageEntry>, excludedCustomPageIds: string[] = []) {
  const { screen, store } = await renderInApp(
    <ConfigContext value={{ config: { static: { contextualSearch: { excludedCustomPageIds } } } }}>
      <CustomPageHeaderRight customPageId="nfl" />
    </ConfigContext>,
    { state: withPage(entry) },
  );
  // A function, so that each call reads the store as it is then and not as it was after the first
  // render.
  return { screen, isToggled: () => store.getState().cache.customPageContent.nfl?.visualizationToggled };
}

test('the switch of a custom page turns its visualisations off; excluded pages have no search', async () => {
  const { screen, isToggled } = await renderPageHeader({ hasMultipleDataVizTypes: true, visualizationToggled: true }, [
    'nfl',
  ]);
  expect(screen.getByRole('link', { name: 'Search' }).query()).toBeNull();
  // With the search excluded, the switch is the only button. It starts toggled, so the press
  // dispatches the opposite, false.
  await screen.getByRole('button').click();
  expect(isToggled()).toBe(false);
});

test('a page that has lost its switch returns to the plain view', async () => {
  const { screen, isToggled } = await renderPageHeader({ hasMultipleDataVizTypes: false, visualizationToggled: true });
  // Waiting for the link first proves that the header has been drawn; otherwise the missing button
  // below could just mean that nothing is there yet.
  await expect.element(screen.getByRole('link', { name: 'Search' })).toBeVisible();
  expect(screen.getByRole('button').query()).toBeNull();
  // Nobody has pressed anything: the component's own effect has turned the value from true to
  // false.
  expect(isToggled()).toBe(false);
});
