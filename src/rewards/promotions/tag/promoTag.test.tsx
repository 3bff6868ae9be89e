import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { createTestFlags } from '#/config/flags/testFlags';
import { PromoTag } from '#/markets/rows/footers/PromoTag';
import { renderInApp } from '#/testing/renderInApp';
import { promotionsActions } from '../../model/promotionsSlice';
import { PromosModal } from './PromosModal';

handInParts({ PromosModal });

const boost = { promoCode: '20', name: 'Boost', title: '50% Profit Boost' };
const noSweat = { promoCode: '3', name: 'No Sweat', title: 'No Sweat Bet' };
const state = rootReducer(undefined, promotionsActions.receiveMerchandising({ promotions: { 20: boost, 3: noSweat } }));

test('a tag opens its promotions; whoever takes one still sees the others', async () => {
  const tag = <PromoTag codes={['20', '3']} isInBetslip />;
  const { screen, store, log } = await renderInApp(tag, {
    state,
    dependencies: { region: 'ny', featureFlags: createTestFlags() },
  });
  await screen.getByText('2 promos').click();
  await expect.element(screen.getByRole('link', { name: 'Offers' })).toBeVisible();

  store.dispatch(promotionsActions.receiveOptInPromotion({ ...boost, customerPromotionState: { hasAccepted: true } }));
  await expect.element(screen.getByText('Tap for more info')).toBeInTheDocument();
  await expect.element(screen.getByText('No Sweat Bet')).toBeVisible();

  await screen.getByRole('button', { name: 'Close' }).click();
  await expect
    .poll(() => log.mock.calls.map(([event]) => event))
    .toEqual(['Promos Modal Opened', 'Promos Modal Closed']);
  expect(log.mock.calls[0]?.[1]).toMatchObject({ promoId: '20', module: 'betslip', tagLocation: 'betslip' });
});

test('a bet that takes a reward can not take a promotion', async () => {
  const { screen } = await renderInApp(<PromoTag codes={['20']} isInBetslip disabled />, { state });
  await expect.element(screen.getByRole('button', { name: /50% Profit Boost/ })).toBeDisabled();
});
