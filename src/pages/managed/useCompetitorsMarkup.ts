import { dequal } from 'dequal';
import { isWeb } from '#/config/platform/platformChecks';
import type { EventMarkup } from '#/design-system/sportsbook/seo/schemaMarkup';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import type { EventRecord } from '#/store/content/contentRecords';
import { useStateSelector } from '#/store/useStateSelector';

const toCompetitorMarkup = ({ eventId, name = '', openDate }: EventRecord): EventMarkup => {
  const competitors = getCompetitorsByEventName(name);
  return {
    eventId,
    name,
    openDate,
    competitors: ['AWAY', 'HOME'].map((side) => {
      const competitor = competitors.find(({ homeOrAway }) => homeOrAway === side);
      return { name: competitor?.name ?? '', homeOrAway: competitor?.homeOrAway };
    }),
  };
};

/** The events of a sport or of some competitions as search engines read them. A phone has no use for it. */
export function useCompetitorsMarkup({
  eventTypeId,
  competitionIds,
}: {
  eventTypeId?: number;
  competitionIds?: readonly number[];
}) {
  return useStateSelector(({ cache }) => {
    if (!isWeb) return undefined;
    return Object.values(cache.cmsContent.events)
      .filter((event) => event !== undefined)
      .filter((event) =>
        competitionIds
          ? competitionIds.includes(event.competitionId ?? Number.NaN)
          : eventTypeId !== undefined && event.eventTypeId === eventTypeId,
      )
      .map(toCompetitorMarkup);
  }, dequal);
}
