import { HeaderEnd } from '#/navigation/headers/HeaderEnd';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import { ContextualSearchPageType } from '#/services/search/searchMethods';
import { QuickBetsButton } from './QuickBetsButton';

export function EventHeaderButtons({ eventId }: { eventId: number | undefined }) {
  return (
    <HeaderEnd>
      {eventId && <QuickBetsButton eventId={eventId} />}
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.EVENT, eventId }} />
    </HeaderEnd>
  );
}
