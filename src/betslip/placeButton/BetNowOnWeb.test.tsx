import '#/config/platform/testPhoneBrowser';
import { expect, test, vi } from 'vitest';
import { handInParts } from '#/config/dependencies/appPart';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { BetNowSource } from '../model/betNowSource';
import { BetNow } from './BetNow';
import { PlaceBetButtonState } from './placeBetButtonState';

test.each([
  { placeBetState: PlaceBetButtonState.LOCATION_NOT_VERIFIED, title: 'Location not verified', isDisabled: true },
  { placeBetState: PlaceBetButtonState.NOT_LOGGED_IN, title: 'Log in or join to bet', isDisabled: false },
])('where no location can be checked, the button leads to the app in place of "$title"', async (state) => {
  const checkLocationAgain = vi.fn(() => () => undefined);
  handInParts({ checkLocationAgain });
  const getButton = () => ({ ...state, showProgress: false, totalToWin: 0 });
  const { screen } = await renderInApp(<BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getButton} />, {
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  await screen.getByRole('button', { name: 'You need the app to bet' }).click();
  expect(checkLocationAgain).toHaveBeenCalledOnce();
});
