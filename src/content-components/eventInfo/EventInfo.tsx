import type { ReactNode } from 'react';
import { BodyText, Box, Flex } from '#/design-system/talvora';
import { LiveTag } from './LiveTag';
import { type EventMatchup, organizeEventCopyAndColor } from './organizeEventCopyAndColor';

interface EventInfoProps extends EventMatchup {
  time: string;
  /** A live tag takes the place of the time. */
  inPlay: boolean;
  betTypeIcon?: ReactNode;
}

export const baseTestId = 'event-info-component';

/** An event in two lines: who plays, and when. */
export function EventInfo(props: EventInfoProps) {
  const { teams, awayIcon, homeIcon, time, inPlay, betTypeIcon, testId } = props;
  const rootId = testId ? `${testId}-${baseTestId}` : baseTestId;
  return (
    <Box px="space4" testID={rootId}>
      <Flex minHeight={20} mb="space2" align="center" justify="center" testID={`${rootId}-event-matchup-container`}>
        {!teams && awayIcon}
        {organizeEventCopyAndColor(props)}
        {!teams && homeIcon}
      </Flex>
      <Flex
        width="100%"
        height={18}
        align="center"
        justify="center"
        gap="space2"
        testID={`${rootId}-event-time-container`}
      >
        {betTypeIcon}
        {inPlay ? (
          <LiveTag testId="event-info-live-tag" />
        ) : (
          <BodyText size="sm" color="contentSubtle" numberOfLines={1} testID={`${rootId}-event-time`}>
            {time}
          </BodyText>
        )}
      </Flex>
    </Box>
  );
}
