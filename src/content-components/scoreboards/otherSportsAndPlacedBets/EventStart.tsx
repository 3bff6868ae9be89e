/*
 * Sets the day and time of a coming event in a centred column, with a thin vertical rule before it
 * where the layout calls for one.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { EventDayTime, type EventDayTimeProps } from './EventDayTime';

interface EventStartProps extends EventDayTimeProps {
  showDivider?: boolean;
  isMyBetsScoreboard?: boolean;
}

/** The column beside the sides of an event that has not begun. */
export function EventStart({ showDivider = false, isMyBetsScoreboard = false, eventDay, eventTime }: EventStartProps) {
  // My-bets boards get the rule even if showDivider is false. The left margin follows this same
  // flag, so the text keeps clear of the rule.
  const hasDivider = showDivider || isMyBetsScoreboard;
  return (
    <Row>
      {hasDivider && <Box width={1} backgroundColor="rowDivider" marginY="siblingSpace" />}
      <Column
        contentPosition="center"
        marginLeft={hasDivider ? 'small' : 0}
        marginRight={isMyBetsScoreboard ? 0 : 'screenEdge'}
        testID="base-event-clock"
      >
        <EventDayTime eventDay={eventDay} eventTime={eventTime} />
      </Column>
    </Row>
  );
}
