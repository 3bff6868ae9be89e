import { Linking, NativeModules } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import BrazeInboxScreen from './BrazeInboxScreen';

const library = {
  subscribeToContentCardsUpdatedEvent: vi.fn(),
  getContentCards: vi.fn(),
  requestContentCardsRefresh: vi.fn(),
  logContentCardClicked: vi.fn(),
  logContentCardImpression: vi.fn(),
};
NativeModules.BrazeContentCards = library;
beforeEach(() => vi.clearAllMocks());

const offer = { id: 'offer', pc: 'classic', title: 'An offer', viewed: false };

const openInbox = (dependencies?: object) =>
  renderInApp(
    <OnlyScreen>
      <BrazeInboxScreen />
    </OnlyScreen>,
    { dependencies: { featureFlags: createTestFlags(), ...dependencies } },
  );

test('an inbox that can’t be had can be tried again, and tells how far the customer got', async () => {
  vi.spyOn(console, 'error').mockReturnValue(undefined);
  library.getContentCards.mockRejectedValueOnce(new Error('No store')).mockResolvedValue([offer, { id: 'control' }]);
  const { screen, log } = await openInbox();
  await screen.getByRole('button', { name: 'Try again' }).click();
  await expect.element(screen.getByLabelText('Promotion 1 of 2, An offer')).toBeVisible();
  await vi.waitFor(() => expect(library.logContentCardImpression).toHaveBeenCalledTimes(2));

  await screen.unmount();
  expect(log.mock.lastCall?.[1]()).toMatchObject({
    gaEventAction: 'closed inbox',
    gaEventLabel: '0',
    hasUserScrolled: false,
    totalNotifications: 2,
    inboxVersion: 'SB-V2',
  });
});

test('only control cards are an empty inbox', async () => {
  library.getContentCards.mockResolvedValue([{ id: 'control' }, { id: 'seen', viewed: true }]);
  const { screen } = await openInbox();
  await expect.element(screen.getByText('You haven’t received any new notifications')).toBeVisible();
  expect(library.logContentCardImpression).toHaveBeenCalledExactlyOnceWith([
    expect.objectContaining({ id: 'control' }),
  ]);
});

test('cards lead into the app, to a web page or outside, and never run what an address says', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
  const links = {
    page: 'https://sportsbook.quorvel.example/live',
    help: 'https://help.quorvel.example/',
    outside: 'https://elsewhere.example/',
    script: 'javascript:alert(1)',
  };
  library.getContentCards.mockResolvedValue(
    Object.entries(links).map(([id, url]) => ({ id, pc: 'classic', title: id, url, openURLInWebView: id === 'help' })),
  );
  const navigate = vi.fn();
  const router = {
    router: { navigate, getState: () => undefined, subscribe: () => () => undefined },
    internalNavigationForUrl: (url: string) => (url === links.page ? { name: RouteNames.LIVE, params: {} } : null),
  };
  const { screen } = await openInbox({ router });
  for (const id of Object.keys(links)) await screen.getByRole('link', { name: id }).click();
  expect(library.logContentCardClicked.mock.calls.flat()).toEqual(Object.keys(links));
  expect(navigate.mock.calls).toEqual([
    [RouteNames.LIVE, {}],
    [RouteNames.WEB_VIEW_MODAL, { uri: links.help }],
  ]);
  expect(openURL).toHaveBeenCalledExactlyOnceWith(links.outside);
});
