import type { PressableProps } from 'react-native';

export interface PressSlopProps {
  hitSlop: PressableProps['hitSlop'];
}

/** A phone widens the touch area by itself. */
export const PressSlop = (_props: PressSlopProps) => null;
