import { useEffect } from 'react';
import { findTabIdByRouteTitle } from '#/pages/model/pageEntry';
import { mapTabTitleToLiveIfInPlay } from '#/store/content/tabbedContent';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useScreenRouteParams } from '../router/screenRoute';
import { type ContentKey, getTabRecords, selectTabForContent } from './contentWithTabs';

/** Opens the tab that a link names, also where the page has shown another one. */
export function useTabOfLink(contentKey: ContentKey, contentId: string | number = '') {
  const dispatch = useStoreDispatch();
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  const id = String(contentId);
  const linkedTabId = useStateSelector((state) => {
    const tabs = getTabRecords(selectTabForContent[contentKey].read(state, id));
    // The page itself tells the route the titles of its tabs, and those are open.
    const isOwn = tabs.some(({ title }) => mapTabTitleToLiveIfInPlay(title) === tab);
    return isOwn ? undefined : findTabIdByRouteTitle(tab, tabs);
  });
  useEffect(() => {
    if (linkedTabId) dispatch(selectTabForContent[contentKey].selectTab(linkedTabId, id));
  }, [dispatch, contentKey, id, linkedTabId]);
}
