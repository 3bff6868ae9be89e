import { isWeb } from '#/config/platform/platformChecks';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { roomForText } from '#/config/theme/textScale';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BaseIndicators } from '../bases/BaseIndicators';
import type { BoardScore } from './scores/boardScore';
import type { BoardTeams } from './scores/boardTeams';
import { BaseballPlate } from '../bases/BaseballPlate';
import { INTERRUPTED_HEIGHT, MatchStateIndicator } from './MatchStateIndicator';
import { TeamBlock } from './TeamBlock';

export interface GameBoardProps extends BoardTeams {
  /** Absent until it has come. */
  score: BoardScore | undefined;
  isOver: boolean;
  eventTypeId: number | undefined;
  /** College football has helmets for badges: they look at each other. */
  hasHelmets: boolean;
}

/** Between the clock and what stands below it, in points. */
const GAP = 4;

/** Where "3rd & 7 at PAL 32" takes two lines, the second begins with "at". */
const keepPlaceTogether = (location: string) => location.replace(/ at (\S+) /, ' at\u00A0$1\u00A0');

/** Balls, strikes and outs take more room than a clock. */
function getMiddleWidth(displayWidth: number, isBaseball: boolean) {
  if (isBaseball) return displayWidth < 360 ? 128 : 144;
  return displayWidth <= (isWeb ? 359 : 400) ? 100 : 140;
}

/** Of a football game, whose place on the field takes two lines where it has to. */
function getMiddleHeight(middleWidth: number) {
  const lines = middleWidth < roomForText(125) ? 2 : 1;
  return INTERRUPTED_HEIGHT + GAP + roomForText(14 * lines);
}

/** Both teams with their scores and, between them, where the game stands. */
export function GameBoard({ leftTeam, rightTeam, score, isOver, eventTypeId, hasHelmets }: GameBoardProps) {
  const { width } = useDisplayDimensions();
  const left = score?.sides[leftTeam.teamSide];
  const right = score?.sides[rightTeam.teamSide];
  const { plate, location, interruption } = score ?? {};
  const hasMarkers = eventTypeId === EventTypeId.AMERICAN_FOOTBALL && !isOver;
  const isBasketball = eventTypeId === EventTypeId.BASKETBALL;
  const isBaseball = eventTypeId === EventTypeId.BASEBALL;
  const clock = score?.clock ?? (isBasketball && !isOver ? QVLocalisedString('scoreboard.live') : undefined);
  const middleWidth = getMiddleWidth(width, isBaseball);
  return (
    <Row width="100%" alignChildren="center">
      <TeamBlock
        team={leftTeam}
        side={left}
        isOnLeft
        isFlipped={false}
        hasFullName={isBaseball}
        hasCaption={isBasketball}
        hasMarker={hasMarkers}
      />
      <Column
        width={middleWidth}
        // A timeout must not push the prices away from the finger.
        minHeight={hasMarkers ? getMiddleHeight(middleWidth) : undefined}
        alignChildren="center"
        contentPosition="center"
        gap={GAP}
      >
        {clock && (
          <Row alignChildren="center" gap="smaller">
            <MatchStateIndicator
              label={clock}
              isOver={isOver}
              interruption={interruption}
              leftSide={leftTeam.teamSide}
            />
            {plate && <BaseIndicators bases={plate.bases} darkInactive />}
          </Row>
        )}
        {plate && <BaseballPlate {...plate} />}
        {location && (
          <Text fontSize="smallcopy" color="contentOnDark" textAlign="center" numberOfLines={2} testID="game-location">
            {keepPlaceTogether(location)}
          </Text>
        )}
      </Column>
      <TeamBlock
        team={rightTeam}
        side={right}
        isOnLeft={false}
        isFlipped={hasHelmets}
        hasFullName={isBaseball}
        hasCaption={isBasketball}
        hasMarker={hasMarkers}
      />
    </Row>
  );
}
