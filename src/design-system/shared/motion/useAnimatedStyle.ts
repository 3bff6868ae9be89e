import type { ViewStyle } from 'react-native';
import { useAnimatedStyle as useLibraryStyle } from 'react-native-reanimated';

/**
 * The library writes into the list of dependencies that it is given, which the compiler keeps for the next drawing. By
 * this very name the build knows the functions that run beside the script.
 */
export function useAnimatedStyle<Style extends ViewStyle>(updater: () => Style, dependencies: readonly unknown[]) {
  'use no memo';
  return useLibraryStyle(updater, [...dependencies]);
}
