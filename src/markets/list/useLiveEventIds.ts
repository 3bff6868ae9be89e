import { createSelector } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { getMarkets } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** The games of a list whose scores are needed. Some begin while the customer looks at them. */
export function useLiveEventIds(marketIds: readonly string[], liveFromTheStart: readonly number[]): number[] {
  const getLiveEventIds = useMemo(
    () =>
      createSelector(getMarkets, (markets) => {
        const inPlay = marketIds.flatMap((id) => (markets[id]?.inPlay === true && markets[id].eventId) || []);
        return [...new Set([...liveFromTheStart, ...inPlay])];
      }),
    [marketIds, liveFromTheStart],
  );
  return useStateSelector(getLiveEventIds, shallowEqual);
}
