import { receiveCompetitionRecords, receiveEventRecords, receiveMarkets } from '#/store/content/contentActions';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { DduiScreenState } from './screenStateTypes';

/** Markets find their records in the store: what the selected tab brings goes there. */
export function useAddScanDataToStore() {
  const dispatch = useStoreDispatch();
  return ({ competitions, events, sportsBookMarkets }: DduiScreenState['pricingData']) => {
    if (Object.keys(sportsBookMarkets).length === 0) return;
    dispatch(receiveCompetitionRecords({ competitions }));
    dispatch(receiveEventRecords({ events }));
    dispatch(receiveMarkets({ markets: sportsBookMarkets, marketsIdsToRemove: [] }));
  };
}
