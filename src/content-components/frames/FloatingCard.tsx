import type { ReactNode } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { BodyText, Box } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import type { TextProps } from '#/design-system/talvora/text/Text';

type Color = ColorToken | RawColor;

interface FloatingCardProps {
  text?: string;
  /** Takes the place of the text and its icons. */
  headerChildren?: ReactNode;
  /** Such as the colour of a team; it has to carry white. */
  headerColor?: Color;
  headerBorderColor?: Color;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  children: ReactNode;
  bodyColor?: Color;
  testId?: string;
}

export const baseTestId = 'floating-card';
const RADIUS = 9;

/** Lays out a body of statistics in a row. */
export const statsItemsFlexContainerProps = {
  paddingY: 'space2',
  paddingX: 'space4',
  flexDirection: 'row',
  justifyContent: 'space-between',
  width: '100%',
} as const satisfies BoxProps;

const wrapBodyText = (text: ReactNode, color: Color, fontSize: TextProps['fontSize']) => (
  <BodyText strong textAlign="center" color={color} fontSize={fontSize}>
    {text}
  </BodyText>
);

const wrapIcon = (icon: ReactNode, side: 'left' | 'right') => (
  <Box position="absolute" {...{ [side]: 16 }}>
    {icon}
  </Box>
);

/** A raised card under a coloured strip. */
export function FloatingCard({
  text = '',
  headerChildren,
  headerColor,
  headerBorderColor,
  leftIcon,
  rightIcon,
  children,
  bodyColor = 'backgroundSurface',
  testId,
}: FloatingCardProps) {
  const rootId = testId ? `${testId}-${baseTestId}` : baseTestId;
  return (
    <Box width="100%" borderRadius={RADIUS} bg="backgroundSurface" boxShadow="elevationsBottomLow" testID={rootId}>
      <Box
        minHeight={31}
        borderTopLeftRadius={RADIUS}
        borderTopRightRadius={RADIUS}
        borderBottomWidth={headerBorderColor ? 1 : 0}
        borderColor={headerBorderColor}
        bg={headerColor ?? 'backgroundSurface'}
        testID={`${rootId}-header`}
      >
        {headerChildren ?? (
          <Box
            flexGrow={1}
            alignItems="center"
            justifyContent="center"
            px={leftIcon || rightIcon ? 'space10' : 'space4'}
            py="space2"
          >
            {wrapBodyText(text, headerColor ? 'coreWhite' : 'contentStrong', 'headingXSmall')}
            {leftIcon && wrapIcon(leftIcon, 'left')}
            {rightIcon && wrapIcon(rightIcon, 'right')}
          </Box>
        )}
      </Box>
      <Box
        minHeight={47}
        borderBottomLeftRadius={RADIUS}
        borderBottomRightRadius={RADIUS}
        bg={bodyColor}
        testID={`${rootId}-body`}
      >
        {children}
      </Box>
    </Box>
  );
}
