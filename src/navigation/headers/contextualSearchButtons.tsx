import { ContextualSearchPageType } from '#/services/search/searchMethods';
import { HeaderEnd } from './HeaderEnd';
import { SearchIcon } from './SearchIcon';

interface CompetitionHeaderRightProps {
  competitionName: string;
  eventTypeName: string | undefined;
  nextScreenTitle: string;
}

export function CompetitionHeaderRight({
  competitionName,
  eventTypeName,
  nextScreenTitle,
}: CompetitionHeaderRightProps) {
  const page = { 'page-type': ContextualSearchPageType.COMPETITION, eventTypeName, competitionName, nextScreenTitle };
  return (
    <HeaderEnd>
      <SearchIcon routeParams={page} />
    </HeaderEnd>
  );
}

export function SportsHeaderRight({ sportName }: { sportName: string }) {
  return (
    <HeaderEnd>
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.SPORT, sportName }} />
    </HeaderEnd>
  );
}

export function EventHeaderButtons({ eventId }: { eventId: number | undefined }) {
  return (
    <HeaderEnd>
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.EVENT, eventId }} />
    </HeaderEnd>
  );
}
