import { ageOf } from '#/config/dates/pastTime';

const BACKGROUND_LIMIT_IN_MS = 60 * 60 * 1000;

interface ReturnToForeground {
  /** When the app went to the background. */
  backgroundTimestamp: number | null;
  isInBackground: boolean;
  setAppRegion(region: null): void;
  checkAppData(isInitialLoad: boolean): unknown;
}

/** After more than an hour the customer may have travelled: the region is found out anew. Before, the session goes on. */
export function handleActive({ backgroundTimestamp, isInBackground, setAppRegion, checkAppData }: ReturnToForeground) {
  if (backgroundTimestamp !== null && ageOf(backgroundTimestamp) > BACKGROUND_LIMIT_IN_MS) setAppRegion(null);
  else if (isInBackground) void checkAppData(false);
}
