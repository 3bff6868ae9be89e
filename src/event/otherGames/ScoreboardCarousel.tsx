import { roomForText } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollPanel } from '#/design-system/sportsbook/lists/ScrollPanel';
import { ScoreboardBookEnd } from './carouselLinks';
import { GameCard } from './GameCard';
import { OtherGamesScores } from './OtherGamesScores';
import { useOtherGames } from './useOtherGames';

const CARD_WIDTH = roomForText(244);

/**
 * The way to the competition's other games, with their scores: a band of its own, so that nobody takes one for the
 * page's. Games that have ended meanwhile leave it.
 */
export function ScoreboardCarousel({ eventId }: { eventId: number }) {
  const { eventList, games } = useOtherGames(eventId);
  if (!eventList || games.length === 0) return null;
  return (
    <Column
      paddingY="siblingSpace"
      backgroundColor="screen"
      borderBottomWidth={1}
      borderBottomColor="separator"
      testID="scoreboard-carousel"
    >
      <OtherGamesScores eventId={eventId} games={games} />
      <ScrollPanel horizontal>
        <Row gap="siblingSpace" paddingX="screenEdge">
          {games.map((event) => (
            <GameCard key={event.eventId} event={event} width={CARD_WIDTH} />
          ))}
          <ScoreboardBookEnd eventList={eventList} />
        </Row>
      </ScrollPanel>
    </Column>
  );
}
