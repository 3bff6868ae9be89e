/*
 * Draws a pressable tile with a small icon and a label, which is also what a screen reader says.
 */
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { Box, ButtonText, Flex, Touchable } from '#/design-system/talvora';
import { Icon, type IconProps } from '../theme/Icon';
import { LogoFallback } from './LogoFallback';

interface MiniContentTileProps {
  /**
   * Spread after the default fallback, so a `FallbackComponent` given here replaces the logo, even
   * when it is explicitly `undefined`.
   */
  iconProps: IconProps;
  label: string;
  onClick: () => void;
}

/**
 * Also the input for the touch slop, so the touch area follows when the tile's height changes.
 */
const HEIGHT = 32;
/**
 * Fixes the height but is only a minimum for the width, so a wide drawing may take more room.
 */
const ICON_SIZE = 16;

/** A small raised way to a page. */
export const MiniContentTile = ({ iconProps, label, onClick }: MiniContentTileProps) => (
  <Touchable accessibilityRole="button" accessibilityLabel={label} hitSlop={touchSlop(HEIGHT)} onPress={onClick}>
    <Flex
      height={HEIGHT}
      align="center"
      gap="spaceBase"
      px="space2"
      borderRadius="borderRadius020"
      bg="backgroundSurface"
      boxShadow="elevationsBottomLow"
    >
      <Box height={ICON_SIZE} minWidth={ICON_SIZE}>
        <Icon FallbackComponent={<LogoFallback height={ICON_SIZE} />} {...iconProps} />
      </Box>
      <ButtonText size="sm" color="contentDefault">
        {label}
      </ButtonText>
    </Flex>
  </Touchable>
);
