import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { Box, HeaderText } from '#/design-system/talvora';
import { Image } from '#/design-system/talvora/layout/Image';
import { DEFAULT_PLAYER_IMAGE_SRC } from './defaultPlayerImage';

/** Where a small picture lies on a headshot. */
export const ItemPosition = {
  North: 'N',
  NorthEast: 'NE',
  East: 'E',
  SouthEast: 'SE',
  South: 'S',
  SouthWest: 'SW',
  West: 'W',
  NorthWest: 'NW',
} as const;
export type ItemPosition = (typeof ItemPosition)[keyof typeof ItemPosition];

/** The number on a picture that is a jersey, not a headshot. */
export interface Jersey {
  jerseyColor?: string;
  /** As it is written on the shirt: a text where it is "00". */
  jerseyNumber: number | string;
  jerseyTextSize?: 'xs' | 'sm' | 'md' | 'lg' | 'xl';
}

interface AdditionalImage {
  additionalImageUrl?: string;
  position: ItemPosition;
  largeAdditionalImage?: boolean;
}

export interface PlayerImageProps {
  playerImageUrl?: string;
  /** Shown when there is no headshot. */
  fallbackUrl?: string;
  /** Small pictures over the headshot, such as a team's logo. */
  additionalContent?: readonly AdditionalImage[];
  playerBorderColour?: ColorToken | RawColor;
  /** Behind the headshot and the small pictures; otherwise each has its own. */
  groundColour?: ColorToken;
  size?: number;
  largeAvatarImage?: boolean;
  jersey?: Jersey;
  jerseyEnabled?: boolean;
  additonalImageSize?: number;
  additionalImageInternalSize?: number;
  additonalImageLeftValue?: number;
  additonalImageTopValue?: number;
  dataTestID?: string;
}

const SIZE = 40;
const LARGE_SIZE = 72;

/** How far along the headshot a small picture stands, from its left and its top: 0, the middle or the end. */
function alongOf(position: ItemPosition) {
  const across = position.includes('W') ? 0 : position.includes('E') ? 1 : 0.5;
  const down = position.includes('N') ? 0 : position.includes('S') ? 1 : 0.5;
  return { across, down };
}

/** A player's headshot with the team's logo on it, or the team's jersey with the player's number. */
export function PlayerImage({
  playerImageUrl,
  fallbackUrl = DEFAULT_PLAYER_IMAGE_SRC,
  additionalContent = [],
  playerBorderColour = 'borderSubtle',
  groundColour,
  largeAvatarImage = false,
  size = largeAvatarImage ? LARGE_SIZE : SIZE,
  jersey,
  jerseyEnabled = false,
  additonalImageSize,
  additionalImageInternalSize,
  additonalImageLeftValue,
  additonalImageTopValue,
  dataTestID = 'player-image',
}: PlayerImageProps) {
  const [failedUrl, setFailedUrl] = useState<string>();
  const hasHeadshot = Boolean(playerImageUrl) && playerImageUrl !== failedUrl;
  // In the middle a small picture in the lower right corner would cover a part of the number.
  const isNumberAside = additionalContent.some(
    ({ additionalImageUrl, position }) => additionalImageUrl && position === ItemPosition.SouthEast,
  );
  const numberMargin = isNumberAside ? size / 5 : 0;
  return (
    <View style={{ width: size, height: size }}>
      <Box
        width={size}
        height={size}
        borderRadius="borderRadiusCircle"
        borderWidth="borderWidth010"
        borderColor={playerBorderColour}
        bg={groundColour ?? 'backgroundLayer'}
        overflow="hidden"
        alignItems="center"
        justifyContent="center"
        testID={dataTestID}
      >
        {hasHeadshot ? (
          <Image src={playerImageUrl} onError={() => setFailedUrl(playerImageUrl)} style={StyleSheet.absoluteFill} />
        ) : (
          <PlayerImageDefaultHeadshot fallbackUrl={fallbackUrl} testId={dataTestID} />
        )}
        {hasHeadshot && jerseyEnabled && jersey && (
          <HeaderText
            size={jersey.jerseyTextSize ?? 'sm'}
            // The jersey doesn't grow with texts.
            maxFontSizeMultiplier={1}
            mr={numberMargin}
            mb={numberMargin}
            color={jersey.jerseyColor === 'light' ? 'contentOnLight' : 'contentOnDark'}
          >
            {jersey.jerseyNumber}
          </HeaderText>
        )}
      </Box>
      {additionalContent.map(({ additionalImageUrl, position, largeAdditionalImage }) => {
        if (!additionalImageUrl) return null;
        const frame = additonalImageSize ?? (largeAdditionalImage ? size / 2 : size / 3);
        const picture = additionalImageInternalSize ?? frame * 0.75;
        const { across, down } = alongOf(position);
        return (
          <Box
            key={position}
            position="absolute"
            left={additonalImageLeftValue ?? across * (size - frame)}
            top={additonalImageTopValue ?? down * (size - frame)}
            width={frame}
            height={frame}
            borderRadius="borderRadiusCircle"
            bg={groundColour ?? 'backgroundSurface'}
            alignItems="center"
            justifyContent="center"
          >
            <Image src={additionalImageUrl} resizeMode="contain" style={{ width: picture, height: picture }} />
          </Box>
        );
      })}
    </View>
  );
}

interface DefaultHeadshotProps {
  fallbackUrl: string;
  testId: string;
}

const PlayerImageDefaultHeadshot = ({ fallbackUrl, testId }: DefaultHeadshotProps) => (
  <Image src={fallbackUrl} testID={`default-headshot-${testId}`} style={StyleSheet.absoluteFill} />
);
