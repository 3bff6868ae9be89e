import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useGetEventFromEventTypeUrl } from '#/navigation/urls/urlCreatorHooks';
import { isNewEventPage } from './isNewEventPage';

export interface EventRouteParams {
  eventTypeName?: string;
  competitionName?: string;
}

/** Whether an event opens in the new layout of the event page. */
export function useIsNewEventPage(params: EventRouteParams): boolean {
  return isNewEventPage({
    params,
    eventTypeId: useGetEventFromEventTypeUrl(params.eventTypeName ?? '')?.eventTypeId,
    isBaseballFlagEnabled: useFeatureFlag(Flag.TRAVOK_NEW_EVENT_PAGE_BASEBALL_1_92),
    americanFootballCompetitions:
      useFeatureFlag(Multivariant.TRAVOK_NEW_EVENT_PAGE_AMERICAN_FOOTBALL_2_100) || undefined,
    basketballCompetitions: useFeatureFlag(Multivariant.TRAVOK_NEW_EVENT_PAGE_BASKETBALL_2_107) || undefined,
    isLongTailSportsFlagEnabled: useFeatureFlag(Flag.TRAVOK_NEW_EVENT_PAGE_FOR_LONG_TAIL_SPORTS),
  });
}
