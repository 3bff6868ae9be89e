/*
 * Draws a tab whose text, ground and border depend on whether it is selected. It keeps no state:
 * the parent passes `selected` and changes it on a press.
 */
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { Box, ButtonText, Touchable } from '#/design-system/talvora';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { useExtendedTheme } from '../theme/useExtendedTheme';

interface FilterButtonProps {
  label: string;
  selected?: boolean;
  /**
   * May be missing; a press then does nothing.
   */
  onPress?: () => void;
}

/**
 * Tells `touchSlop` the expected height but does not set it: padding, text and border do, so a
 * change there belongs here, too.
 */
const HEIGHT = 36;

/** One of several views of a list. */
export function FilterButton({ label, selected = false, onPress }: FilterButtonProps) {
  // Text and ground come as theme colours and go through `colorRGB`; the border names its token
  // directly.
  const { colors } = useExtendedTheme();
  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityLabel={label}
      accessibilityState={{ selected }}
      flexShrink={1}
      hitSlop={touchSlop(HEIGHT)}
      onPress={() => onPress?.()}
    >
      <Box
        px="space3"
        py="space2"
        borderRadius="borderRadius030"
        borderWidth="borderWidth010"
        borderColor={selected ? 'linkDefaultBase' : 'borderSubtle'}
        bg={colorRGB(selected ? colors.filterButtonBackgroundActive : colors.filterButtonBackground)}
        testID="filter-button-styled-container"
      >
        <ButtonText size="md" color={colorRGB(selected ? colors.filterButtonTextActive : colors.filterButtonText)}>
          {label}
        </ButtonText>
      </Box>
    </Touchable>
  );
}
