import { View } from 'react-native';
import type { PressSlopProps } from './PressSlop';

/** Browsers know no `hitSlop`: an unseen area behind the control's content takes the touches around it. */
export function PressSlop({ hitSlop }: PressSlopProps) {
  if (!hitSlop) return null;
  const slop = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop;
  const { top = 0, right = 0, bottom = 0, left = 0 } = slop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
