import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';

/** Whether the games of a competition offer their media at the head of the page, and what is open there at first. */
export function useNewEventHeader(competitionId: number | string | undefined) {
  const {
    isNewEventHeader,
    supportedCompetitions = [],
    defaultPill,
  } = useFeatureFlag(Multivariant.TRAVOK_NEW_EVENT_HEADER) || {};
  const isListed = supportedCompetitions.some((listed) => listed === '*' || String(listed) === String(competitionId));
  return {
    isNewEventHeader: Boolean(isNewEventHeader && competitionId && isListed),
    defaultPill: isNewEventHeader ? defaultPill?.toUpperCase() : undefined,
  };
}
