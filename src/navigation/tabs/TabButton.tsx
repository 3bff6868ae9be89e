import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { isSecondPress } from '#/design-system/accessibility/doublePress';

/** The button that closes a page over the tabs lies where one of them is: pressed twice, it must not open that one. */
export const TabButton = ({ onPress, ...props }: BottomTabBarButtonProps) => (
  <PlatformPressable
    {...props}
    onPress={(event) => {
      if (!isSecondPress(event)) onPress?.(event);
    }}
  />
);
