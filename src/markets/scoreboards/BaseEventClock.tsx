import { GameClock } from '#/content-components/live/GameClock';
import { GameSituation } from '#/content-components/live/GameSituation';
import { RedZoneTag } from '#/content-components/tags/RedZoneTag';
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { SportDetails } from '#/services/statistics/sportDetails';
import { EventDayTime, type EventDayTimeProps } from './EventDayTime';

export interface EventClockProps extends EventDayTimeProps {
  eventId: number;
  inPlay: boolean;
  isInPostInplayPeriod: boolean;
  isEventFinished: boolean;
  sportDetails?: SportDetails;
  /** "1st & 10 at KC 35" */
  situation?: string;
}

interface BaseEventClockProps extends EventClockProps {
  showDivider?: boolean;
  isMyBetsScoreboard?: boolean;
  isInRedzone?: boolean;
  hideScoreBox?: boolean;
}

/** The column beside the sides of an event: where it stands, or when it starts. */
export function BaseEventClock({
  showDivider = false,
  isMyBetsScoreboard = false,
  hideScoreBox = false,
  isInRedzone = false,
  ...event
}: BaseEventClockProps) {
  const { eventId, inPlay, isInPostInplayPeriod, isEventFinished, sportDetails, situation } = event;
  const isTight = isMyBetsScoreboard && (!hideScoreBox || isEventFinished);
  const hasDivider = showDivider || isMyBetsScoreboard;
  return (
    <Row>
      {hasDivider && <Box width={1} backgroundColor="rowDivider" marginY={isTight ? 'small' : 'siblingSpace'} />}
      <Column
        contentPosition="center"
        marginLeft={hasDivider ? 'small' : 0}
        marginRight={isMyBetsScoreboard ? 0 : 'screenEdge'}
        testID="base-event-clock"
      >
        {inPlay || isInPostInplayPeriod ? (
          <>
            {!isEventFinished && (
              <Row alignChildren="center">
                <LiveTag testID={`live-tag-${eventId}`} />
                <RedZoneTag isInRedzone={isInRedzone} />
              </Row>
            )}
            <GameClock
              isCompact
              eventId={eventId}
              isInPostInplayPeriod={isInPostInplayPeriod}
              isEventFinished={isEventFinished}
              sportDetails={sportDetails}
              testID={`game-clock-${eventId}`}
            />
            <GameSituation isCompact situation={situation} />
          </>
        ) : (
          <EventDayTime {...event} />
        )}
      </Column>
    </Row>
  );
}
