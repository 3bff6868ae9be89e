import { expect, test } from 'vitest';
import type { GeolocationError } from '#/account/model/geolocationSlice';
import { SecondPressGuard } from '#/design-system/layers/SecondPressGuard';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { saveBetActions } from '#/my-bets/model/savedBetsSlice';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { renderInApp } from '#/testing/renderInApp';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { AlertBannerContainer } from './AlertBannerContainer';

const start = rootReducer(undefined, { type: 'start' });
const loggedIn: Partial<RootState> = { account: { ...start.account, loginStatus: 'LOGGED_IN' } };
const offline: Partial<RootState> = { appState: { ...start.appState, networkStatus: 'OFFLINE' } };
const betSaved: Partial<RootState> = { savedBets: { ...start.savedBets, showSavedBetsBanner: true } };
/** Kind 0 is a success. */
const revamp = (kind: number): Partial<RootState> => ({
  savedBetsRevamp: { ...start.savedBetsRevamp, bannerState: { kind, id: 1 } },
});
const notLocated = (...retries: boolean[]): Partial<RootState> => ({
  geolocation: {
    ...start.geolocation,
    status: 'Errored',
    errors: retries.map((retry): GeolocationError => ({ type: 'rejection', retry })),
  },
});

test.each<[expected: string, isPreLive: boolean, ...states: Partial<RootState>[]]>([
  ['No internet connection', true, offline, notLocated(true)],
  ['Betting will be available on December 1', true, loggedIn, notLocated(true)],
  ['We couldn’t verify your locationFind out why', false, loggedIn, notLocated(true), betSaved],
  ['You can’t bet from where you areFind out why', false, loggedIn, notLocated(true, false)],
  ['Bet savedView', false, loggedIn, notLocated(), betSaved, revamp(2)],
  ['Bet savedView', false, loggedIn, revamp(0)],
  ['Selection not deleted — try again', false, loggedIn, revamp(5)],
  ['', false, notLocated(true), betSaved],
  ['', false, loggedIn],
  [
    '',
    false,
    {
      appState: { ...start.appState, networkStatus: 'OFFLINE', uiConfig: { hideTabBar: false, hideAlertBanner: true } },
    },
  ],
])('the banner says "%s"', async (expected, isPreLive, ...states) => {
  const { screen } = await renderInApp(<AlertBannerContainer />, {
    state: Object.assign({}, start, ...states),
    dependencies: { featureFlags: { get: () => isPreLive }, config: {} },
  });
  expect(screen.container.textContent).toBe(expected);
});

test('a region may have a day of its own on which betting begins', async () => {
  const states = { OH: { message: 'Betting begins on Jan 15th', betButtonMessage: 'Jan 15th' } };
  const { screen } = await renderInApp(<AlertBannerContainer />, {
    state: { ...start, session: { ...start.session, sportsbookRegion: 'OH' } },
    dependencies: {
      featureFlags: { get: () => true },
      config: { preLiveStateLaunch: { prod: ['OH'], test: ['OH'], states } },
    },
  });
  await expect.element(screen.getByText('Betting begins on Jan 15th')).toBeVisible();
});

test('the news of a saved bet leads to the saved bets', async () => {
  const { screen, navigate } = await renderInApp(<AlertBannerContainer />, {
    state: { ...start, ...loggedIn, ...betSaved },
    dependencies: { featureFlags: { get: () => false } },
  });
  await screen.getByRole('button', { name: 'View' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe('my-bets-tab');
});

function Bookmark() {
  const dispatch = useStoreDispatch();
  return (
    <Touchable
      accessibilityRole="button"
      height={44}
      onInteraction={() => dispatch(saveBetActions.showBetWasSaved(true))}
    >
      <Text>Save</Text>
    </Touchable>
  );
}

test('who presses twice to save a bet is not led away by the banner that moves in under the finger', async () => {
  const { screen, navigate } = await renderInApp(
    <SecondPressGuard>
      <Column fill>
        <AlertBannerContainer />
        <Bookmark />
      </Column>
    </SecondPressGuard>,
    { state: { ...start, ...loggedIn }, dependencies: { featureFlags: { get: () => false } } },
  );
  await screen.getByRole('button', { name: 'Save' }).dblClick();
  await expect.element(screen.getByRole('button', { name: 'View' })).toBeVisible();
  expect(navigate).not.toHaveBeenCalled();
});
