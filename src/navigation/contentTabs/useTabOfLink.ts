import { useEffect, useRef } from 'react';
import { findTabIdByRouteTitle } from '#/pages/model/pageEntry';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useScreenRouteParams } from '../router/screenRoute';
import { type ContentKey, getTabRecords, selectTabForContent } from './contentWithTabs';

/**
 * Opens the tab that a link names, also where the page shows another one. Tab bars tell the route their titles, too,
 * always after the tab was selected: a link is what changes the route while that and the selection are in step.
 */
export function useTabOfLink(contentKey: ContentKey, contentId: string | number = '') {
  const dispatch = useStoreDispatch();
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  const id = String(contentId);
  const { read, selectTab } = selectTabForContent[contentKey];
  const selectedTabId = useStateSelector((state) => read(state, id)?.selectedTab);
  const namedTabId = useStateSelector((state) => findTabIdByRouteTitle(tab, getTabRecords(read(state, id))));
  const last = useRef<{ namedTabId?: string; isInStep: boolean }>({ isInStep: true });
  useEffect(() => {
    const isOfLink = last.current.isInStep && namedTabId !== last.current.namedTabId;
    last.current = { namedTabId, isInStep: !namedTabId || isOfLink || namedTabId === selectedTabId };
    if (isOfLink && namedTabId) dispatch(selectTab(namedTabId, id));
  }, [dispatch, selectTab, id, namedTabId, selectedTabId]);
}
