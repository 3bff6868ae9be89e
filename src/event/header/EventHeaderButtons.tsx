import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import { ContextualSearchPageType } from '#/services/search/searchMethods';

export function EventHeaderButtons({ eventId }: { eventId: number | undefined }) {
  return (
    <HeaderEnd>
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.EVENT, eventId }} />
    </HeaderEnd>
  );
}
