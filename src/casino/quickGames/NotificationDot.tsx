/*
 * Draws a badge that its parent places through `style`, with a number in it or empty. It lets
 * touches through to what lies below, yet screen readers can reach it by its label.
 */
import type { ViewStyle } from 'react-native';
import { roomForText } from '#/config/theme/textScale';
import { BodyText, Box } from '#/design-system/talvora';

interface NotificationDotProps {
  /** What is new, for screen readers. */
  name: string;
  /**
   * Left out, the dot stays empty; 0 would be drawn, since just undefined is tested for.
   */
  count?: number;
  style: ViewStyle;
}

/** Marks what the customer hasn't seen yet. */
export function NotificationDot({ name, count, style }: NotificationDotProps) {
  // Height and least width are the same, so a short count gives a circle and a longer one widens
  // it.
  const size = roomForText(18);
  return (
    <Box
      style={style}
      position="absolute"
      height={size}
      minWidth={size}
      alignItems="center"
      justifyContent="center"
      borderRadius="borderRadiusCircle"
      borderWidth={1}
      borderColor="coreWhite"
      bg="systemImportantBackgroundDefault"
      pointerEvents="none"
      accessible
      accessibilityLabel={QVLocalisedString('casinoGames.hub.newGames', { name })}
    >
      {count !== undefined && (
        <BodyText size="xs" strong color="coreWhite">
          {count}
        </BodyText>
      )}
    </Box>
  );
}
