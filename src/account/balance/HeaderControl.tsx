/*
 * Draws a text with an icon as one pressable row, used for the actions below the balance.
 */
import { Icon, Text, Touchable } from '#/design-system/sportsbook';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';

interface HeaderControlProps {
  text: string;
  iconName: IconName;
  /**
   * For when the visible text says too little on its own, as with the bare word for showing the
   * balance.
   */
  accessibilityLabel?: string;
  onInteraction: () => void;
}

/** Below the balance: what can be done with it. */
export function HeaderControl({ text, iconName, ...touch }: HeaderControlProps) {
  // The caller's props are spread first, so the fixed ones after them win. The skeleton reserves
  // the same 44 of height.
  return (
    <Touchable
      {...touch}
      ignoresSecondPress
      accessibilityRole="button"
      effect="opacity"
      direction="row"
      alignChildren="center"
      gap="smaller"
      minHeight={44}
    >
      <Text color="linkDarkBackground" fontVariation="bold">
        {text}
      </Text>
      <Icon name={iconName} size={16} fill="linkDarkBackground" />
    </Touchable>
  );
}
