import { useEffect, useEffectEvent } from 'react';
import type { LiveMedia } from '#/event/model/eventPageOptions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useFeaturedMedia } from '../managed/featuredGame/useFeaturedMedia';
import { customPageHasDataViz, toggleCustomPageVisualization } from '../model/customPageContentSlice';
import { getCustomPageDataVisualizationToggle } from './header/customPageSelectors';

const noMedia: readonly LiveMedia[] = [];

/**
 * How the game that editors put above a tab is shown: the switch in the page's header leads from its tracker to its
 * video. There is no `media` until the services have told whether there is anything to see.
 */
export function useCustomPageGame(customPageId: string, eventId: number | undefined) {
  const dispatch = useStoreDispatch();
  const isSwitched = useStateSelector((state) => getCustomPageDataVisualizationToggle(state, customPageId));
  const featured = useFeaturedMedia(eventId);
  const media = eventId === undefined ? noMedia : featured;
  const tellMedia = useEffectEvent(() => void dispatch(customPageHasDataViz(media ?? [], customPageId)));
  const numberOfMedia = media?.length;
  useEffect(() => {
    if (numberOfMedia === undefined) return undefined;
    tellMedia();
    return () => {
      dispatch(customPageHasDataViz([], customPageId));
      dispatch(toggleCustomPageVisualization(false, customPageId));
    };
  }, [dispatch, customPageId, eventId, numberOfMedia]);
  return { media, medium: (isSwitched && media?.[1]) || media?.[0] };
}
