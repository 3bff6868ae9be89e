/*
 * Lays a rounded card over a gradient. The gradient fills the outer box, and the header and a
 * surface panel are stacked on top of it. Props that the card doesn't use itself pass on to the
 * header.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import { LinearGradient } from '../frames/LinearGradient';
import { PopularCardHeader, type PopularCardHeaderProps } from './PopularCardHeader';

export interface GradientBackgroundCardProps extends PopularCardHeaderProps, Pick<BoxProps, 'width' | 'height'> {
  children: ReactNode;
  /** The colours of the brand without them. */
  gradientColors?: readonly string[];
  /** Anything but "vertical" runs from left to right. */
  gradientOrientation?: string;
}

/**
 * From the start point to the end point only `y` changes, so the colours run downwards.
 */
const topToBottom = [
  { x: 0, y: 0 },
  { x: 0, y: 1 },
] as const;
/**
 * Here `y` is equal at both ends and the colours change along `x` alone.
 */
const leftToRight = [
  { x: 0, y: 1 },
  { x: 1, y: 1 },
] as const;

/** A card on a gradient, which shows behind its header and as a thin frame. */
export function GradientBackgroundCard({
  children,
  width,
  height,
  gradientColors,
  gradientOrientation,
  ...header
}: GradientBackgroundCardProps) {
  // Used only when `gradientColors` is null or undefined; an empty list is passed on as it is.
  const { brandGradientColorStopsStart, brandGradientColorStopsEnd } = useExtendedTheme().colors;
  // The gradient must come first: it is taken out of the layout, and later siblings paint over it.
  // The panel's side and bottom margins leave the frame visible, and the hidden overflow cuts the
  // gradient to the rounded corners.
  return (
    <Box borderRadius="borderRadius030" overflow="hidden">
      <LinearGradient
        gradientColors={gradientColors ?? [brandGradientColorStopsStart, brandGradientColorStopsEnd]}
        gradientCoordinates={gradientOrientation === 'vertical' ? topToBottom : leftToRight}
        style={StyleSheet.absoluteFill}
      />
      <Box width={width} height={height}>
        <PopularCardHeader {...header} />
        <Box
          flexGrow={1}
          flexShrink={1}
          p="space3"
          mx="space1"
          mb="space1"
          gap="space2"
          borderRadius="borderRadius030"
          borderBottomLeftRadius="borderRadius020"
          borderBottomRightRadius="borderRadius020"
          bg="backgroundSurface"
        >
          {children}
        </Box>
      </Box>
    </Box>
  );
}
