/*
 * Gathers the flags that say whether the gateway lays out an event's odds, and leaves the rule
 * itself to the pure function.
 */
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isWeb } from '#/config/platform/platformChecks';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { isDynamicEventPageSupported } from './isDynamicEventPageSupported';

/** Sports whose competitions have an experiment of their own. */
const byCompetition: Readonly<
  Partial<
    Record<number, 'TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_FOOTBALL' | 'TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_BASKETBALL'>
  >
> = {
  [EventTypeId.AMERICAN_FOOTBALL]: Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_FOOTBALL,
  [EventTypeId.BASKETBALL]: Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_BASKETBALL,
};

export function useIsDynamicEventPageSupported(eventTypeId: number | undefined, competitionId: number | undefined) {
  const sports = useFeatureFlag(Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES);
  const experiment = byCompetition[eventTypeId ?? 0];
  const competitions = experiment && QVFeatureFlags.get(experiment);
  // The web gets `false` whatever the flags say. The check stands below `useFeatureFlag` so that
  // the hook runs on each render.
  if (isWeb) return false;
  // An empty competition list is truthy, so it is passed on and rules out every known competition;
  // a missing one becomes undefined and leaves the sport to decide.
  return isDynamicEventPageSupported({
    supportedEventTypeIds: (sports && sports.supportedEventTypeIds) || undefined,
    supportedCompetitionIds: (competitions && competitions.supportedCompetitionIds) || undefined,
    eventTypeId,
    competitionId,
  });
}
