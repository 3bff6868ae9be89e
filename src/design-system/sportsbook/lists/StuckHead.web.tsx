/*
 * Holds the head of a list at the top through CSS sticky positioning, without reading the scroll
 * offset.
 */
import { View, type ViewStyle } from 'react-native';
import type { StuckHead as StuckHeadOnPhone } from './StuckHead';

const stuck = { position: 'sticky', top: 0, zIndex: 1 } as unknown as ViewStyle;

/** Browsers hold it by themselves. */
export const StuckHead: typeof StuckHeadOnPhone = ({ isStuck, children }) => (
  <View style={isStuck && stuck}>{children}</View>
);
