import { useEffect, useEffectEvent } from 'react';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type PageOfGame, useFeaturedGame } from '../managed/featuredGame/useFeaturedGame';
import { customPageHasDataViz, toggleCustomPageVisualization } from '../model/customPageContentSlice';
import { getCustomPageDataVisualizationToggle } from './header/customPageSelectors';

const noMedia: readonly MediaTypeEntry[] = [];

/**
 * How the game that editors put above a tab is shown: the switch in the page's header leads from its tracker to its
 * video. There is no `media` until the services have told whether there is anything to see.
 */
export function useCustomPageGame(customPageId: string, eventId: number | undefined, page: PageOfGame = {}) {
  const dispatch = useStoreDispatch();
  const isSwitched = useStateSelector((state) => getCustomPageDataVisualizationToggle(state, customPageId));
  const featured = useFeaturedGame(eventId, page);
  const media = eventId === undefined ? noMedia : featured.media;
  const mediaTypes = media?.map(({ mediaType }) => mediaType);
  const tellMedia = useEffectEvent(() => void dispatch(customPageHasDataViz(mediaTypes ?? [], customPageId)));
  const numberOfMedia = media?.length;
  useEffect(() => {
    if (numberOfMedia === undefined) return undefined;
    tellMedia();
    return () => {
      dispatch(customPageHasDataViz([], customPageId));
      dispatch(toggleCustomPageVisualization(false, customPageId));
    };
  }, [dispatch, customPageId, eventId, numberOfMedia]);
  return { media, mediaTypes, choice: isSwitched ? mediaTypes?.[1] : undefined };
}
