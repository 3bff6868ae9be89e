/*
 * Mounts the hook in the app, moves from route to route and reads the quick action mode from the
 * store after each move. All steps share one store and start from the mode that the step before
 * has left, so their order matters.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { staticActions } from '#/store/static/staticSlice';
import { renderInApp } from '#/testing/renderInApp';
import { goTo } from '#/testing/goTo';
import { useObpFastBet } from './useObpFastBet';

function FastBetWatcher() {
  useObpFastBet();
  return null;
}

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * For a mode that must stay as it is: a poll would pass at once, before the hook's effects had a
 * chance to change it.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, 30));

test('the fast bet is the bet builder’s on its pages, and leaves other screens’ modes alone', async () => {
  goTo(RouteNames.HOME);
  const { store } = await renderInApp(<FastBetWatcher />, {
    dependencies: { featureFlags: createTestFlags({ [Flag.ZEP_ENABLE_KELVORA_TAB]: true }) },
  });
  const mode = () => store.getState().betslip.quickActionMode;
  store.dispatch(betslipActions.setQuickActionMode(QuickActionMode.BAB));
  // These params name no event, so the event key is empty and the hook leaves BAB in place even on
  // this route.
  goTo(RouteNames.KELVORA);
  await pause();
  expect(mode()).toBe(QuickActionMode.BAB);
  goTo('event', { eventName: 'bears-at-lions-33891', obpExperience: 'nfl' });
  await expect.poll(mode).toBe(QuickActionMode.OBP_FAST_BET);
  goTo(RouteNames.HOME);
  await expect.poll(mode).toBe(QuickActionMode.FAST_BET);
  // The key is in lower case while the tab below is called 'Kelvora': the title has to be
  // formatted before the lookup finds it.
  const supportedRouteTabs = { [RouteNames.EVENT]: { kelvora: 'Kelvora' } };
  store.dispatch(staticActions.reduceNavDataSuccess({ OBP_CONTEXT: { supportedRouteTabs } }));
  goTo(RouteNames.EVENT, { eventName: 'bears-at-lions-33891', tab: 'Kelvora' });
  await expect.poll(mode).toBe(QuickActionMode.OBP_FAST_BET);
  goTo(RouteNames.EVENT, { eventName: 'bears-at-lions-33891', tab: 'Game Lines' });
  await expect.poll(mode).toBe(QuickActionMode.FAST_BET);
  // The search remembers the mode that it was opened in.
  store.dispatch(betslipActions.setQuickActionMode(QuickActionMode.OBP_FAST_BET));
  await expect.poll(mode).toBe(QuickActionMode.FAST_BET);
});
