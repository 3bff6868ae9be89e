import type { ReactNode } from 'react';
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { ScoreProps } from '#/live/model/scoreRecord';
import { GameClock } from '../GameClock';
import { RedZoneTag } from './RedZoneTag';

interface LiveLineProps extends ScoreProps {
  isEventFinished: boolean;
  isInPostInplayPeriod?: boolean;
  /** What else there is to say of the moment, unless the game is over. */
  children?: ReactNode;
}

/** Where a game stands, on a line of its own above its sides. */
export const LiveLine = ({ children, ...game }: LiveLineProps) => (
  <Row alignChildren="center" gap="smaller">
    {!game.isEventFinished && (
      <Row alignChildren="center">
        <LiveTag testID={`live-tag-${game.eventId}`} />
        <RedZoneTag isInRedzone={game.sportDetails?.isInRedzone === true} />
      </Row>
    )}
    <GameClock isCompact {...game} testID={`game-clock-${game.eventId}`} />
    {!game.isEventFinished && children}
  </Row>
);
