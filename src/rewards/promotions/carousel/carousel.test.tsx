import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { Product } from '#/config/environment/product';
import { HostType } from '#/config/environment/hostTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import type { PromotionRecord } from '../../model/promotionRecord';
import { optInToPromotionThunk } from '../optIn/optInToPromotionThunk';
import { PromoCarouselV2 } from './PagePromotions';

const choice: PromotionRecord = {
  promoCode: 'CHOICE',
  title: 'Two rewards',
  customerPromotionState: {
    hasAccepted: false,
    rewardDefinition: {
      optionIds: ['1', '2'],
      options: {
        1: { type: 'BONUS_BET', description: '$5 Bonus Bet', balance: 5 },
        2: { type: 'PROFIT_BOOST', description: '30% Profit Boost', generosity: 30 },
      },
    },
  },
};
const taken: PromotionRecord = {
  ...choice,
  customerPromotionState: {
    hasAccepted: true,
    rewardDefinition: {
      ...choice.customerPromotionState?.rewardDefinition,
      hasConfirmedReward: true,
      defaultChoiceId: '2',
    },
  },
};
/** The reward that it gives tells it, too. */
const rewarded: PromotionRecord = {
  ...taken,
  customerPromotionState: { rewardDefinition: taken.customerPromotionState?.rewardDefinition },
};

const answering = (answer: () => Promise<unknown>) => ({
  fetch: vi.fn((..._request: unknown[]) => ({ promise: answer(), cancelToken: { cancel: vi.fn() } })),
});

const onlyChoice = { placements: { homePageCarousel: ['CHOICE'] }, promotions: { CHOICE: choice } };
const carousel = <PromoCarouselV2 placement="homePageCarousel" context="homePage" />;

/** `known` is what the service says of the offer when it is asked after the opt-in: nothing of one that has ended. */
async function renderCarousel(optIn: () => Promise<unknown>, known: PromotionRecord | null = choice) {
  const getPromotionsV2 = answering(async () => onlyChoice);
  const optInToPromotion = answering(optIn);
  const getOnePromotion = answering(async () => known ?? Promise.reject({ status: 404 }));
  const { screen, store } = await renderInApp(carousel, {
    state: rootReducer(undefined, geolocationActions.locationPassed({ product: Product.SB, jwt: 'somewhere' })),
    dependencies: {
      methods: { [HostType.PAPI]: { getPromotionsV2, optInToPromotion, getOnePromotion } },
      featureFlags: createTestFlags({ [Multivariant.VESKO_CYOR_UI_UPDATE]: { value: 'updated' } }),
    },
  });
  await expect.poll(() => getPromotionsV2.fetch.mock.calls.length).toBe(1);
  store.dispatch(accountActions.setSessionDetails({ sessionId: 's', token: 't', created: null }));
  await expect.poll(() => getPromotionsV2.fetch.mock.calls.length).toBe(2);
  getPromotionsV2.fetch.mockImplementation(answering(() => new Promise(() => {})).fetch);

  await screen.getByRole('button', { name: 'See rewards' }).click();
  await expect.element(screen.getByRole('button', { name: /Opt in/ })).toBeDisabled();
  await screen.getByRole('radio', { name: '30% Profit Boost' }).click();
  await screen.getByRole('button', { name: /Opt in/ }).click();
  return { screen, store, optInToPromotion };
}

const refused = () => Promise.reject({ status: 403 });

test.each([
  ['', async () => taken, choice],
  [', also when the answer names the reward alone', async () => rewarded, choice],
  [', also when only the answer is lost', refused, taken],
])('the customer picks one of the rewards of an offer and opts in with it%s', async (_when, optIn, known) => {
  const { screen, store, optInToPromotion } = await renderCarousel(optIn, known);
  await expect.element(screen.getByRole('button', { name: 'Reward confirmed' })).toBeVisible();
  await expect.element(screen.getByText('Awarded')).toBeVisible();
  await expect.element(screen.getByText('30% Profit Boost')).toBeVisible();
  expect(optInToPromotion.fetch.mock.calls.map(([code, extra]) => [code, extra])).toEqual([
    ['CHOICE', { optionId: '2' }],
  ]);
  expect(store.getState().alert.dialogQueue).toEqual([]);
});

test.each([
  ['can not be taken', choice],
  ['has ended', null],
])('an offer that %s says so, and can be tried again', async (_case, known) => {
  const { screen, store } = await renderCarousel(refused, known);
  await expect.poll(() => store.getState().alert.dialogQueue[0]?.title).toBe('Opt in failed');
  await expect.element(screen.getByRole('button', { name: /Opt in/ })).toBeEnabled();
});

test('an offer that is being taken is taken once, wherever it stands', async () => {
  const { store, optInToPromotion } = await renderCarousel(() => new Promise(() => {}));
  await expect.poll(() => store.getState().promotions.beingTaken).toEqual(['CHOICE']);
  await store.dispatch(optInToPromotionThunk({ promoCode: 'CHOICE', module: 'hub', optionId: '1' }));
  expect(optInToPromotion.fetch).toHaveBeenCalledOnce();
});

test('an offer that stands alone on a wide page is no wider than its picture can be shown whole', async () => {
  await page.viewport(1100, 844);
  onTestFinished(() => page.viewport(390, 844));
  const getPromotionsV2 = answering(async () => onlyChoice);
  const methods = { [HostType.PAPI]: { getPromotionsV2 } };
  const { screen } = await renderInApp(carousel, { dependencies: { methods, featureFlags: createTestFlags({}) } });
  const picture = screen.getByRole('link', { name: /Two rewards/ });
  await expect.element(picture).toBeVisible();
  expect(picture.element().getBoundingClientRect().width).toBeLessThanOrEqual(480);
});
