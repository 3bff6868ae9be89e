/*
 * Draws a square picture, chosen in the order headshot, team logo, fallback, and can set a small
 * round inset over its corner. Headshot and logo share a frame; the fallback comes bare, in its
 * own size and without the inset.
 */
import type { ReactNode } from 'react';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';

export interface PlayerImageProps {
  imageSize: number;
  playerImageUrl?: string;
  /** Takes the place of a headshot. */
  teamLogoUrl?: string;
  /** Stands in a round inset over the lower right corner. */
  smallImage?: ReactNode;
  /**
   * With the default of 24 and no smallImageOffsetRight, the inset sits at right -12, so half its
   * width hangs outside the picture. A larger right offset moves it outwards, a larger bottom
   * offset upwards.
   */
  smallImageSize?: number;
  smallImageOffsetBottom?: number;
  smallImageOffsetRight?: number;
  fallbackImageUrl?: string;
  fallbackImageSize?: number;
  imageMask?: 'circle' | 'none';
  backgroundColor?: BackgroundColor;
}

const square = (size: number) => ({ width: size, height: size });

/** A player's headshot, or the team's logo. */
export function PlayerImage({
  imageSize,
  playerImageUrl,
  teamLogoUrl,
  smallImage,
  smallImageSize = 24,
  smallImageOffsetBottom = 0,
  smallImageOffsetRight,
  fallbackImageUrl,
  fallbackImageSize,
  imageMask = 'circle',
  backgroundColor,
}: PlayerImageProps) {
  const src = playerImageUrl || teamLogoUrl;
  if (!src) {
    // The fallback needs both its URL and its size; if either is missing, nothing is drawn and no
    // space is kept.
    if (!fallbackImageUrl || !fallbackImageSize) return null;
    return <Image src={fallbackImageUrl} resizeMode="contain" style={square(fallbackImageSize)} />;
  }
  // Only a headshot is cut round; a logo could lose its corners.
  const isRound = Boolean(playerImageUrl) && imageMask === 'circle';
  return (
    <Box {...square(imageSize)}>
      <Box
        {...square(imageSize)}
        backgroundColor={backgroundColor}
        borderRadius={isRound ? 50 : 0}
        style={isRound ? masked : undefined}
      >
        <Image src={src} style={square(imageSize)} />
      </Box>
      {smallImage && (
        <Circle
          size={smallImageSize}
          absolute
          bottom={smallImageOffsetBottom}
          right={-(smallImageOffsetRight ?? smallImageSize / 2)}
          backgroundColor="plain"
          borderWidth={1}
          borderColor="internal"
        >
          {smallImage}
        </Circle>
      )}
    </Box>
  );
}

/**
 * A radius alone doesn't clip the image inside. The outer Box goes without this, as it would cut
 * off the inset.
 */
const masked = { overflow: 'hidden' } as const;
