import type { ReactElement } from 'react';
import { expect, test } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { Product } from '#/config/environment/product';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { useStateSelector } from '#/store/useStateSelector';
import { renderInApp } from '#/testing/renderInApp';
import type { PromotionRecord } from '../../model/promotionRecord';
import { promotionsActions } from '../../model/promotionsSlice';
import { PromotionOptInContent } from '../details/PromotionOptInContent';
import { ChooseYourRewardModalContent } from './ChooseYourRewardModalContent';

const promotion: PromotionRecord = {
  promoCode: 'CHOICE',
  title: 'Two rewards',
  customerPromotionState: {
    rewardDefinition: {
      optionIds: ['1', '2'],
      options: {
        1: { type: 'BONUS_BET', description: '$5 Bonus Bet', balance: 5 },
        2: { type: 'PROFIT_BOOST', description: '30% Profit Boost', generosity: 30 },
      },
      defaultChoiceId: '1',
    },
  },
};

test.each<[place: string, draw: () => ReactElement, confirmation: RegExp]>([
  ['on the offer’s page', () => <PromotionOptInContent promotion={promotion} />, /^Opt in/],
  ['on a page of its own', () => <ChooseYourRewardModalContent promotion={promotion} onClose={() => {}} />, /^Confirm/],
])('a reward can be taken only once the customer has chosen it, %s', async (_place, draw, name) => {
  const { screen, store } = await renderInApp(<OnlyScreen>{draw()}</OnlyScreen>, {
    dependencies: { featureFlags: createTestFlags({}) },
    state: rootReducer(undefined, geolocationActions.locationPassed({ product: Product.SB, jwt: 'somewhere' })),
  });
  store.dispatch(accountActions.setSessionDetails({ sessionId: 's', token: 't', created: null }));
  const confirmation = screen.getByRole('button', { name });
  await expect.element(confirmation).toBeDisabled();
  await screen.getByRole('radio', { name: /30% Profit Boost/ }).click();
  await expect.element(confirmation).toBeEnabled();
});

test('an offer applies to what was chosen at the press, whatever is chosen while it is being taken', async () => {
  const [before, during] = ['Before the game', 'While it is on'];
  const available = [before, during].map((value) => ({ id: value, value }));
  const offerOf = (hasAccepted: boolean, selected?: { id: string }): PromotionRecord => ({
    ...promotion,
    customerPromotionState: { hasAccepted, criteriaState: { params: { optInOptions: { available, selected } } } },
  });
  const Offer = () => (
    <PromotionOptInContent
      promotion={useStateSelector(({ promotions }) => promotions.promotions.CHOICE) ?? offerOf(false)}
    />
  );
  const { screen, store } = await renderInApp(<Offer />);
  await screen.getByRole('radio', { name: during }).click();
  store.dispatch(promotionsActions.receiveOptInPromotion(offerOf(true, { id: before })));
  await expect.element(screen.getByRole('radio', { name: before })).toBeChecked();
});
