import '#/shell/testAndroidShell';
import { expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer } from '#/app/store/rootReducer';
import { staticActions } from '#/store/static/staticSlice';
import AllProductsScreen from './AllProductsScreen';
import AllProductsScreenContent from './AllProductsScreenContent';
import { useXSellHeader, XsellHeader } from './XsellHeader';

const start = rootReducer(undefined, { type: 'start' });

const createProduct = (title: string, url: string, more: Partial<MultiProductHeaderItem> = {}) => ({
  title,
  icon: 'casino',
  productId: title,
  links: { android: { url, linkType: 'CrossSell' } },
  ...more,
});

const state = {
  ...start,
  session: { ...start.session, sportsbookRegion: 'NJ' },
  static: {
    ...start.static,
    multiProductHeader: [
      createProduct('Casino', 'https://app.example/casino'),
      createProduct('Fantasy', 'https://fantasy.example/'),
      createProduct('Racing', '', { isDisabled: true }),
      createProduct('Poker', '', { links: undefined }),
    ],
  },
};

function createRouter() {
  const navigate = vi.fn();
  const internalNavigationForUrl = (url: string) =>
    url.endsWith('/casino') ? { name: RouteNames.CASINO, params: { tab: 'slots' }, path: '' } : null;
  return { navigate, router: { router: { navigate, getState: () => undefined }, internalNavigationForUrl } };
}

test('a product opens inside the app where the app has a page for it, else in a web view', async () => {
  const { navigate, router } = createRouter();
  const closeSheet = vi.fn();
  const { screen, log } = await renderInApp(<AllProductsScreenContent hideBottomSheetModal={closeSheet} />, {
    state,
    dependencies: { router },
  });
  await screen.getByRole('link', { name: 'Casino' }).click();
  expect(navigate).toHaveBeenLastCalledWith(RouteNames.CASINO, { tab: 'slots' }, {});
  await screen.getByRole('link', { name: 'Fantasy' }).click();
  expect(navigate).toHaveBeenLastCalledWith(
    RouteNames.WEB_VIEW_MODAL,
    expect.objectContaining({ uri: 'https://fantasy.example/', title: 'Fantasy' }),
  );
  expect(closeSheet).toHaveBeenCalledTimes(2);
  expect(log).toHaveBeenLastCalledWith(EventNames.NAVIGATED_TO, {
    eventLabel: 'Fantasy:CrossSell',
    eventCategory: 'navigation',
    module: 'all_products',
    destinationUrl: 'https://fantasy.example/',
    abEvent: 'multi_product_header:product_click',
  });

  await expect.element(screen.getByText('UNAVAILABLE IN NJ')).toBeVisible();
  expect(screen.getByRole('link').elements()).toHaveLength(2);
  expect(screen.getByText('Poker').query()).toBeNull();
});

test('the list exists only where products are offered', async () => {
  const { navigate, router } = createRouter();
  const featureFlags = createTestFlags({ [Flag.ZEP_ENABLE_X_SELL_HEADER]: true });
  const offered = await renderInApp(<AllProductsScreen />, { state, dependencies: { router, featureFlags } });
  await expect.element(offered.screen.getByText('Explore Quorvel')).toBeVisible();
  await offered.screen.unmount();

  const { screen } = await renderInApp(<AllProductsScreen />, {
    state,
    dependencies: { router, featureFlags: createTestFlags() },
  });
  await screen.getByRole('button').click();
  expect(navigate).toHaveBeenCalledExactlyOnceWith(RouteNames.HOME, expect.anything(), undefined);
});

test('the row over the home page has its place before the site says what stands there', async () => {
  function Page() {
    const { showXSellHeader, products } = useXSellHeader();
    return (
      <div>
        {showXSellHeader && <XsellHeader products={products} />}
        <h1>Home</h1>
      </div>
    );
  }
  const featureFlags = createTestFlags({ [Flag.ZEP_ENABLE_X_SELL_HEADER]: true });
  const { screen, store } = await renderInApp(<Page />, { dependencies: { featureFlags } });
  const getTop = () => screen.getByRole('heading').element().getBoundingClientRect().top;
  const top = getTop();
  store.dispatch(staticActions.reduceNavDataSuccess({ multiProductHeader: state.static.multiProductHeader }));
  await expect.element(screen.getByRole('link', { name: 'Casino' })).toBeVisible();
  expect(getTop()).toBe(top);
  store.dispatch(staticActions.reduceNavDataSuccess({}));
  await vi.waitFor(() => expect(getTop()).toBeLessThan(top));
});
