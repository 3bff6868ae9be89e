import { ContextualSearchPageType, SearchContextDataKey, type SearchContext } from '#/services/search/searchMethods';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import type { RootState } from '#/store/storeTypes';

/** What the page's header says of it as it opens the search. */
export interface SearchRouteParams {
  'page-type'?: ContextualSearchPageType;
  eventId?: number | string;
  sportName?: string;
  competitionName?: string;
  nextScreenTitle?: string;
  customPageId?: string;
}

export interface ContextOfPage {
  pageType: ContextualSearchPageType;
  reference: SearchContext;
  /** The name of what the page is about. */
  searchItem: string;
  /** Of a baseball game whose name carried them. */
  awayPitcher?: string;
  homePitcher?: string;
}

const { EVENT, COMPETITION, SPORT, CUSTOM } = ContextualSearchPageType;
const { COMPETITION_IDS, EVENT_TYPE_IDS, EVENT_IDS } = SearchContextDataKey;

/**
 * The page that the search is limited to. Nothing where it can't be told what the page is about: an indicator over the
 * results of the whole sportsbook would be wrong.
 */
export function findSearchContext(state: RootState, params: SearchRouteParams): ContextOfPage | undefined {
  const { competitionContent, customPageContent } = state.cache;
  const pageType = params['page-type'];
  const of = (dataKey: SearchContextDataKey, ids: number | string | readonly number[] | undefined, name = '') =>
    pageType && ids && name
      ? { pageType, reference: { pageType, dataKey, [dataKey]: ids }, searchItem: name }
      : undefined;
  switch (pageType) {
    case EVENT: {
      const event = getEventCMSContent(state, { eventId: Number(params.eventId) });
      const context = of(EVENT_IDS, event?.eventId, event?.name);
      return context && { ...context, awayPitcher: event?.awayPitcherName, homePitcher: event?.homePitcherName };
    }
    case SPORT: {
      const sport = Object.values(state.static.eventTypes).find(
        (eventType) => eventType && [eventType.slug, eventType.mappedName].includes(params.sportName ?? ''),
      );
      return of(EVENT_TYPE_IDS, sport?.eventTypeId, sport?.mappedName);
    }
    case COMPETITION: {
      const { competitionName = '', nextScreenTitle } = params;
      return of(COMPETITION_IDS, competitionContent[competitionName]?.competitionId, nextScreenTitle);
    }
    case CUSTOM: {
      const page = customPageContent[params.customPageId ?? ''];
      return of(COMPETITION_IDS, page?.competitionIds?.length ? page.competitionIds : undefined, page?.title);
    }
    default:
      return undefined;
  }
}
