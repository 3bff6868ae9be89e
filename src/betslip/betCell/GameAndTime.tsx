import { labelCase } from '#/config/theme/labelCase';
import { useIsNarrowForTexts } from '#/config/theme/useIsNarrowForTexts';
import { LiveTag } from '#/design-system/shared/tags/LiveTag';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

interface GameAndTimeProps {
  isLive: boolean;
  game?: string;
  gameColor: TextColor;
  gameCase?: 'uppercase';
  time?: string;
  timeColor?: TextColor;
  gameTestID?: string;
  timeTestID?: string;
}

/**
 * The game of a selection, and when it starts or that it has started. The times of all selections stand below each other:
 * at the end of their rows, or below the games where these need the whole row.
 */
export function GameAndTime({
  isLive,
  game,
  gameColor,
  gameCase,
  time,
  timeColor = 'subCopy',
  gameTestID,
  timeTestID,
}: GameAndTimeProps) {
  const isNarrow = useIsNarrowForTexts();
  return (
    <Box direction={isNarrow ? 'column' : 'row'} gap={isNarrow ? 'smaller' : 'siblingSpace'}>
      <Row fill={!isNarrow} alignChildren="start" gap="siblingSpace">
        {isLive && <LiveTag />}
        {game ? (
          <Text
            fill
            fontSize="smallcopy"
            color={gameColor}
            textTransform={gameCase}
            numberOfLines={3}
            testID={gameTestID}
          >
            {game}
          </Text>
        ) : null}
      </Row>
      {time && !isLive ? (
        <Text
          fontSize="smallcopy"
          fontVariation="condensed"
          textTransform={labelCase}
          color={timeColor}
          testID={timeTestID}
        >
          {time}
        </Text>
      ) : null}
    </Box>
  );
}
