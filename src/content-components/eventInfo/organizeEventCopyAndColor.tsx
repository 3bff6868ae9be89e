import type { ReactNode } from 'react';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { BodyText, Box, Flex, Touchable } from '#/design-system/talvora';

export interface EventMatchup {
  matchup: string;
  /** The matchup's two sides, the away team on the left. They take the place of the one text. */
  teams?: {
    leftTeam: string;
    leftSub?: string;
    delimiter: string;
    rightTeam: string;
    rightSub?: string;
  };
  awayIcon?: ReactNode;
  homeIcon?: ReactNode;
  onPress?: () => void;
  testId?: string;
}

type Color = 'contentLink' | 'contentDefault';
interface TeamProps {
  team: string;
  sub: string | undefined;
  side: 'left' | 'right';
  color: Color;
}

const LINE_HEIGHT = 20;

/** Both sides share the room beside the delimiter, so that it stands in the middle. */
const Team = ({ team, sub, side, color }: TeamProps) => {
  const textAlign = side === 'left' ? 'right' : 'left';
  return (
    <Box flex={1}>
      <BodyText color={color} textAlign={textAlign} numberOfLines={1} ellipsizeMode="tail">
        {team}
      </BodyText>
      {!!sub && (
        <BodyText size="sm" color={color} textAlign={textAlign}>
          {sub}
        </BodyText>
      )}
    </Box>
  );
};

/** Who plays whom, as a link where it leads to the event. */
export function organizeEventCopyAndColor({ matchup, teams, awayIcon, homeIcon, onPress, testId }: EventMatchup) {
  const color = onPress ? 'contentLink' : 'contentDefault';
  const copy = (
    <Flex
      px="space1"
      align="center"
      justify="center"
      gap="space1"
      width={teams && '100%'}
      testID={testId ? `${testId}-event-matchup` : 'event-matchup'}
    >
      {teams ? (
        <>
          <Team side="left" team={teams.leftTeam} sub={teams.leftSub} color={color} />
          {awayIcon}
          <BodyText color={color} mx="space05">
            {teams.delimiter}
          </BodyText>
          {homeIcon}
          <Team side="right" team={teams.rightTeam} sub={teams.rightSub} color={color} />
        </>
      ) : (
        <BodyText color={color} textAlign="center" flexShrink={1}>
          {matchup}
        </BodyText>
      )}
    </Flex>
  );
  if (!onPress) return copy;
  return (
    <Touchable
      flexShrink={1}
      width={teams && '100%'}
      accessibilityRole="link"
      hitSlop={touchSlop(LINE_HEIGHT)}
      onPress={() => onPress()}
    >
      {copy}
    </Touchable>
  );
}
