import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { dequal } from 'dequal';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useReplayedPolling } from '#/navigation/replay/useReplayedPolling';
import { MarketStatus } from '#/services/documents/betting';
import type { HubQuery } from '#/services/opportunities/opportunityMethods';
import type { BettingOpportunitiesResult } from '#/services/opportunities/popularCards';
import {
  BettingOpportunitySource,
  type BettingOpportunityType,
  POPULAR_BETTING_OPPORTUNITIES_FILTERS_VERSION,
} from '#/services/opportunities/vocabulary';
import type { ReplayHeaders } from '#/services/replay/replayHeaders';
import { opportunityRecords } from '#/store/content/broughtRecords';
import { useBringRecords } from '#/store/content/useBringRecords';
import { useStateSelector } from '#/store/useStateSelector';
import { mapMarketsAndSelections } from './popularCardParts';

const OPPORTUNITIES_POLLING_INTERVAL = 120_000;

interface OpportunitiesFilter {
  /** With it nothing else counts. */
  eventId?: number;
  /** Of the parlay hub. */
  hub?: HubQuery;
  competitionIds?: readonly number[];
  source?: readonly BettingOpportunitySource[];
  types?: readonly BettingOpportunityType[];
  /** The answer brings the filters that the customer can choose from. */
  withFilters?: boolean;
}

/** A bet on a game that has ended in the meantime is no longer on sale. */
function useOnSale(result: BettingOpportunitiesResult | undefined): BettingOpportunitiesResult | undefined {
  const cards = result?.bettingOpportunities ?? [];
  const marks = useStateSelector(({ cache: { cmsContent } }) => {
    const isClosed = ({ marketId }: { marketId: string }) =>
      cmsContent.markets[marketId]?.marketStatus === MarketStatus.CLOSED;
    return cards.map((card) => (mapMarketsAndSelections(card).some(isClosed) ? 'x' : '-')).join('');
  });
  if (!result || !marks.includes('x')) return result;
  return { ...result, bettingOpportunities: cards.filter((_card, index) => marks[index] !== 'x') };
}

const everySource = [BettingOpportunitySource.ORGANIC, BettingOpportunitySource.MANUAL];

/** Filters other than the competitions are an experiment of the home page. */
function toOpportunitiesQuery(filter: OpportunitiesFilter, canFilter: boolean) {
  const { competitionIds, source, types, withFilters } = filter;
  const base = { cardVersion: 'v2', competitionIds, source: everySource };
  if (!canFilter || !('types' in filter || 'withFilters' in filter)) return base;
  return {
    ...base,
    source: source?.length ? source : everySource,
    types,
    withFilters: withFilters || undefined,
    filtersVersion: POPULAR_BETTING_OPPORTUNITIES_FILTERS_VERSION,
  };
}

/** What many customers bet on, with its games and markets in the store. */
export function useGetBettingOpportunities(filter: OpportunitiesFilter) {
  const { methods, runtimeEnv, featureFlags } = useDependencies();
  const bringRecords = useBringRecords();
  function ask(replayHeaders: ReplayHeaders | undefined) {
    const { getBettingOpportunities, getHubOpportunities } = methods[HostType.BOAPI];
    const request = { apiKey: runtimeEnv.getApiKey(ApiKey.QUORVEL), replayHeaders };
    if (filter.eventId) return getHubOpportunities({ ...request, eventId: filter.eventId });
    if (filter.hub) return getHubOpportunities({ ...request, ...filter.hub });
    const canFilter = featureFlags.get(Flag.QUELTS_POPULAR_MODULE_HOMEPAGE_FILTERS);
    return getBettingOpportunities({ ...request, ...toOpportunitiesQuery(filter, canFilter) });
  }
  const { data, isErrored, isLoading, makeManualRequest } = useReplayedPolling(
    'BettingOpportunities',
    ask,
    OPPORTUNITIES_POLLING_INTERVAL,
  );

  useWhenOpened(data, ({ attachments }: BettingOpportunitiesResult) => {
    if (attachments) bringRecords(opportunityRecords(attachments));
  });

  // What shows stays while it can't be renewed, but not where another choice has failed.
  const [known, setKnown] = useState({ data, filter });
  if (data && data !== known.data) setKnown({ data, filter });

  // Another choice is answered at once, not with the next poll.
  const asked = useRef(filter);
  const askAnew = useEffectEvent(() => void makeManualRequest());
  useEffect(() => {
    if (dequal(asked.current, filter)) return;
    asked.current = filter;
    askAnew();
  }, [filter]);
  const isOfThisChoice = dequal(known.filter, filter);
  const shown = data ?? (isOfThisChoice ? known.data : undefined);
  return {
    data: useOnSale(shown),
    isErrored,
    isLoading,
    /** Another choice was made: what shows is the answer to the one before. */
    isOutdated: isLoading && !isOfThisChoice,
    makeManualRequest,
  };
}
