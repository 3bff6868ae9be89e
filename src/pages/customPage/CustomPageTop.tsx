import { useEffect, useEffectEvent } from 'react';
import { useLiveVideoEligibility } from '#/content-components/streaming/useLiveVideoEligibility';
import { BvpMedia } from '#/event/media/BvpMedia';
import { hasTracker, hasVideo } from '#/event/media/useSelectedMedia';
import { LiveMedia } from '#/event/model/eventPageOptions';
import { customPageHasDataViz, toggleCustomPageVisualization } from '#/pages/model/customPageContentSlice';
import { PagePromotions } from '#/rewards/promotions/carousel/PagePromotions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getCustomPageDataVisualizationToggle } from './header/customPageSelectors';

interface FeaturedGameProps {
  customPageId: string;
  eventId: number;
}

/** Follows a game above the markets; the switch in the page's header leads from its tracker to its video. */
function FeaturedGame({ customPageId, eventId }: FeaturedGameProps) {
  const dispatch = useStoreDispatch();
  // The scores of the games on the page bring it along.
  const mediaTypes = useStateSelector(({ liveStats }) => liveStats.records[eventId]?.mediaTypes);
  const isSwitched = useStateSelector((state) => getCustomPageDataVisualizationToggle(state, customPageId));
  const types = useLiveVideoEligibility(eventId, mediaTypes)?.map(({ mediaType }) => mediaType);
  const media = types && [
    ...(hasTracker(types) ? [LiveMedia.TRACKER] : []),
    ...(hasVideo(types) ? [LiveMedia.STREAM] : []),
  ];
  const tellMedia = useEffectEvent(() => void dispatch(customPageHasDataViz(media ?? [], customPageId)));
  const numberOfMedia = media?.length;
  useEffect(() => {
    if (numberOfMedia === undefined) return undefined;
    tellMedia();
    return () => {
      dispatch(customPageHasDataViz([], customPageId));
      dispatch(toggleCustomPageVisualization(false, customPageId));
    };
  }, [dispatch, customPageId, numberOfMedia]);

  if (!media) return null;
  const medium = (isSwitched && media[1]) || media[0];
  return medium ? <BvpMedia eventId={eventId} medium={medium} /> : <PagePromotions customPageId={customPageId} />;
}

/** The game that editors put above the tab's markets while it is on; else the page's offers. */
export const CustomPageTop = ({ customPageId, eventId }: { customPageId: string; eventId: number | undefined }) =>
  eventId ? (
    <FeaturedGame key={eventId} customPageId={customPageId} eventId={eventId} />
  ) : (
    <PagePromotions customPageId={customPageId} />
  );
