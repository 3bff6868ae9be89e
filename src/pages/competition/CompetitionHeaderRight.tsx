/*
 * Puts a search icon at the end of the competition's header and hands it each prop as a route
 * parameter, next to the competition page type, so a prop added here is sent along too.
 */
import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import { ContextualSearchPageType } from '#/services/search/searchMethods';

interface CompetitionHeaderRightProps {
  competitionName: string;
  eventTypeName: string | undefined;
  nextScreenTitle: string;
}

export function CompetitionHeaderRight(competition: CompetitionHeaderRightProps) {
  return (
    <HeaderEnd>
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.COMPETITION, ...competition }} />
    </HeaderEnd>
  );
}
