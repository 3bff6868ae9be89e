import { useEffect, useEffectEvent } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { getTabRecords } from '#/navigation/contentTabs/contentWithTabs';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateContentActions } from '../model/myBetsActions';

/** On the web site the address names the tab, so that the page shows it again when it is loaded anew. */
export function useTabOfAddress() {
  const dispatch = useStoreDispatch();
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  const content = useStateSelector(({ cache }) => cache.myBets.defaultState.content);
  const selectTab = useEffectEvent(() => {
    const named = getTabRecords(content).find(({ title }) => title === tab);
    if (isWeb && named) dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(named.id));
  });
  useEffect(() => selectTab(), []);
}
