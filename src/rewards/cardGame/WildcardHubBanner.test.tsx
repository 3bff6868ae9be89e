import '#/shell/testAndroidShell';
import { expect, test } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { handInParts } from '#/config/dependencies/appPart';
import { Product } from '#/config/environment/product';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { promotionsActions } from '../model/promotionsSlice';
import { WildcardHubBanner } from './WildcardHubBanner';

const rewardHubTile = {
  titleTop: 'Turn a card',
  callToAction: 'Play now',
  callToActionRoute: { name: 'promotions-wildcard' },
  bodyTop: 'You’ve played',
};
const game = { status: 'ELIGIBLE', promotionCode: 'GAME', content: { rewardHubTile } };

test('the game waits for the customer’s location, then for the customer, and at last says that it is over', async () => {
  const start = rootReducer(undefined, promotionsActions.receiveMerchandising({ generosityGames: game }));
  const { screen, store, navigate } = await renderInApp(<WildcardHubBanner />, {
    state: { ...start, account: { ...start.account, loginStatus: 'LOGGED_IN' } },
    dependencies: { featureFlags: createTestFlags({ FEZZA_STIMULUS: true }) },
  });
  await screen.getByRole('link', { name: 'More about Wildcard' }).click();
  expect(navigate.mock.lastCall?.slice(0, 2)).toEqual(['promotion-details', { promoCode: 'GAME' }]);

  const located = geolocationActions.locationPassed({ product: Product.SB, jwt: 'somewhere' });
  handInParts({ checkLocationAgain: () => () => store.dispatch(located) });
  await screen.getByRole('button', { name: 'Verify Location' }).click();
  await screen.getByRole('link', { name: 'Play now' }).click();
  expect(navigate.mock.lastCall?.[0]).toBe('promotions-wildcard');

  store.dispatch(promotionsActions.updateGenerosityGamesStatus('COMPLETED'));
  await expect.element(screen.getByText('You’ve played')).toBeVisible();
  await expect.element(screen.getByRole('link')).not.toBeInTheDocument();
});
