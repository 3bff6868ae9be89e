/*
 * Presses a share button in a browser while the app's own screen for sharing is off, and follows
 * both ways on: the browser's dialog, or an alert that offers the link to copy. `share` prepares
 * the navigator, a logged-in customer and the short link, presses, and waits for the report of the
 * press. Each test then checks what comes after it.
 */
import { Share } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { accountReducer } from '#/account/model/accountSlice';
import { BetModule, EventNames } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { HostType } from '#/config/environment/hostTypes';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { alertActions } from '#/navigation/model/alertSlice';
import { renderInApp } from '#/testing/renderInApp';
import { useShareBet } from './useShareBet';

const selections = [{ marketId: '7.1', externalMarketId: '1.20', selectionId: 7 }];

/**
 * A hook needs a component around it. The button is drawn even while `share` is absent, and a
 * press does nothing then.
 */
function ShareButton() {
  const { share } = useShareBet({
    betId: '12',
    module: BetModule.MYBETS,
    tab: 'ACTIVE',
    selections,
    isShareable: true,
    buildPreview: () => undefined,
  });
  return <Button text="Share" onInteraction={() => share?.()} />;
}

/**
 * Resolved from the start, so that no test waits for a network.
 */
const shortened = Promise.resolve({ url: 'https://s.example/1', shareCode: '1' });

/** A browser in which the app doesn't show its own ways to share; presses the button. */
async function share(browser: { hasShareDialog: boolean }) {
  // The real navigator becomes the prototype, so that its members can still be found and only
  // `share` is added. That is enough for hasShareDialog, which merely looks for the name. The
  // other case counts on a browser that has no `share` itself.
  if (browser.hasShareDialog) vi.stubGlobal('navigator', Object.assign(Object.create(navigator), { share: vi.fn() }));
  // No reducer knows the empty action type, so this yields the initial state; only the login and
  // the user are changed below.
  const account = accountReducer(undefined, { type: '' });
  const { screen, store, log } = await renderInApp(<ShareButton />, {
    state: { account: { ...account, loginStatus: 'LOGGED_IN', user: { userId: 'ann' } as never } },
    dependencies: {
      featureFlags: createTestFlags(),
      methods: { [HostType.SHARE_BET]: { getShortenURL: () => ({ promise: shortened, cancelToken: {} }) } },
    },
  });
  await screen.getByRole('button', { name: 'Share' }).click();
  // A function, not a list: each poll has to read the calls anew.
  const events = () => log.mock.calls.map(([event]) => event);
  // This report follows the promise of the short link, so it isn't there yet when the click
  // returns.
  await expect.poll(events).toContain(EventNames.SOCIAL_SHARE_LINK_CLICKED);
  return { store, log, events };
}

// Otherwise the `share` added for the dialog would still be found by the test that needs a browser
// without one.
beforeEach(() => void vi.unstubAllGlobals());

test.each([
  ['has passed the link on', () => Promise.resolve(undefined as never), EventNames.SOCIAL_SHARE_LINK_SHARED],
  ['was left by the customer', () => Promise.reject(new DOMException('', 'AbortError')), undefined],
  ['could not open', () => Promise.reject(new Error('No')), EventNames.SOCIAL_SHARE_LINK_SHARE_FAILED],
])('reports say what became of a browser’s dialog that %s', async (_name, outcome, event) => {
  // Set up before the press, as the dialog opens without any further step of the test.
  const dialog = vi.spyOn(Share, 'share').mockImplementation(outcome);
  const { events } = await share({ hasShareDialog: true });
  await expect.poll(() => dialog.mock.lastCall?.[0].message).toContain('https://s.example/1');
  // Lets the promise handlers of the outcome run. Without this turn an unwanted report could come
  // after the comparison and go unnoticed.
  await new Promise((resolve) => setTimeout(resolve));
  const { SOCIAL_SHARE_LINK_SHOWN: shown, SOCIAL_SHARE_LINK_CLICKED: clicked } = EventNames;
  // Compares the whole list: a customer who leaves the dialog gives just "shown" and "clicked".
  expect(events()).toEqual([shown, clicked, ...(event ? [event] : [])]);
});

test('without such a dialog the customer copies the link', async () => {
  const { store, log } = await share({ hasShareDialog: false });
  const dialogs = () => store.getState().alert.dialogQueue.map(({ id }) => id);
  // The fixed prefix and the bet's id, "12".
  const dialogId = 'DIALOG_ID_SHARE_MY_BETS_URL12';
  await expect.poll(dialogs).toEqual([dialogId]);
  const write = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValueOnce();
  // Takes the place of a press on the alert's button that copies.
  store.dispatch(alertActions.actionAlert({ dialogId, buttonId: 'positive' }));
  // These are the details of the button, so they hold the `tab` but no hash of the markets.
  const details = { eventCategory: 'sportsbook', eventLabel: expect.any(String), betId: '12', tab: 'ACTIVE' };
  await expect
    .poll(() => log.mock.lastCall)
    .toEqual([EventNames.SOCIAL_SHARE_LINK_COPIED, { ...details, module: BetModule.MYBETS }]);
  expect(write).toHaveBeenCalledWith('https://s.example/1');
});
