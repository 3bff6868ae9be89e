/*
 * Measures how long the app's start takes up to the home page and reports it once. The tracker's
 * callbacks are handed to the page: the first render, a drawn market and the customer's actions
 * all lead to the same guarded send. The hook ties the tracker to the store and flags, and also
 * ends the start when the router shows another route.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { sendAppStartTimeDD } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { endStart } from '#/navigation/model/appStateSlice';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { AppStartTimeSpans, TimestampModule } from '#/shell/timestampModule';
import type { ScreenAction } from '../dataDriven/screenState/actionMap';
import type { DataDrivenUiItem } from '../dataDriven/screenState/screenStateTypes';

type IsOn = (flag: Flag) => boolean;

/**
 * The app's start ends with the home page's first market, or with the customer's first step if that is sooner. What is
 * measured of it may end with the page.
 */
export function createHomeLoadTracker(
  isOn: IsOn,
  onStartOver: () => void,
  sendAppStartTime: () => unknown = sendAppStartTimeDD,
) {
  // Flags are read at each call, so a value that changes after the tracker was made still counts.
  const isPageTracked = () => isOn(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_HOME_PAGE_LOAD_TRACKING);
  const isMarketTracked = () => isOn(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_HOME_PAGE_FIRST_MARKET_LOAD_TRACKING);
  let isPageDone = false;
  let isMarketDone = false;
  let isSent = false;

  function send() {
    // Page, market and leaving can all get here; the first one wins.
    if (isSent) return;
    isSent = true;
    void sendAppStartTime();
  }
  // A failed span becomes undefined, so the send that follows it still happens.
  const end = (span: AppStartTimeSpans) => Promise.resolve(TimestampModule.endChildSpan(span)).catch(() => undefined);

  function onFirstMarketRendered() {
    // Comes before the checks, because the start must end even where nothing is measured. Each
    // market drawn calls it again.
    onStartOver();
    if (!isPageTracked() || isSent || isMarketDone) return;
    // Set before the span has ended, so a second market drawn meanwhile doesn't end it again.
    isMarketDone = true;
    void end(AppStartTimeSpans.HOME_PAGE_FIRST_MARKET_LOAD).then(send);
  }
  function leave() {
    onStartOver();
    send();
  }
  return {
    leave,
    onHomePageInitialRender() {
      if (!isPageTracked() || isSent || isPageDone) return;
      isPageDone = true;
      // With the market measured too, the page ends just its own span and leaves the sending to
      // the market.
      void end(AppStartTimeSpans.HOME_PAGE_LOAD).then(() => !isMarketTracked() && send());
    },
    transformHomePageItem: (item: DataDrivenUiItem): DataDrivenUiItem =>
      item.component === 'MarketLayout' ? { ...item, onRendered: onFirstMarketRendered } : item,
    handleScreenContextAction({ type }: Pick<ScreenAction, 'type'>) {
      if (type !== 'pillBarClickAction' && type !== 'tabBarClickAction') return;
      isPageDone = true;
      isMarketDone = true;
      leave();
    },
  };
}

export function useTrackHomePageLoad() {
  const { featureFlags, store } = useDependencies();
  // The initialiser runs once per mount, so what is done and sent survives re-renders.
  const [tracker] = useState(() =>
    createHomeLoadTracker(
      (flag) => featureFlags.get(flag),
      () => store.dispatch(endStart()),
    ),
  );
  // At the app's start the first page may be drawn before the router knows where it is.
  const isElsewhere = useRouterSelector((state) => state !== null && state.route.name !== RouteNames.HOME);
  const leave = useEffectEvent(() => tracker.leave());
  useEffect(() => {
    if (isElsewhere) leave();
  }, [isElsewhere]);
  return tracker;
}
