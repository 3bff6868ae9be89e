/*
 * Browser tests of the session clock, the refresh of the server's time, the list footer and the
 * headers. They share one prepared store state, in which a session begun at eleven meets a server
 * time of noon. Timers are faked and moved on by hand, so the clock ticks only when a test lets
 * seconds pass. Requests go to mocks made anew by `surroundings`, which the tests count to see who
 * was asked for the time.
 */
import { act } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Flag } from '#/config/flags';
import { HostType } from '#/config/environment/hostTypes';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import type { ConfigContextValue } from '#/config/staticConfig/staticConfigTypes';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { setServerTime } from '#/store/session/sessionActions';
import { renderInApp } from '#/testing/renderInApp';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Logos } from '../headers/Logos';
import { appStateActions, QVAppStateStatus } from '../model/appStateSlice';
import { ResponsibleGamingHeader } from './ResponsibleGamingHeader';
import { ResponsibleGamingListFooter } from './ResponsibleGamingListFooter';
import { ServerTimeOrchestration } from './useServerTimeRefresh';
import { useSessionDuration } from './useSessionDuration';

/**
 * With the session created at 11:00, this makes the clock start at 01:00:00.
 */
const NOON = '2026-09-10T12:00:00.000Z';
/**
 * The reducer's own start values fill the slices that these tests don't set.
 */
const initial = rootReducer(undefined, { type: 'test' });
/** Can be drawn: a picture that can't is taken away again. */
const picture = (name: string) => `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" id="${name}"/>`;
/**
 * Twice as wide as high, so a logo drawn 36 high has to be 72 wide.
 */
const image = (name: string) => ({ 'url@1x': picture(name), width: 100, height: 50 });
/**
 * The names tell source and variant apart in the drawn markup: `logoOf('store')` holds
 * `storelight` and `storedark0`.
 */
const logoOf = (name: string) => ({ imageEntity: { light: image(`${name}light`), dark: image(`${name}dark0`) } });

/**
 * The second entry of the message has no `copy` on purpose: the renderer must leave it out.
 */
const state = {
  ...initial,
  session: { ...initial.session, sportsbookRegion: 'NJ', serverTime: Date.parse(NOON) },
  account: {
    ...initial.account,
    loginStatus: 'LOGGED_IN',
    session: { created: new Date('2026-09-10T11:00:00.000Z'), priorSessionTime: '2026-09-01T08:00:00.000Z' },
  },
  static: {
    ...initial.static,
    states: {
      NJ: {
        code: 'NJ',
        name: 'New Jersey',
        version: '2',
        responsibleGamingLogo: logoOf('store'),
        responsibleGamingMessage: { detail: [{ copy: 'Call <b>1-800-GAMBLER</b>' }, { text: 'of another form' }] },
      },
    },
  },
} as unknown as RootState;

/** The connection-info operation with answers of the given dates. */
function surroundings(flags: string[] = [], serverTime?: string) {
  // Answers at once. Without `serverTime` it stands for an answer that brings no date.
  const fetch = vi.fn(() => ({ promise: Promise.resolve({ ip: '', serverTime }), cancelToken: { cancel: vi.fn() } }));
  const updateServerTime = vi.fn();
  const dependencies = {
    featureFlags: { get: (flag: string) => flags.includes(flag) },
    accountManager: { updateServerTime },
    methods: { [HostType.ACCOUNT_API]: { getConnectionInfo: { fetch } } },
  };
  return { dependencies, fetch, updateServerTime };
}

/**
 * Joins both ways of asking for the time: `useSessionDuration` brings the request of each minute,
 * `ServerTimeOrchestration` the one on coming back to the app.
 */
const Clock = () => (
  <>
    <ServerTimeOrchestration />
    <Text testID="clock">{useSessionDuration()}</Text>
  </>
);

beforeEach(() => {
  // Only these timers are faked; `Date` and promises stay real, so awaited work still finishes
  // while the seconds stand still.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
});
afterEach(async () => {
  vi.useRealTimers();
  // The test of the strip begins on a small display and ends on a wide one, so the size is set
  // back for whatever runs next.
  await page.viewport(390, 844);
});

/** Does the work and lets React finish what follows from it. */
async function settle(work: () => unknown) {
  // React expects this global to be true during `act`. Left on, it would bring warnings about
  // updates that happen outside, such as those while an assertion polls.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  await act(async () => void (await work()));
  vi.unstubAllGlobals();
}

/** Each second starts the timer of the next. */
async function pass(seconds: number) {
  // A single jump of 3000 ms would not give three ticks: the next timeout is set in an effect,
  // after React has drawn the tick before.
  for (let second = 0; second < seconds; second += 1) await settle(() => vi.advanceTimersByTimeAsync(1000));
}

test('the session clock ticks in front, stands still behind, and follows the server', async () => {
  const { dependencies, fetch } = surroundings();
  const { screen, store } = await renderInApp(<Clock />, { state, dependencies });
  const shown = () => screen.getByTestId('clock').element().textContent;
  expect(shown()).toBe('01:00:00');
  await pass(3);
  expect(shown()).toBe('01:00:03');

  // Leaving the front clears the pending timeout, so the five seconds that follow add nothing to
  // 01:00:03.
  await settle(() => store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND)));
  await pass(5);
  expect(shown()).toBe('01:00:03');
  // Only eight seconds have passed, short of the minute, and going to the background asks for
  // nothing.
  expect(fetch).not.toHaveBeenCalled();
  await settle(() => store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE)));
  // Coming back asks at once. This answer has no date, so the new time is dispatched by hand
  // below.
  expect(fetch).toHaveBeenCalledOnce();
  await settle(() => store.dispatch(setServerTime('2026-09-10T12:30:00.000Z')));
  // From 11:00 to 12:30 by the server; the three seconds counted locally are replaced, not added.
  expect(shown()).toBe('01:30:00');
});

test('once a minute the time is asked for; an answer without a date changes nothing', async () => {
  const { dependencies, fetch } = surroundings();
  const { store } = await renderInApp(<Clock />, { state, dependencies });
  // One second short of the 60,000 ms interval; the next second completes it.
  await pass(59);
  expect(fetch).not.toHaveBeenCalled();
  await pass(1);
  expect(fetch).toHaveBeenCalledOnce();
  // Still noon after a minute of ticking: ticks live in the component's own state, and the store
  // changes only with an answer that has a date.
  expect(store.getState().session.serverTime).toBe(Date.parse(NOON));

  // New mocks keep the requests of the first clock out of this count. With the flag on, the
  // shell's account module is asked and the account service is not.
  const shell = surroundings([Flag.FERNOS_NEW_SERVER_TIME]);
  await renderInApp(<Clock />, { state, dependencies: shell.dependencies });
  await pass(60);
  expect([shell.updateServerTime.mock.calls.length, shell.fetch.mock.calls.length]).toEqual([1, 0]);
});

test('the end of a list: logo of the store or of the configuration, message, session on request', async () => {
  // Present in both halves of the test, so the first half also shows that the configured logo is
  // ignored while the flag is off.
  const configuration = { config: { static: { stateLogos: { rgLogo: logoOf('config') } } } };
  const footer = (showSession: boolean) => (
    <ConfigContext value={configuration}>
      <ResponsibleGamingListFooter showSession={showSession} />
    </ConfigContext>
  );
  const { dependencies } = surroundings();
  const { screen, navigate } = await renderInApp(footer(true), { state, dependencies });
  // The duration can be matched to the second because the faked timers hold the clock still while
  // the assertion waits.
  await expect.element(screen.getByText(/^Last login: Sep 1, 2026.* \| Session time: 01:00:00$/)).toBeVisible();
  // The whole text is compared: `<b>` must work as markup, and the entry without `copy` must leave
  // no trace.
  expect(screen.getByTestId('responsible-gaming-message').element().textContent).toBe('Call 1-800-GAMBLER');
  await expect.poll(() => screen.getByTestId('rg-logo-footer').element().innerHTML).toContain('storedark0');
  // The picture measures 100 by 50, so a height of 36 gives 36 × 100 / 50 = 72.
  expect(screen.getByTestId('rg-logo-footer').element().getBoundingClientRect()).toMatchObject({
    width: 72,
    height: 36,
  });
  await screen.getByRole('link', { name: 'Responsible Gaming' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe('responsible-gaming');
  // Taken away so that the second footer is the only one on the page.
  await screen.unmount();

  const flagged = surroundings([Flag.ZEP_ENABLE_RG_LOGO_SPORTSBOOK_CONFIG]);
  const { screen: other } = await renderInApp(footer(false), { state, dependencies: flagged.dependencies });
  await expect.poll(() => other.getByTestId('rg-logo-footer').element().innerHTML).toContain('configdark0');
  // The state still holds a login; it is `showSession` that keeps the line away.
  expect(other.getByText(/Last login/).elements()).toHaveLength(0);
});

test('where an operator has emptied the logo, the header does without it', async () => {
  const { dependencies } = surroundings([Flag.ZEP_ENABLE_RG_LOGO_SPORTSBOOK_CONFIG]);
  // The logo is there but has no `imageEntity`, so reading a variant from it must give undefined
  // and not throw.
  const emptied = { config: { static: { stateLogos: { rgLogo: {} } } } } as ConfigContextValue;
  const header = (
    <ConfigContext value={emptied}>
      <Logos />
    </ConfigContext>
  );
  const { screen } = await renderInApp(header, { state, dependencies });
  await expect.element(screen.getByRole('link')).toBeVisible();
});

test('the strip at the top is for wide pages', async () => {
  const { dependencies } = surroundings();
  const { screen } = await renderInApp(<ResponsibleGamingHeader />, { state, dependencies });
  // The starting width counts as small, where the strip returns null.
  expect(screen.container.textContent).toBe('');
  // Nothing is rendered anew by the test: the component itself has to notice the wider display.
  await page.viewport(1200, 800);
  await expect.element(screen.getByText(/Last login/)).toBeVisible();
});
