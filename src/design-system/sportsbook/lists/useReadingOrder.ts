import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader goes by what it sees. */
export const useReadingOrder = (_cell: RefObject<View | null>, _index: number) => undefined;
