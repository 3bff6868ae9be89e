/*
 * Shows a running clock for a live game and the start time as text for the others. A prelive game
 * with a video stream gets a tag before the text; an upcoming one gets the text alone, even if its
 * liveTimeData reports a stream.
 */
import { Box, Flex, Icon, LabelText } from '#/design-system/talvora';
import { MediaVideoStreaming } from '#/design-system/talvora/icon/generalIcons';
import { LiveTime, type LiveTimeProps } from '../scoreboards/homeAndLive/LiveTime';

export interface GameTimeProps {
  type: 'live' | 'prelive' | 'upcoming';
  /** As the customer reads it; empty for live events. */
  startTime: string;
  liveTimeData?: LiveTimeProps;
}

/** The clock of a game that is on, or when it starts. */
export function GameTime({ type, startTime, liveTimeData }: GameTimeProps) {
  // Live games end here in any case: without liveTimeData nothing is drawn, and the start time is
  // no fallback.
  if (type === 'live') return liveTimeData && <LiveTime {...liveTimeData} />;
  return (
    <Flex gap="space1" align="center">
      {type === 'prelive' && liveTimeData?.showVideoStream && (
        <Box
          bg="systemInfoBackgroundSubtle"
          borderRadius="borderRadius010"
          py="space05"
          px="space1"
          testID="prelive-tag"
        >
          <Icon as={MediaVideoStreaming} color="systemInfoContentOnSubtle" testID="video-stream-tag" />
        </Box>
      )}
      <LabelText size="md" color="contentDefault">
        {startTime}
      </LabelText>
    </Flex>
  );
}
