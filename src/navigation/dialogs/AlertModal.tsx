import { View } from 'react-native';
import type { DialogConfig } from './alertSlice';

export function AlertModal(_dialog: DialogConfig) {
  return <View />;
}
