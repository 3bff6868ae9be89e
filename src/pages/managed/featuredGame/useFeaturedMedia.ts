import { useLiveVideoEligibility } from '#/content-components/streaming/useLiveVideoEligibility';
import { hasTracker, hasVideo } from '#/event/media/useSelectedMedia';
import { LiveMedia } from '#/event/model/eventPageOptions';
import { useStateSelector } from '#/store/useStateSelector';

/** What the game above a page's markets can be followed with; nothing until that is known. */
export function useFeaturedMedia(eventId: number | undefined): readonly LiveMedia[] | undefined {
  // The scores of the games on the page bring it along.
  const mediaTypes = useStateSelector(({ liveStats }) => liveStats.records[eventId ?? '']?.mediaTypes);
  const types = useLiveVideoEligibility(eventId ?? 0, mediaTypes)?.map(({ mediaType }) => mediaType);
  return types && [...(hasTracker(types) ? [LiveMedia.TRACKER] : []), ...(hasVideo(types) ? [LiveMedia.STREAM] : [])];
}
