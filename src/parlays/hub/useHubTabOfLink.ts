import { useEffect, useRef } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getSelectedTabTitle } from '../model/parlayHubSelectors';
import { isTitle, parlayHubActions } from '../model/parlayHubSlice';

/**
 * Opens the tab that a link names, also while the hub shows another one. The tab bar tells the route its titles, too,
 * always after the tab was selected: a link is what changes the route while that and the selection are in step.
 */
export function useHubTabOfLink() {
  const dispatch = useStoreDispatch();
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  const title = useStateSelector(getSelectedTabTitle);
  const last = useRef<{ tab?: string; isInStep: boolean }>({ isInStep: true });
  useEffect(() => {
    const isOfLink = last.current.isInStep && tab !== last.current.tab;
    last.current = { tab, isInStep: isTitle(title, tab) };
    if (isOfLink && tab) dispatch(parlayHubActions.selectTabByTitle(tab));
  }, [dispatch, tab, title]);
}
