/*
 * Chooses how an event appears on a board and wraps the result in an optional background and
 * bottom border. ScoreboardBody finds the live details and works out whether the event has begun
 * and whether it is over. Baseball that has begun goes to its own board; other events that have
 * begun get a status line above their sides, and those still to come get their start time beside
 * them. The rules for each sport decide how the sides show their scores.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { useOwnSelector } from '#/store/useOwnSelector';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { CompetitorStyle } from '#/live/model/liveVocabulary';
import { getSportDetails } from '#/live/model/scoreRecord';
import { createGetIsFinished } from '#/live/model/scoreSelectors';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import { useStateSelector } from '#/store/useStateSelector';
import { EventDayTime, type EventDayTimeProps } from './EventDayTime';
import {
  hasCustomScoreDetails,
  isLiveBaseball,
  isScoreBoxed,
  shouldHideCurrentScoresWhenFinished,
} from '../sportRules';
import { GameSituation } from './GameSituation';
import { LiveLine } from './LiveLine';
import { ScoreboardBaseball } from './ScoreboardBaseball';
import { type ScoreboardSide, TwoCompetitors } from './TwoCompetitors';

interface EventStartProps extends EventDayTimeProps {
  showDivider?: boolean;
  isMyBetsScoreboard?: boolean;
}

/** The column beside the sides of an event that has not begun. */
function EventStart({ showDivider = false, isMyBetsScoreboard = false, eventDay, eventTime }: EventStartProps) {
  // The rule and the left margin depend on this one value, so neither appears without the other.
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

export interface SportScoreboardProps {
  eventId: number;
  competitors: readonly ScoreboardSide[];
  /** One of them in play makes the event live. */
  marketIds: readonly string[];
  eventDay: string;
  eventTime: string;
  /**
   * Either of these flags counts as having begun. The second also goes into the check for whether
   * the game is over.
   */
  inPlay: boolean;
  isInPostInplayPeriod: boolean;
  sportDetails?: SportDetails;
  sportType?: string;
  isMyBetsScoreboard?: boolean;
  /** Above the markets of its event, where there is room. */
  isLarge?: boolean;
  showBottomBorder?: boolean;
  showDivider?: boolean;
  showBackgroundColor?: boolean;
  testID?: string;
}

/**
 * The three looks a side can have here: on a my-bets board, in a list, and on a large board.
 */
const { BET_SCOREBOARD, COMPACT, STANDARD } = CompetitorStyle;

function ScoreboardBody(props: SportScoreboardProps) {
  const { eventId, sportType, isInPostInplayPeriod, inPlay, isMyBetsScoreboard = false, isLarge = false } = props;
  const { competitors, marketIds, testID } = props;
  // Details handed in by the caller win; the store is asked by event ID when there are none, so a
  // board also works with just the ID.
  const sportDetails = useStateSelector((state) => props.sportDetails ?? getSportDetails(state, { eventId }));
  // Being over is separate from having begun: an event still marked in play can be finished. This
  // is a hook, so it must stay above the baseball return.
  const isOver = useOwnSelector(createGetIsFinished, { eventId, sportDetails, isInPostInplayPeriod });
  const hasBegun = inPlay || isInPostInplayPeriod;
  // Baseball that hasn't begun falls through to the ordinary layout with a start time.
  if (isLiveBaseball(sportType, hasBegun)) {
    return <ScoreboardBaseball {...props} isEventFinished={isOver} />;
  }
  // Anything but text counts as no situation, and GameSituation then draws nothing.
  const situation = typeof sportDetails?.situation === 'string' ? sportDetails.situation : undefined;
  // Used by both layouts below. Tennis, for example, gets boxed points and set-by-set figures, and
  // its points go when the match ends; soccer gets a plain score with neither. The my-bets look
  // takes precedence over the large one, though isLarge still turns on the separator.
  const sides = (
    <TwoCompetitors
      eventId={eventId}
      competitors={competitors}
      marketIds={marketIds}
      inPlay={inPlay}
      sportDetails={sportDetails}
      sportType={sportType}
      isInPostInplayPeriod={isInPostInplayPeriod}
      style={isMyBetsScoreboard ? BET_SCOREBOARD : isLarge ? STANDARD : COMPACT}
      displayInBox={isScoreBoxed(sportType)}
      renderCustomScoreDetails={hasCustomScoreDetails(sportType)}
      hideCurrentScoresWhenFinished={shouldHideCurrentScoresWhenFinished(sportType)}
      isScoreBoard={!isLarge}
      hasSeparator={isLarge}
      testID={testID}
    />
  );
  // LiveLine drops the situation once the game is over, so it can be passed here unconditionally.
  if (hasBegun) {
    return (
      <Column paddingX={isMyBetsScoreboard ? 0 : 'screenEdge'} paddingY="smaller" gap="smallest">
        <LiveLine
          eventId={eventId}
          sportDetails={sportDetails}
          isEventFinished={isOver}
          isInPostInplayPeriod={isInPostInplayPeriod}
        >
          <GameSituation situation={situation} />
        </LiveLine>
        <Row>{sides}</Row>
      </Column>
    );
  }
  return (
    <Row paddingLeft={isMyBetsScoreboard ? 0 : 'screenEdge'} paddingY="smaller" gap="small">
      {sides}
      <EventStart {...props} />
    </Row>
  );
}

/** An event on a board: its sides with their scores, and its clock or start. */
export const SportScoreboard = (props: SportScoreboardProps) => (
  <Column
    backgroundColor={props.showBackgroundColor ? 'content' : undefined}
    borderBottomWidth={props.showBottomBorder ? 1 : 0}
    borderBottomColor="internal"
  >
    <ScoreboardBody {...props} />
  </Column>
);
