/*
 * Draws the pieces of the floating button: a pressable half of fixed size, a slot whose width
 * follows whether there is a game to start, and an arrow whose scale does the reverse. The last
 * two work alike: a shared value starts at its final figure, an effect animates it when the flag
 * changes, and an animated style reads it. The caller has to flip both flags together, or the
 * arrow stays large beside a second half.
 */
import { type ReactNode, useEffect } from 'react';
import Animated, { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';

/**
 * Also the width of the open slot and the height of the line between the halves, so a change here
 * moves them together.
 */
export const BUTTON_SIZE = 44;
const OPENING_IN_MS = 250;

interface HubButtonProps {
  action: string;
  isDisabled: boolean;
  onPress(): void;
  children: ReactNode;
}

/** One half of the floating button. */
export const HubButton = ({ action, isDisabled, onPress, children }: HubButtonProps) => (
  <Touchable
    width={BUTTON_SIZE}
    height={BUTTON_SIZE}
    alignChildren="center"
    contentPosition="center"
    effect="opacity"
    disabled={isDisabled}
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('casinoGames.hub.button', { action })}
    onInteraction={onPress}
  >
    {children}
  </Touchable>
);

/** Makes room for the half that starts a game as soon as there is one. */
export function HubButtonSlot({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const width = useSharedValue(isOpen ? BUTTON_SIZE : 0);
  useEffect(() => width.set(withTiming(isOpen ? BUTTON_SIZE : 0, { duration: OPENING_IN_MS })), [isOpen, width]);
  const style = useAnimatedStyle(() => ({ width: width.get() }), [width]);
  // The child keeps its full 44 while the slot grows from 0, so without the clipping it would
  // stick out over the arrow during those 250 ms.
  return <Animated.View style={[{ overflow: 'hidden' }, style]}>{children}</Animated.View>;
}

/** Fills the button while that has no other half. */
export function HubArrow({ isAlone }: { isAlone: boolean }) {
  // Doubling draws the icon of 20 at 40, which still fits the 44 of its half. A transform leaves
  // the layout as it is, so nothing beside it moves.
  const scale = useSharedValue(isAlone ? 2 : 1);
  useEffect(() => scale.set(withSpring(isAlone ? 2 : 1)), [isAlone, scale]);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }), [scale]);
  return (
    <Animated.View style={style}>
      <Icon name="arrowUp" size={20} fill="copyDarkBackground" />
    </Animated.View>
  );
}
