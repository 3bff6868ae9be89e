import { ReceiveMarketSource } from '#/store/content/contentActions';
import { storeAttachments, storePageAttachments } from '#/store/content/storeAttachments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { DduiScreenState } from './screenStateTypes';

/** Markets find their records in the store: what the selected tab brings goes there. */
export function useAddScanDataToStore() {
  const dispatch = useStoreDispatch();
  return (records: DduiScreenState['pricingData'], isHeld: boolean) => {
    if (Object.values(records).every((ofKind) => Object.keys(ofKind).length === 0)) return;
    // Of a market that has been suspended since, held content doesn't know.
    dispatch(isHeld ? storeAttachments(records, ReceiveMarketSource.Unknown) : storePageAttachments(records));
  };
}
