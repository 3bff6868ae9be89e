import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { sanitizeURLPart } from '#/config/text/displayWords';
import { useAPI } from '#/services/http/hooks/useAPI';
import { withSecondTry } from '#/services/http/withSecondTry';
import type { CompetitionNameFacetSearchDocument } from '#/services/search/facetDocuments';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { SetNavTitle } from '#/navigation/headers/SetNavTitle';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { NextScreenTitleKey } from '#/navigation/urls/routeLink';
import { PageUnavailable } from '#/navigation/emptyStates/PageUnavailable';
import { competitionMatcher } from './competitionMatcher';
import { PageContentLoader } from './PageContentLoader';

interface CompetitionSearchProps {
  eventTypeId: number;
  /** As addresses call it. */
  competitionName: string;
}

/** Finds out which competition the address means, then shows it. */
export default function CompetitionSearch({ eventTypeId, competitionName }: CompetitionSearchProps) {
  const { methods } = useDependencies();
  const { [NextScreenTitleKey]: linkTitle } = useScreenRouteParams<{ [NextScreenTitleKey]?: string }>();
  const { data, error, isErrored, makeRequest, cancelRequest } =
    useAPI<ReturnType<typeof CompetitionNameFacetSearchDocument.Parser.parse>>();
  function search() {
    const { getCompetitionNameSearchData } = methods[HostType.MGA];
    const start = () => getCompetitionNameSearchData.fetch(sanitizeURLPart(competitionName), [eventTypeId]);
    void makeRequest(() => withSecondTry(start));
  }
  const begin = useEffectEvent(search);
  useEffect(() => {
    begin();
    return cancelRequest;
  }, [competitionName, eventTypeId, cancelRequest]);

  if (isErrored) return <PageUnavailable error={error} onRetry={search} />;
  if (!data) return <MarketListSkeleton />;
  const { parsedCompetitionId, parsedCompetitionName, parsedCompetitionEventId } = competitionMatcher(
    competitionName,
    data,
  );
  if (!parsedCompetitionId) return <PageNotFound />;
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
