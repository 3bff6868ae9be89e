import { type RefObject, useImperativeHandle } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import { ContentRoutes } from '../screenState/pageVocabulary';
import { onTabClick } from './tabPresses';

/** Seconds. The legs of a group build come anew by themselves. */
const LEGS_POLLING_INTERVAL = 300;

export type ShowFirstTab = () => void;

/** For the screen around the page of a group build: the way to its first tab, which holds the legs. */
export function FirstTabHandle({ handle }: { handle: RefObject<ShowFirstTab | null> }) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const dataDrivenUiKey = useScreenRouteKey();
  const { state, dispatch: screenContextDispatch } = useDduiScreenContext();
  const { tabBarData } = state;
  useImperativeHandle(handle, () => () => {
    const [first] = tabBarData?.tabs ?? [];
    if (!first) return;
    const options = {
      getDataDrivenContent: methods[HostType.GATEWAY_BASE_URL].getDataDrivenContent,
      endpoint: ContentRoutes.PASS_THE_LEG_TAB_BAR,
      tabBarId: tabBarData?.tabBarId,
      screenContextDispatch,
      dispatch,
      index: 0,
      dataDrivenUiKey,
      pollingInterval: LEGS_POLLING_INTERVAL,
      shouldFetchAllTabs: true,
    };
    onTabClick(options, { selectedTabId: first.id, tabBarData });
  });
  return null;
}
