import { useEffect, useEffectEvent, useRef } from 'react';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';

/**
 * Tells of a link to a tab of a page that is open already, also when it is the same link once more: the first load
 * follows the one that the page came with.
 */
export function useFollowTabLink(follow: (deepLinkId: string) => void) {
  const params = useScreenRouteParams<{ tab?: string; tabOfPage?: string }>();
  // Each way to the page brings params of its own.
  const followed = useRef(params);
  const followNew = useEffectEvent(() => {
    if (followed.current === params) return;
    followed.current = params;
    // The page itself names the tab that was pressed.
    if (params.tab && params.tab !== params.tabOfPage) follow(params.tab);
  });
  useEffect(() => followNew(), [params]);
  return params.tab;
}
