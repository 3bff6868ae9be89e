import { isWeb } from '#/config/platform/platformChecks';
import { roomForText } from '#/config/theme/textScale';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GameBreak } from '#/services/documents/live/scores';
import type { TeamSide } from '#/event/model/eventPageOptions';
import { rotateContent } from './rotateContent';

const breakColors: Readonly<Partial<Record<string, BackgroundColor>>> = {
  timeout: 'scoreboardTimeout',
  challenge: 'scoreboardChallenges',
  review: 'scoreboardUnderReview',
};

const LABEL_HEIGHT = 19;
const FRAME = 2;

/** While something interrupts the game, in points. */
const LEAST_WIDTH = isWeb ? 96 : 88;
export const INTERRUPTED_HEIGHT = LABEL_HEIGHT + 3 * FRAME + roomForText(14);

interface MatchStateIndicatorProps {
  /** Clock or inning. */
  label: string;
  isOver?: boolean;
  interruption?: GameBreak;
  /** The side of the team that stands on the left. */
  leftSide: TeamSide;
}

const Chevron = ({ isLeft = false, isShown }: { isLeft?: boolean; isShown: boolean }) => (
  <Box width={6} height={7} style={isLeft ? rotateContent : undefined}>
    {isShown && (
      <Icon
        name="possession"
        width={6}
        height={7}
        fill="contentOnDark"
        accessibilityLabel="match-state-indicator-chevron-icon"
      />
    )}
  </Box>
);

/** Where a game stands, and what interrupts it: the chevron points to the team that has asked for it. */
export function MatchStateIndicator({ label, isOver = false, interruption, leftSide }: MatchStateIndicatorProps) {
  const { type = '', team, text } = interruption ?? {};
  const breakColor = text ? breakColors[type] : undefined;
  const isOnLeft = team === leftSide;
  return (
    <Column
      minWidth={type ? LEAST_WIDTH : undefined}
      padding={breakColor ? FRAME : 0}
      borderRadius={2}
      backgroundColor={breakColor}
      alignChildren="stretch"
    >
      <Row
        height={LABEL_HEIGHT}
        alignChildren="center"
        contentPosition="center"
        paddingX="siblingSpace"
        borderRadius="liveTag"
        backgroundColor={isOver ? 'scoreboardStatsBackground' : 'liveBettingCurrentInnings'}
      >
        <Text fontSize="smallcopy" fontVariation="700" color="contentOnDark" numberOfLines={1} testID="game-clock">
          {label}
        </Text>
      </Row>
      {breakColor && (
        <Row alignChildren="center" contentPosition="center" gap="screenEdgeHalf" paddingTop={FRAME}>
          {team && <Chevron isLeft isShown={isOnLeft} />}
          <Text
            fontSize="smallcopy"
            fontVariation="700"
            color={type === 'review' ? 'dark' : 'contentOnDark'}
            numberOfLines={1}
          >
            {text}
          </Text>
          {team && <Chevron isShown={!isOnLeft} />}
        </Row>
      )}
    </Column>
  );
}
