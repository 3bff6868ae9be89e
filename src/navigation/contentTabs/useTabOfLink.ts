import { useEffect } from 'react';
import { findTabIdByRouteTitle } from '#/pages/model/pageEntry';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useScreenRouteParams } from '../router/screenRoute';
import { type ContentKey, getTabRecords, selectTabForContent } from './contentWithTabs';

/** Opens the tab that a link names, also while the page shows another one. */
export function useTabOfLink(contentKey: ContentKey, contentId: string | number = '') {
  const dispatch = useStoreDispatch();
  const { tab, tabOfPage } = useScreenRouteParams<{ tab?: string; tabOfPage?: string }>();
  const id = String(contentId);
  const { read, selectTab } = selectTabForContent[contentKey];
  const linkedTab = tab === tabOfPage ? undefined : tab;
  const linkedTabId = useStateSelector((state) => findTabIdByRouteTitle(linkedTab, getTabRecords(read(state, id))));
  useEffect(() => {
    if (linkedTabId) dispatch(selectTab(linkedTabId, id));
  }, [dispatch, selectTab, id, linkedTabId]);
}
