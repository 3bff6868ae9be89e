/*
 * Draws one pill and passes its presses and its layout on to the bar. It keeps no state and paints
 * no ground of its own: selection changes only the text colour and the accessibility state, while
 * the bar slides a highlight to the place reported by onLayout.
 */
import type { LayoutChangeEvent } from 'react-native';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Touchable } from '../../sportsbook/press/Touchable';
import { Text } from '../../sportsbook/text/Text';

interface PillProps {
  title: string;
  isSelected: boolean;
  isLast: boolean;
  onPress: () => void;
  /** Its place in the bar. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Keeps the last pill off the end of the scrolled row; the others have a right margin of 0 and are
 * parted by their left margin.
 */
const SPACE_AFTER_LAST = 36;

export default function Pill({ title, isSelected, isLast, onPress, onLayout }: PillProps) {
  const { type, spacing } = useStyleTheme();
  const restingColor = type === SportsbookThemeMode.DARK ? 'primary' : 'linkDarkBackgroundHighlight';
  // The spaces widen the pill on both sides and are part of the accessibility label too.
  const label = ` ${title} `;
  return (
    <Touchable
      effect="opacity"
      direction="row"
      alignChildren="center"
      borderRadius={30}
      marginLeft="siblingSpace"
      marginY="siblingSpace"
      marginRight={isLast ? SPACE_AFTER_LAST : 0}
      paddingX="siblingSpace"
      hitSlop={{ top: spacing.siblingSpace, bottom: spacing.siblingSpace }}
      accessibilityRole="menuitem"
      accessibilityLabel={label}
      accessibilityState={{ selected: isSelected }}
      onInteraction={onPress}
      onLayout={onLayout}
    >
      <Text numberOfLines={1} ellipsizeMode="clip" color={isSelected ? 'copyDarkBackground' : restingColor}>
        {label}
      </Text>
    </Touchable>
  );
}
