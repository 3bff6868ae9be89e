import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { NewEventHeaderPills } from '#/config/flags/variants';
import { getUserId, isLoggedIn, isLoggedOut } from '#/config/session/sessionSelectors';
import { MediaTypes } from '#/live/model/liveVocabulary';
import { useStateSelector } from '#/store/useStateSelector';
import { LiveMedia } from '../model/eventPageOptions';
import { clearAllMediaPreferences, getMediaPreference, setMediaPreference } from './mediaPreferences';
import { useNewEventHeader } from './useNewEventHeader';

const { DATA_VISUALIZATION, INHOUSE_VISUALIZATION, LIVE_VIDEO, VISUALIZATION } = MediaTypes;
const trackers: readonly string[] = [DATA_VISUALIZATION, VISUALIZATION, INHOUSE_VISUALIZATION];

export const hasTracker = (mediaTypes: readonly string[]) => mediaTypes.some((type) => trackers.includes(type));
export const hasVideo = (mediaTypes: readonly string[]) => mediaTypes.includes(LIVE_VIDEO);

/** A stream may end before its game does. */
function isThere(medium: LiveMedia, mediaTypes: readonly string[]): boolean {
  if (medium === LiveMedia.STREAM) return hasVideo(mediaTypes);
  return medium !== LiveMedia.TRACKER || hasTracker(mediaTypes);
}

const pillOf = { [LiveMedia.STREAM]: NewEventHeaderPills.STREAM, [LiveMedia.TRACKER]: NewEventHeaderPills.VIZ };

/** Undefined for a name that says nothing. */
const mediumOf = (pill: string | undefined) =>
  ([LiveMedia.STREAM, LiveMedia.TRACKER] as const).find((medium) => pillOf[medium] === pill);

interface MediaOfEvent {
  competitionId: number | undefined;
  /** Those that the customer may use. */
  currentEventMediaTypes: readonly string[];
}

/** What a live event is followed with: what the customer opens here, until then what they have opened last. */
export function useSelectedMedia({ competitionId, currentEventMediaTypes }: MediaOfEvent) {
  const { storage } = useDependencies();
  const userId = useStateSelector((state) => (isLoggedIn(state) ? getUserId(state) : undefined));
  const isNobody = useStateSelector(isLoggedOut);
  const { defaultPill } = useNewEventHeader(competitionId);
  const [choice, setChoice] = useState<{ medium: LiveMedia | undefined }>();

  // While the session is still being restored, nobody is logged out.
  useEffect(() => {
    if (isNobody) clearAllMediaPreferences(storage);
  }, [isNobody, storage]);

  function chooseForCustomer(): LiveMedia | undefined {
    if (!competitionId) return undefined;
    return mediumOf(defaultPill) ?? mediumOf(getMediaPreference(storage, competitionId, userId));
  }

  function setSelectedMedia(medium: LiveMedia | undefined) {
    if (!competitionId) return;
    setChoice({ medium });
    if (medium === LiveMedia.STATS || medium === LiveMedia.EXTERNAL_STATS) return;
    setMediaPreference(storage, competitionId, { selectedPill: medium && pillOf[medium], userId });
  }
  const medium = choice ? choice.medium : chooseForCustomer();
  return { selectedMedia: medium && isThere(medium, currentEventMediaTypes) ? medium : undefined, setSelectedMedia };
}
