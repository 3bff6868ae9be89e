/*
 * Tests the load tracker without React, with mocks for sending the start time and for ending the
 * start. Flags are given as a plain list, and rendering is imitated by calling the tracker's
 * callbacks.
 */
import { expect, test, vi } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createHomeLoadTracker } from './useTrackHomePageLoad';

const PAGE = Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_HOME_PAGE_LOAD_TRACKING;
const MARKET = Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_HOME_PAGE_FIRST_MARKET_LOAD_TRACKING;

function track(...flagsOn: Flag[]) {
  const [send, onStartOver] = [vi.fn(), vi.fn()];
  const tracker = createHomeLoadTracker((flag) => flagsOn.includes(flag), onStartOver, send);
  // Only a MarketLayout item is given onRendered, so this goes the way of a real one.
  const drawMarket = () => (tracker.transformHomePageItem({ component: 'MarketLayout' }).onRendered as () => void)();
  return { ...tracker, send, onStartOver, drawMarket };
}
/**
 * A timer fires after the promise callbacks already queued, and the tracker sends from such a
 * callback.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test('the start ends once: with the page, or with its first market where that is measured', async () => {
  const ofPage = track(PAGE);
  ofPage.onHomePageInitialRender();
  await settle();
  expect(ofPage.send).toHaveBeenCalledOnce();

  const ofMarket = track(PAGE, MARKET);
  ofMarket.onHomePageInitialRender();
  await settle();
  expect(ofMarket.send).not.toHaveBeenCalled();
  // Drawn twice, as a page has several markets; it must still send once.
  ofMarket.drawMarket();
  ofMarket.drawMarket();
  await settle();
  expect(ofMarket.send).toHaveBeenCalledOnce();
});

test('the first press on a tab ends it at once', async () => {
  const { handleScreenContextAction, drawMarket, send } = track(PAGE, MARKET);
  handleScreenContextAction({ type: 'receiveTabBarDataAction' });
  expect(send).not.toHaveBeenCalled();
  handleScreenContextAction({ type: 'tabBarClickAction' });
  // No settling before this: a press sends without waiting for a span.
  expect(send).toHaveBeenCalledOnce();
  drawMarket();
  await settle();
  expect(send).toHaveBeenCalledOnce();
});
