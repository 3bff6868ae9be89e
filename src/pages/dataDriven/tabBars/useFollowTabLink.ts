import { useEffect, useEffectEvent, useRef } from 'react';

/** Tells of a link to a tab of a page that is open already: the first load follows the one that the page came with. */
export function useFollowTabLink(deepLinkId: string | undefined, follow: (deepLinkId: string) => void) {
  const followed = useRef(deepLinkId);
  const followNew = useEffectEvent(() => {
    if (followed.current === deepLinkId) return;
    followed.current = deepLinkId;
    if (deepLinkId) follow(deepLinkId);
  });
  useEffect(() => followNew(), [deepLinkId]);
}
