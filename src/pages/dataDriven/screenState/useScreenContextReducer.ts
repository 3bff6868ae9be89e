import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useLogScreenParam } from '#/analytics/screens/screenParamHooks';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ReceiveMarketSource } from '#/store/content/contentActions';
import { storeAttachments, storePageAttachments } from '#/store/content/storeAttachments';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { createScreenStateHolder, type OnScreenAction } from './createScreenStateHolder';
import type { DduiScreenState } from './screenStateTypes';

/** Markets find their records in the store: what the selected tab brings goes there. */
function useAddScanDataToStore() {
  const dispatch = useStoreDispatch();
  return (records: DduiScreenState['pricingData'], isHeld: boolean) => {
    if (Object.values(records).every((ofKind) => Object.keys(ofKind).length === 0)) return;
    // Of a market that has been suspended since, held content doesn't know.
    dispatch(isHeld ? storeAttachments(records, ReceiveMarketSource.Unknown) : storePageAttachments(records));
  };
}

/** The page's state and the functions that change it; those stay the same for the life of the screen. */
export function useScreenContextReducer(initialState: DduiScreenState, onAction?: OnScreenAction) {
  const { analytics } = useDependencies();
  const logScreenParam = useLogScreenParam();
  const addScanDataToStore = useAddScanDataToStore();
  const [holder] = useState(() => createScreenStateHolder(initialState));
  const state = useSyncExternalStore(holder.subscribe, holder.getState);
  useLayoutEffect(() => holder.connect({ analytics, logScreenParam }, onAction, addScanDataToStore));
  const { dispatch, getSingleCollapsibleData, updateSingleCollapsibleData } = holder;
  return { state, dispatch, getSingleCollapsibleData, updateSingleCollapsibleData };
}
