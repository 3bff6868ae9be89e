import { storePageAttachments } from '#/store/content/storeAttachments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { DduiScreenState } from './screenStateTypes';

/** Markets find their records in the store: what the selected tab brings goes there. */
export function useAddScanDataToStore() {
  const dispatch = useStoreDispatch();
  return (records: DduiScreenState['pricingData']) => {
    if (Object.keys(records.sportsBookMarkets).length > 0) {
      dispatch(storePageAttachments(records));
    }
  };
}
