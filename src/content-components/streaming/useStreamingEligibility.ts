import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { getGeolocationJwtProperties } from '#/config/session/getGeolocationJwtProperties';
import { getSessionId, selectGeolocationJWT } from '#/config/session/sessionSelectors';
import { createGetMediaTypes } from '#/live/model/liveRecordSelectors';
import { MediaTypes } from '#/live/model/liveVocabulary';
import type { UserGeolocation } from '#/services/customer/customerMethods';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import type { VideoStreamDetails } from '#/services/documents/live/scores';
import { useQueryAPI } from '#/services/http/hooks/useQueryAPI';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import type { RootState } from '#/store/storeTypes';
import { useOwnSelector } from '#/store/useOwnSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { isEligibleForStreaming } from './isEligibleForStreaming';

/** One answer lasts a while; a failure is mended soon. */
const freshness = {
  staleTime: 300_000,
  refetchInterval: ({ state }: { state: { status: string } }) => state.status === 'error' && 30_000,
} as const;

/** The same list while the same events have video. */
const selectEventsWithVideo = createSelector(
  [(state: RootState) => state.cache.cmsContent.events],
  (events) => Object.values(events).flatMap((event) => (event?.videoAvailable ? event.eventId : [])),
  { memoize: lruMemoize, memoizeOptions: { resultEqualityCheck: dequal } },
);

const none: readonly number[] = [];

interface AskedEvent {
  eventId: number;
  isAsked: boolean;
}

/**
 * The events that are asked about together with this one. It keeps to a list that it stands in: when others with video
 * come, the rows of all pages would ask and be drawn anew.
 */
function createGetEventsToAskAbout() {
  let chosen = none;
  return (state: RootState, { eventId, isAsked }: AskedEvent) => {
    if (!isAsked) return none;
    if (!chosen.includes(eventId)) {
      const known = selectEventsWithVideo(state);
      chosen = known.includes(eventId) ? known : [...known, eventId];
    }
    return chosen;
  };
}

/** Where the customer's connection comes from. */
function useUserStreamingDetails(isEnabled: boolean) {
  const { methods } = useDependencies();
  const sessionId = useStateSelector(getSessionId);
  const { ipAddress } = getGeolocationJwtProperties(useStateSelector(selectGeolocationJWT));
  return useQueryAPI<UserGeolocation>(
    {
      queryKey: ['USER_STREAMING_DETAILS', sessionId || 'NO_SESSION', ipAddress || 'NO_IP'].join('.'),
      request: () => methods[HostType.BVP_API].getUserDetails.fetch(ipAddress),
      clearOnLogout: true,
      ...freshness,
    },
    isEnabled,
  );
}

/** Where the streams may be seen, asked for all events at once. A longer list doesn't take away what is known. */
function useVideoStreamDetails(isEnabled: boolean, eventIds: readonly number[]) {
  const { methods } = useDependencies();
  const answer = useQueryAPI<VideoStreamDetails[]>(
    {
      queryKey: `VIDEO_STREAM_DETAILS.${eventIds.join(',')}`,
      request: () => methods[HostType.QVX_API].getVideoStreamDetails.fetch(eventIds),
      ...freshness,
    },
    isEnabled,
  );
  return { ...answer, data: useLastKnown(answer.data) };
}

/** Whether the customer may watch an event where they are; `fallback` until that is known. */
export function useStreamingEligibility(eventId: number, fallback = false, isEnabled = true): boolean {
  const isChecked = useFeatureFlag(Flag.VORN_ENABLE_STREAMING_ELIGIBILITY);
  const isAsked = isChecked && isEnabled;
  const eventIds = useOwnSelector(createGetEventsToAskAbout, { eventId, isAsked });
  const { data: user } = useUserStreamingDetails(isAsked);
  const { data: streams } = useVideoStreamDetails(isAsked, eventIds);
  if (!isChecked) return true;
  return user && streams ? isEligibleForStreaming(eventId, user, streams) : fallback;
}

/** Those events that the customer may watch where they are; none given until that is known, or when nobody checks. */
export function useBatchStreamingEligibility(eventIds: readonly number[]) {
  const isChecked = useFeatureFlag(Flag.VORN_ENABLE_STREAMING_ELIGIBILITY);
  const isEnabled = isChecked && eventIds.length > 0;
  const user = useUserStreamingDetails(isEnabled);
  const streams = useVideoStreamDetails(isEnabled, eventIds);
  const { data: customer } = user;
  const { data: details } = streams;
  const eligibleIds =
    isChecked && customer && details
      ? eventIds.filter((eventId) => isEligibleForStreaming(eventId, customer, details))
      : undefined;

  async function retry() {
    await Promise.all([user, streams].filter(({ isErrored }) => isErrored).map(({ makeRequest }) => makeRequest()));
  }
  return { isChecked, eligibleIds, isErrored: !eligibleIds && (user.isErrored || streams.isErrored), retry };
}

export const isVideo = ({ mediaType }: MediaTypeEntry) => mediaType === MediaTypes.LIVE_VIDEO;

/** Video stays beside other media until it is known to be blocked; alone it waits for the permission. */
export const isVideoAlone = (media: readonly MediaTypeEntry[] | undefined) =>
  media?.length === 1 && media.every(isVideo);

/** Whether a list may promise an event's video to this customer. */
export function useHasEligibleLiveVideo(eventId: number | undefined): boolean {
  const isAnnounced = useStateSelector((state) => getEventCMSContent(state, { eventId })?.videoAvailable === true);
  const isLive = useStateSelector((state) => getEventCMSContent(state, { eventId })?.inPlay === true);
  const listedMedia = useOwnSelector(createGetMediaTypes, { eventId });
  // What its page offers. Before the game that is no video yet.
  const media = isLive ? listedMedia : undefined;
  const hasVideo = media?.some(isVideo) ?? isAnnounced;
  return useStreamingEligibility(eventId ?? 0, !isVideoAlone(media), hasVideo) && hasVideo;
}
