import { isNative } from '#/config/platform/platformChecks';
import { textScale } from '#/config/theme/textScale';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BoardSide } from './scores/boardScore';
import type { BoardTeam } from './scores/boardTeams';
import { PossessionMarker } from './PossessionMarker';
import { TeamBadge } from './TeamBadge';

type Timeouts = NonNullable<BoardSide['timeouts']>;

function getIndicatorColor(mark: number, { left, isInUse }: Pick<Timeouts, 'left' | 'isInUse'>) {
  if (isInUse && mark === left) return 'timeoutIndicatorInUse';
  return mark < left ? 'timeoutIndicatorAvailable' : 'timeoutIndicatorUsed';
}

/** A mark for each timeout that a team may take. */
const TimeoutIndicators = ({ total, ...timeouts }: Timeouts) => (
  <Row
    width="100%"
    height={2}
    contentPosition="center"
    accessible
    accessibilityRole="image"
    accessibilityLabel={QVLocalisedString(
      { quantity: timeouts.left, one: 'scoreboard.timeouts.one', other: 'scoreboard.timeouts.other' },
      { left: String(timeouts.left) },
    )}
  >
    {Array.from({ length: total }, (_, mark) => (
      <Box key={mark} fill maxWidth={15} height={2} marginX={1} backgroundColor={getIndicatorColor(mark, timeouts)} />
    ))}
  </Row>
);

/** Large enough for everybody, whatever the size of their texts. */
const SCORE_SIZE = 32 / textScale;
const SCORE_HEIGHT = 35 / textScale;

interface TeamBlockProps {
  team: BoardTeam;
  side: BoardSide | undefined;
  isOnLeft: boolean;
  isFlipped: boolean;
  /** Where it has no badge, in place of the short one. */
  hasFullName: boolean;
  /** Under the badge, which has room for it before it is known. */
  hasCaption: boolean;
  /** Whether the sport tells which team has the ball. */
  hasMarker: boolean;
}

/** A team and its score, with the badge on the outer side. On the wide pages of the web they keep near each other. */
export function TeamBlock({ team, side, isOnLeft, isFlipped, hasFullName, hasCaption, hasMarker }: TeamBlockProps) {
  const { logo, abbrName, shortName, name } = team;
  const testID = isOnLeft ? 'left-team' : 'right-team';
  const hasBadge = Boolean(logo && abbrName);
  const longName = hasFullName ? name : (shortName ?? name);
  const badge = (
    <TeamBadge
      logo={logo}
      abbrName={abbrName}
      isFlipped={isFlipped}
      caption={hasCaption ? (side?.caption ?? '') : undefined}
      testID={`${testID}-logo`}
    />
  );
  const marker = hasMarker && (
    <PossessionMarker isLeft={isOnLeft} hasPossession={side?.hasBall} isRedZone={side?.isInRedZone} />
  );
  return (
    <Row fill alignChildren="center" contentPosition={isOnLeft === isNative ? 'start' : 'end'}>
      {isOnLeft && marker}
      <Row shrink alignChildren="center" gap={hasCaption ? 'siblingSpace' : 'smaller'} testID={testID}>
        {isOnLeft && badge}
        <Column shrink minWidth={36} alignChildren="center">
          <Text
            color="contentOnDark"
            fontVariation={side?.hasBall ? '700' : '400'}
            textAlign="center"
            numberOfLines={2}
            accessibilityLabel={name}
            testID={`${testID}-abbr`}
          >
            {hasBadge ? abbrName : longName}
          </Text>
          <Text
            color="contentOnDark"
            fontSize={SCORE_SIZE}
            lineHeight={SCORE_HEIGHT}
            fontVariation="700"
            testID={`${testID}-score`}
          >
            {side?.score ?? '-'}
          </Text>
          {side?.timeouts && <TimeoutIndicators {...side.timeouts} />}
        </Column>
        {!isOnLeft && badge}
      </Row>
      {!isOnLeft && marker}
    </Row>
  );
}
