/*
 * Stacks up to six cards of other games above a button that leads back. The same list goes to the
 * cards and to the component that keeps their scores current. With no games the button still
 * stands, so the customer is not left without a way on.
 */
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useNavigation } from '#/navigation/router/useNavigation';
import { GameCard } from './GameCard';
import { OtherGamesScores } from './OtherGamesScores';
import { useOtherGames } from './useOtherGames';

/** The way on from a game that has ended: the competition's next ones, and back. */
export function MoreToBetOn({ eventId }: { eventId: number }) {
  const { goBackWithinSite } = useNavigation();
  const { games } = useOtherGames(eventId);
  return (
    <Column gap="siblingSpace" padding="screenEdge">
      <OtherGamesScores eventId={eventId} games={games} />
      {games.map((event) => (
        <GameCard key={event.eventId} event={event} />
      ))}
      <Button
        type="secondary"
        alignSelf="center"
        marginTop="siblingSpace"
        text={QVLocalisedString('emptyState.eventFinishedState.eventFinishedBackButton')}
        onInteraction={goBackWithinSite}
      />
    </Column>
  );
}
