/*
 * Renders the two container layouts in a test app with a faked promotions call and checks what the
 * customer can see and press. The first test runs the same offers through both layouts. The second
 * follows the vertical list through loading more, refreshing after bets and starting over, with a
 * record of the pages asked for.
 */
import { expect, test, vi } from 'vitest';
import { EventNames } from '#/analytics';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { Product } from '#/config/environment/product';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import type { PromotionRecord } from '../../model/promotionRecord';
import { PromotionsContainerHorizontal } from './PromotionsContainerHorizontal';
import { PromotionsContainerVertical } from './PromotionsContainerVertical';

/**
 * Has no reward definition, so the card is expected to offer the opt-in itself.
 */
const plain: PromotionRecord = { promoCode: 'PLAIN', title: '', name: 'A boost for you' };
/**
 * Two options in the reward definition make this an offer with a choice, so a link to its rewards
 * is expected.
 */
const choice: PromotionRecord = {
  promoCode: 'CHOICE',
  title: 'Two rewards',
  customerPromotionState: { rewardDefinition: { options: { 1: { type: 'BONUS_BET' }, 2: { type: 'NO_SWEAT' } } } },
};

test.each([
  ['below each other', PromotionsContainerVertical],
  ['side by side', PromotionsContainerHorizontal],
])('%s, an offer is taken in the hub, one with a choice where all is said about it', async (_place, Container) => {
  // The total equals the number of offers, so the vertical layout has no further page to offer.
  const promoPlacements = [{ containerId: 'HUB', promotions: [plain, choice], totalPromotions: 2 }];
  const fetch = vi.fn(() => ({ promise: Promise.resolve({ promoPlacements }), cancelToken: { cancel: vi.fn() } }));
  const { screen, store, navigate } = await renderInApp(<Container pphContainer="HUB" />, {
    state: rootReducer(undefined, geolocationActions.locationPassed({ product: Product.SB, jwt: 'somewhere' })),
    dependencies: { methods: { [HostType.PAPI]: { getPromotions: { fetch } } }, featureFlags: createTestFlags() },
  });
  // The session is set after rendering, so the offers have to appear in a list that was already
  // mounted.
  store.dispatch(accountActions.setSessionDetails({ sessionId: 's', token: 't', created: null }));
  await expect.element(screen.getByText('A boost for you')).toBeVisible();
  await expect.element(screen.getByRole('button', { name: /Opt in/ }).first()).toBeEnabled();
  await expect.element(screen.getByRole('link', { name: 'See rewards: Two rewards' })).toBeVisible();
  await screen.getByRole('link', { name: 'More info: PLAIN' }).click();
  // The first two arguments are the route and its parameters; whatever follows them is left out of
  // the comparison.
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual(['promotion-details', { promoCode: 'PLAIN' }]);
});

test('more offers come a page at a time, each is kept current, and a log-out begins anew', async () => {
  // Keeps the pages in the order of the requests, so its last entry tells which page was fetched
  // most recently.
  const asked: number[] = [];
  const getPromotions = {
    fetch({ page }: { page: number }) {
      asked.push(page);
      // The page is part of the code: page 1 gives 1-1 and 1-2, page 2 gives 2-1 and 2-2. With a
      // total of 4, two pages complete the list.
      const promotions = [1, 2].map((item) => ({ promoCode: `${page}-${item}` }));
      const promoPlacements = [{ containerId: 'HUB', promotions, totalPromotions: 4 }];
      return { promise: Promise.resolve({ promoPlacements }), cancelToken: { cancel: vi.fn() } };
    },
  };
  const { screen, store, log } = await renderInApp(<PromotionsContainerVertical pphContainer="HUB" />, {
    dependencies: { methods: { [HostType.PAPI]: { getPromotions } }, featureFlags: createTestFlags() },
  });
  const loadMore = screen.getByRole('button', { name: 'Load more' });
  await loadMore.click();
  await expect.element(screen.getByRole('link', { name: 'More info: 2-2' })).toBeVisible();
  // The first page has to remain when the second arrives.
  await expect.element(screen.getByRole('link', { name: 'More info: 1-1' })).toBeVisible();
  // Now 4 of 4 offers are there, so the button goes.
  await expect.element(loadMore).not.toBeInTheDocument();
  expect(log).toHaveBeenCalledWith(EventNames.PROMO_HUB_EXPANDED, { module: 'promo_hub_home' });
  const placed = betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } });
  // Page 2 was the last one asked for. The first bet placed has to fetch page 1 again and the
  // second bet page 2, so the loaded pages are refreshed in turn. The offer from page 1 must stay
  // visible during both.
  for (const refreshed of [1, 2]) {
    store.dispatch(placed);
    await expect.poll(() => asked.at(-1)).toBe(refreshed);
    await expect.element(screen.getByRole('link', { name: 'More info: 1-1' })).toBeVisible();
  }

  // After the change of session the list is back at 2 of 4 offers, which brings the button back.
  // The loop ended on page 2, so a last entry of 1 proves a new request.
  store.dispatch(accountActions.setSessionDetails({ sessionId: 's', token: 't', created: null }));
  await expect.element(loadMore).toBeVisible();
  expect(asked.at(-1)).toBe(1);
});
