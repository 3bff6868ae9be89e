/*
 * Gives a sport's header a search icon that hands the page type and the sport's name to the search
 * as route parameters.
 */
import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import { ContextualSearchPageType } from '#/services/search/searchMethods';

export function SportsHeaderRight({ sportName }: { sportName: string }) {
  return (
    <HeaderEnd>
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.SPORT, sportName }} />
    </HeaderEnd>
  );
}
