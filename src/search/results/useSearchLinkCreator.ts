import { AVB_EVENT } from '#/services/documents/content';
import { customPageURLCreator, getCustomPageURLParams } from '#/navigation/urls/customPageLinks';
import { useEventURLNamesCreator } from '#/navigation/urls/urlCreatorHooks';
import type { SearchResultDocument } from '#/services/search/searchDocuments';
import { BIG_6_MATCHERS, COMPETITION } from '../model/leagueLinks';

/** Where a result leads: to a game's page, or to that of its competition. */
export function useSearchLinkCreator({
  resultId = '',
  title,
  sport,
  eventCategory,
  competition,
}: SearchResultDocument) {
  const isCompetition = eventCategory === COMPETITION || Object.hasOwn(BIG_6_MATCHERS, title);
  const marketLevel = isCompetition ? 'COMPETITION' : AVB_EVENT;
  const link = useEventURLNamesCreator(resultId, sport.id ?? '', title, competition.name ?? '', marketLevel);
  const customPage = competition.name ? getCustomPageURLParams(competition.name) : undefined;
  return isCompetition && customPage ? customPageURLCreator(customPage) : link;
}
