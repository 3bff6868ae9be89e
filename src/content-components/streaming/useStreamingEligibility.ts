import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { getGeolocationJwtProperties } from '#/config/session/getGeolocationJwtProperties';
import { getSessionId, selectGeolocationJWT } from '#/config/session/sessionSelectors';
import type { UserGeolocation } from '#/services/customer/customerMethods';
import type { VideoStreamDetails } from '#/services/documents/live/scores';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { isEligibleForStreaming } from './isEligibleForStreaming';

const LASTS_IN_MS = 300_000;

/** The same list while the same events have video. */
const selectEventsWithVideo = createSelector(
  [(state: RootState) => state.cache.cmsContent.events],
  (events) => Object.values(events).flatMap((event) => (event?.videoAvailable ? event.eventId : [])),
  { memoize: lruMemoize, memoizeOptions: { resultEqualityCheck: dequal } },
);

/** Where the customer's connection comes from. */
function useUserStreamingDetails(isEnabled: boolean) {
  const { methods } = useDependencies();
  const sessionId = useStateSelector(getSessionId);
  const { ipAddress } = getGeolocationJwtProperties(useStateSelector(selectGeolocationJWT));
  const { data } = useQueryAPI<UserGeolocation>(
    {
      queryKey: ['USER_STREAMING_DETAILS', sessionId || 'NO_SESSION', ipAddress || 'NO_IP'].join('.'),
      request: () => methods[HostType.BVP_API].getUserDetails.fetch(ipAddress),
      clearOnLogout: true,
      staleTime: LASTS_IN_MS,
    },
    isEnabled,
  );
  return data;
}

/** Where the streams may be seen, asked for all events at once. A longer list doesn't take away what is known. */
function useVideoStreamDetails(isEnabled: boolean, eventId: number) {
  const { methods } = useDependencies();
  const known = useStateSelector(selectEventsWithVideo);
  const eventIds = known.includes(eventId) ? known : [...known, eventId];
  const { data } = useQueryAPI<VideoStreamDetails[]>(
    {
      queryKey: `VIDEO_STREAM_DETAILS.${eventIds.join(',')}`,
      request: () => methods[HostType.QVX_API].getVideoStreamDetails.fetch(eventIds),
      staleTime: LASTS_IN_MS,
    },
    isEnabled,
  );
  return useLastKnown(data);
}

/** Whether the customer may watch an event where they are; `fallback` until that is known. */
export function useStreamingEligibility(eventId: number, fallback = false, isEnabled = true): boolean {
  const isChecked = useFeatureFlag(Flag.VORN_ENABLE_STREAMING_ELIGIBILITY);
  const user = useUserStreamingDetails(isChecked && isEnabled);
  const streams = useVideoStreamDetails(isChecked && isEnabled, eventId);
  if (!isChecked) return true;
  return user && streams ? isEligibleForStreaming(eventId, user, streams) : fallback;
}

/** Whether a list may promise an event's video to this customer. */
export function useHasEligibleLiveVideo(eventId: number | undefined): boolean {
  const hasVideo = useStateSelector((state) => getEventCMSContent(state, { eventId })?.videoAvailable === true);
  return useStreamingEligibility(eventId ?? 0, true, hasVideo) && hasVideo;
}
