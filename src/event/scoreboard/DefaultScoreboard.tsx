import { isWeb } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { EventScoreboard } from './EventScoreboard';
import { ScoreboardCarousel } from '../otherGames/ScoreboardCarousel';

interface DefaultScoreboardProps {
  eventId: number;
  isFinished: boolean;
  hasCarousel: boolean;
}

const below = { orientation: 'down', blur: 4 } as const;

/** For sports without a scoreboard of their own: how the game stands, below the way to the others. */
export const DefaultScoreboard = ({ eventId, isFinished, hasCarousel }: DefaultScoreboardProps) => (
  <Column
    backgroundColor="plain"
    shadow={below}
    marginBottom={isWeb ? 'siblingSpace' : 0}
    paddingTop={hasCarousel ? 0 : 'siblingSpace'}
    testID="default-scoreboard-container"
  >
    {hasCarousel && <ScoreboardCarousel eventId={eventId} />}
    <EventScoreboard eventId={eventId} isFinished={isFinished} />
  </Column>
);
