/*
 * Hands a replaceable log function down to the region selector through a React context. Until a
 * component has called `setLogCallback`, logging throws, so an event can't get lost unnoticed.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';

export const RS_ANALYTICS_EVENT = {
  REGION_SELECTOR_VIEWED: 'Region Selector Viewed',
  REGION_SELECTOR_REGION_CLICKED: 'Region Selector Region Clicked',
  REGION_SELECTOR_FOOTER_CLICKED: 'Region Selector Footer Link Clicked',
  REGION_SELECTOR_JOIN_BUTTON_CLICKED: 'Region Selector Join Button Clicked',
} as const;
export type RSAnalyticsEvent = (typeof RS_ANALYTICS_EVENT)[keyof typeof RS_ANALYTICS_EVENT];

type LogCallback = (event: RSAnalyticsEvent) => void;

interface RSAnalytics {
  logCallback: LogCallback;
  setLogCallback(log: LogCallback): void;
}

/**
 * Undefined by default, which is how `useRSAnalytics` recognises a missing provider.
 */
const RSAnalyticsContext = createContext<RSAnalytics | undefined>(undefined);

const failUntilInstalled: LogCallback = () => {
  throw new Error('region selector analytics not yet initialized');
};

/** The selector stands before any analytics service exists: the screen around it installs how its events are logged. */
export function RSAnalyticsProvider({ children }: { children: ReactNode }) {
  // React calls a function given to `useState` to get the first value. Without the wrapper it
  // would run `failUntilInstalled` and throw on the first render.
  const [logCallback, setLog] = useState(() => failUntilInstalled);
  // A setter treats a function as an updater and would call `log` with the old callback, hence the
  // wrapper here too.
  const setLogCallback = (log: LogCallback) => setLog(() => log);
  return <RSAnalyticsContext value={{ logCallback, setLogCallback }}>{children}</RSAnalyticsContext>;
}

export function useRSAnalytics(): RSAnalytics {
  const analytics = useContext(RSAnalyticsContext);
  if (!analytics) throw new Error('useRSAnalytics must be used within a RSAnalyticsProvider');
  return analytics;
}
