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

const pillOf = { [LiveMedia.STREAM]: NewEventHeaderPills.STREAM, [LiveMedia.TRACKER]: NewEventHeaderPills.VIZ };

/** The medium that a pill opens, as far as the event has it; undefined for a name that says nothing. */
function openPill(pill: string | undefined, mediaTypes: readonly string[]): LiveMedia | null | undefined {
  if (pill === NewEventHeaderPills.STREAM) return hasVideo(mediaTypes) ? LiveMedia.STREAM : null;
  if (pill === NewEventHeaderPills.VIZ) return hasTracker(mediaTypes) ? LiveMedia.TRACKER : null;
  return undefined;
}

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
    const byDefault = openPill(defaultPill, currentEventMediaTypes);
    if (byDefault !== undefined) return byDefault ?? undefined;
    return openPill(getMediaPreference(storage, competitionId, userId), currentEventMediaTypes) ?? undefined;
  }

  function setSelectedMedia(medium: LiveMedia | undefined) {
    if (!competitionId) return;
    setChoice({ medium });
    if (medium === LiveMedia.STATS || medium === LiveMedia.EXTERNAL_STATS) return;
    setMediaPreference(storage, competitionId, { selectedPill: medium && pillOf[medium], userId });
  }
  return { selectedMedia: choice ? choice.medium : chooseForCustomer(), setSelectedMedia };
}
