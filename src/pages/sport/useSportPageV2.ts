/*
 * Decides whether a sport gets the gateway's page: it takes a native app and a known id, and then
 * either the tennis flag or an experiment that lists the sport.
 */
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { EventTypeId } from '#/config/sports/eventTypeId';

/** Whether the gateway lays out the sport's page. */
export function useSportPageV2(eventTypeId: number | undefined): boolean {
  const experiment = useFeatureFlag(Multivariant.BRINDY_SPORT_PAGE_V2);
  const hasTennisPage = useFeatureFlag(Flag.PORRIN_SPORTS_PAGE_V2);
  // Stays below the flag hooks, which have to run on each render whatever the platform.
  if (!isNative || !eventTypeId) return false;
  return (
    (hasTennisPage && eventTypeId === EventTypeId.TENNIS) ||
    Boolean(experiment && experiment.supportedEventTypeIds?.[eventTypeId])
  );
}
