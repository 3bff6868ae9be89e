import { Row } from '#/design-system/sportsbook/layout/Row';
import { ContextualSearchPageType } from '#/services/search/searchMethods';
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
    <Row>
      <SearchIcon routeParams={page} />
    </Row>
  );
}

export function SportsHeaderRight({ sportName }: { sportName: string }) {
  return <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.SPORT, sportName }} />;
}

export function EventHeaderButtons({ eventId }: { eventId: number | undefined }) {
  return (
    <Row>
      <SearchIcon routeParams={{ 'page-type': ContextualSearchPageType.EVENT, eventId }} />
    </Row>
  );
}
