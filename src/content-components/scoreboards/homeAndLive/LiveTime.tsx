import { useWindowDimensions } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { Box, Flex, Icon as KitIcon, LabelText, Tag } from '#/design-system/talvora';
import { MediaVideoStreaming } from '#/design-system/talvora/icon/generalIcons';
import { Icon } from '../../theme/Icon';
import { useExtendedTheme } from '../../theme/useExtendedTheme';
import { BaseballLive, type BaseballLiveProps } from '../bases/BaseballLive';

/** "RZ" in a frame. */
const RedZoneTag = ({ color }: { color: string }) => (
  <Svg width={22} height={16} viewBox="0 0 22 16" fill="none">
    <Rect x={0.75} y={0.75} width={20.5} height={14.5} rx={3} stroke={color} strokeWidth={1.5} />
    <Path
      d="M5 12V4h2.8a2.2 2.2 0 0 1 0 4.4H5M7.8 8.4L10 12M12.5 4H17l-4.5 8H17"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/** Clock and down stay on one line: this wide a screen, in points, holds them in the size that they are drawn in. */
const WIDTH_AS_DRAWN = 280;

export interface LiveTimeProps {
  tagText: string;
  /** The game clock, as the customer reads it. */
  time?: string;
  showVideoStream?: boolean;
  footballTime?: {
    redzone?: boolean;
    /** "3rd & 8". */
    downDescription?: string;
  };
  baseballData?: BaseballLiveProps;
}

/** Marks a game that is on: the live tag, the clock and where the game stands. */
export function LiveTime({ tagText, time, showVideoStream, footballTime, baseballData }: LiveTimeProps) {
  const { colors } = useExtendedTheme();
  const maxFontSizeMultiplier = useWindowDimensions().width / WIDTH_AS_DRAWN;
  const hasDetails = baseballData ? baseballData.inningHalf : time;
  return (
    <Flex height={20} mt="space1">
      <Flex height={20} align="center" bg="coreRed" borderRadius="borderRadius010" flexShrink={0}>
        <Tag intent="important" bg="coreRed" borderColor="coreRed">
          {tagText}
        </Tag>
        {showVideoStream && (
          <Box pr="space1">
            <KitIcon as={MediaVideoStreaming} color="contentOnDark" testID="video-stream-tag" />
          </Box>
        )}
      </Flex>
      {!!hasDetails && (
        <Flex gap="space1" align="center" pr="space1">
          <LabelText color="contentDefault" pl="space2" maxFontSizeMultiplier={maxFontSizeMultiplier}>
            {time}
          </LabelText>
          {!!baseballData?.inningHalf && <BaseballLive {...baseballData} />}
          {footballTime?.redzone && <Icon srcType="component" src={<RedZoneTag color={colors.contentDefault} />} />}
          {!!footballTime?.downDescription && (
            <LabelText color="contentDefault" maxFontSizeMultiplier={maxFontSizeMultiplier}>
              {footballTime.redzone ? footballTime.downDescription : `· ${footballTime.downDescription}`}
            </LabelText>
          )}
        </Flex>
      )}
    </Flex>
  );
}
