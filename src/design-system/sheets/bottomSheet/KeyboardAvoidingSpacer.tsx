import { useKeyboardHeight } from '../useKeyboardHeight';
import { Box } from '../../sportsbook/layout/Box';
import { useInternalBottomTabBarHeight } from './useInternalBottomTabBarHeight';

interface KeyboardAvoidingSpacerProps {
  /** What already lies between the sheet's body and the screen's edge, in points. */
  extraOffset?: number;
  enabled?: boolean;
}

/** At the end of a sheet's body: as high as the keyboard reaches into it. */
export function KeyboardAvoidingSpacer({ extraOffset = 0, enabled = true }: KeyboardAvoidingSpacerProps) {
  const barHeight = useInternalBottomTabBarHeight();
  const keyboardHeight = useKeyboardHeight(enabled);
  if (!enabled) return null;
  const height = Math.max(0, keyboardHeight - barHeight - extraOffset);
  return <Box fill={keyboardHeight > 0} height={height} minHeight={height} />;
}
