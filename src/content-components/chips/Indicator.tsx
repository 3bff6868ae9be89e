/*
 * Chooses between a number and a live sign inside one round box, which is sized by `size` and
 * coloured by the caller.
 */
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { BodyText, Box, Icon } from '#/design-system/talvora';
import { TimeLive } from '#/design-system/talvora/icon/generalIcons';

interface IndicatorProps {
  /**
   * Zero counts as none and gives the live sign, so a caller who wants nothing for zero has to
   * leave the component out.
   */
  count?: number;
  /**
   * Colours the number; the live sign stays white.
   */
  color?: ColorToken | RawColor;
  backgroundColor?: ColorToken | RawColor;
  testId?: string;
  size?: number;
}

const HIGHEST_COUNT = 99;

/** A count in a circle; without one, the sign of what is live. */
export function Indicator({
  count = 0,
  color = 'contentOnDark',
  backgroundColor = 'systemImportantBackgroundDefault',
  testId = 'notification-circle',
  size = 24,
}: IndicatorProps) {
  // 99 is shown as it is, 100 as "99+", with padding as the box then grows wider than a circle.
  const isBeyond = count > HIGHEST_COUNT;
  return (
    <Box
      height={size}
      minWidth={size}
      p={isBeyond ? 'space05' : 'space0'}
      alignItems="center"
      justifyContent="center"
      borderRadius="borderRadiusCircle"
      bg={backgroundColor}
      testID={testId}
    >
      {count === 0 ? (
        <Box testID="indicator-icon-image-svglive">
          <Icon as={TimeLive} color="coreWhite" />
        </Box>
      ) : (
        <BodyText size="sm" strong color={color} testID="notification-count">
          {isBeyond ? `${HIGHEST_COUNT}+` : count}
        </BodyText>
      )}
    </Box>
  );
}
