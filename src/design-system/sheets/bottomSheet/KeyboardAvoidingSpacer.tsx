import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useKeyboardHeight } from '../useKeyboardHeight';
import { Box } from '../../sportsbook/layout/Box';
import { useSafeInsets } from '../useSafeInsets';

/** What lies below the caller: the tab bar around it or, outside of any tabs, the system's own bar. */
function useInternalBottomTabBarHeight(): number {
  const tabBarHeight = useContext(BottomTabBarHeightContext);
  const { bottom } = useSafeInsets();
  return tabBarHeight || bottom;
}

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
