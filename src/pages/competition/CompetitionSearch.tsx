/*
 * Resolves the competition name of an address to an id by searching, then hands the id, the proper
 * name and the address name to the page content. A request starts on mounting and again when the
 * name or sport changes. Its outcome picks the view: an error with a retry, a skeleton while there
 * is no data, the not-found page when nothing matches, else the competition.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { sanitizeURLPart } from '#/config/text/displayWords';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { useAPI } from '#/services/http/hooks/useAPI';
import { withSecondTry } from '#/services/http/withSecondTry';
import type { CompetitionNameFacetSearchDocument } from '#/services/search/facetDocuments';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { SetNavTitle } from '#/navigation/headers/SetNavTitle';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { NextScreenTitleKey } from '#/navigation/urls/routeLink';
import { PageUnavailable } from '#/navigation/emptyStates/PageUnavailable';
import { PageContentLoader } from './PageContentLoader';

type SearchDocument = ReturnType<typeof CompetitionNameFacetSearchDocument.Parser.parse>;

/** The competition that an address names; the search also finds others with the same words. */
function competitionMatcher(competitionName: string, { allValues, attachments }: SearchDocument) {
  for (const { key } of allValues) {
    const competitionId = key ? key.competitionId : undefined;
    const competition = competitionId ? attachments.competitions?.[competitionId] : undefined;
    // Names are compared in address form and must be equal as a whole, so a result that shares
    // only some words is passed over. If two names format alike, the first in the search's order
    // wins.
    if (competitionId && competition?.name && formatStringToSafePathComponent(competition.name) === competitionName) {
      return {
        parsedCompetitionName: competition.name,
        parsedCompetitionId: competitionId,
        parsedCompetitionEventId: competition.eventId,
      };
    }
  }
  // Zero stands for no match; the component tests the id for it and shows the not-found page.
  return { parsedCompetitionName: '', parsedCompetitionId: 0, parsedCompetitionEventId: 0 };
}

interface CompetitionSearchProps {
  eventTypeId: number;
  /** As addresses call it. */
  competitionName: string;
}

/** Finds out which competition the address means, then shows it. */
export default function CompetitionSearch({ eventTypeId, competitionName }: CompetitionSearchProps) {
  const { methods } = useDependencies();
  const { [NextScreenTitleKey]: linkTitle } = useScreenRouteParams<{ [NextScreenTitleKey]?: string }>();
  const { data, error, isErrored, makeRequest, cancelRequest } = useAPI<SearchDocument>();
  function search() {
    const { getCompetitionNameSearchData } = methods[HostType.MGA];
    // The search gets the cleaned words, but the matcher compares the untouched address part, so
    // competitionName must not be cleaned any earlier than this.
    const start = () => getCompetitionNameSearchData.fetch(sanitizeURLPart(competitionName), [eventTypeId]);
    void makeRequest(() => withSecondTry(start));
  }
  // An effect event sees the latest props without being a dependency. search is a new function on
  // each render and would restart the effect each time if it were listed.
  const begin = useEffectEvent(search);
  useEffect(() => {
    begin();
    // Runs before the next search and on unmounting, so the request for the old name is cancelled
    // first.
    return cancelRequest;
  }, [competitionName, eventTypeId, cancelRequest]);

  if (isErrored) return <PageUnavailable error={error} onRetry={search} />;
  if (!data) return <MarketListSkeleton />;
  const { parsedCompetitionId, parsedCompetitionName, parsedCompetitionEventId } = competitionMatcher(
    competitionName,
    data,
  );
  if (!parsedCompetitionId) return <PageNotFound />;
  // An event id of 0 is passed on as undefined, which means no featured game.
  return (
    <>
      <SetNavTitle title={linkTitle ?? parsedCompetitionName} />
      <PageContentLoader
        competitionId={parsedCompetitionId}
        competitionName={parsedCompetitionName}
        competitionNameURL={competitionName}
        eventTypeId={eventTypeId}
        eventId={parsedCompetitionEventId || undefined}
      />
    </>
  );
}
