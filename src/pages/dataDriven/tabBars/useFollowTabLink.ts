import { useEffect, useEffectEvent, useRef } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import type { TabRecord } from '../screenState/screenStateTypes';

/**
 * Opens the tab that a link to a page names that is open already, also when it is the same link once more: the first load
 * follows the one that the page came with.
 */
export function useFollowTabLink(tabs: readonly TabRecord[] = [], open: (tabId: string) => void) {
  const params = useScreenRouteParams<{ tab?: string; tabOfPage?: string }>();
  // Each way to the page brings params of its own.
  const followed = useRef(params);
  const hasTabs = tabs.length > 0;
  const followNew = useEffectEvent(() => {
    // The link that a visit begins with comes before the tabs.
    if (followed.current === params || !hasTabs) return;
    followed.current = params;
    // The page itself names the tab that was pressed.
    if (!params.tab || params.tab === params.tabOfPage) return;
    const linked = tabs.find(({ deepLinkId }) => deepLinkId === params.tab);
    if (linked) open(linked.id);
  });
  useEffect(() => followNew(), [params, hasTabs]);
  return params.tab;
}
