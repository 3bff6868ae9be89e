import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useLogScreenParam } from '#/analytics/screens/screenParamHooks';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { createScreenStateHolder, type OnScreenAction } from './createScreenStateHolder';
import type { DduiScreenState } from './screenStateTypes';
import { useAddScanDataToStore } from './useAddScanDataToStore';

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
