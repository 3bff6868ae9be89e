/*
 * Draws a pressable row with its label in the middle and, unless told otherwise, a chevron close
 * behind it. A separator changes more than the line below: the row gets a fixed vertical padding,
 * a wider gap before the chevron and one more unit of minimum height. The separator lies inside
 * the touchable, so a press on it counts as a press on the row.
 */
import type { AccessibilityRole } from 'react-native';
import type { SpaceToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { BodyText, Box, Flex, Icon, Touchable } from '#/design-system/talvora';
import { ArrowsChevronDown, ArrowsChevronRight, ArrowsChevronUp } from '#/design-system/talvora/icon/generalIcons';
import { useExtendedTheme } from '../theme/useExtendedTheme';

export interface DefaultVariantProps {
  label: string;
  onClick?: () => void;
  /** Where that leads, for browsers. */
  href?: string;
  /**
   * Changes the chevron alone; what a press does is up to onClick and href.
   */
  arrowType?: 'RIGHT' | 'DOWN' | 'UP' | 'NONE';
  accessibilityRole?: AccessibilityRole;
  showHorizontalSeparator?: boolean;
  /**
   * Insets the separator as well as the label, so the two keep the same edges.
   */
  paddingX?: SpaceToken;
  /** Has no effect beside a separator. */
  paddingY?: SpaceToken;
  /**
   * Colours label and chevron alike; LinkRow takes it from the theme.
   */
  contentColor: RawColor;
}

/**
 * Needs an entry for each arrowType; the undefined one leaves the chevron out altogether.
 */
const arrows = { RIGHT: ArrowsChevronRight, DOWN: ArrowsChevronDown, UP: ArrowsChevronUp, NONE: undefined };

/** A centred label, by default with a chevron after it. */
export function DefaultVariant({
  label,
  onClick,
  href,
  arrowType = 'RIGHT',
  accessibilityRole,
  showHorizontalSeparator = false,
  paddingX = 'space4',
  paddingY = 'space2',
  contentColor,
}: DefaultVariantProps) {
  // Used for both width and height, which keeps the chevron's box square.
  const size = useExtendedTheme().sizes.inlineTextChevronArrowSize;
  const arrow = arrows[arrowType];
  return (
    <Touchable accessibilityRole={accessibilityRole} onPress={onClick} href={href}>
      <Flex
        bg="backgroundSurface"
        align="center"
        justify="center"
        minHeight={showHorizontalSeparator ? 50 : 49}
        gap={showHorizontalSeparator ? 'space4' : 'space05'}
        px={paddingX}
        py={showHorizontalSeparator ? 'space3' : paddingY}
      >
        <BodyText color={contentColor} numberOfLines={2} textAlign="center" flexShrink={1}>
          {label}
        </BodyText>
        {arrow && <Icon as={arrow} width={size} height={size} color={contentColor} testID={`${arrowType}-arrow`} />}
      </Flex>
      {showHorizontalSeparator && (
        <Box bg="backgroundSurface" px={paddingX}>
          <Box
            borderBottomWidth="borderWidthDefault"
            borderColor="borderSubtle"
            testID="link-row-horizontal-separator"
          />
        </Box>
      )}
    </Touchable>
  );
}
