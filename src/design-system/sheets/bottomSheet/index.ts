export { BaseBottomSheetModal as QVBottomSheetModal } from './BaseBottomSheetModal';
export { QVBottomSheetModalProvider } from './QVBottomSheetModalProvider';
export { QVInternalBottomSheetModal } from './QVInternalBottomSheetModal';
export { QVMaxHeightBottomSheetModal } from './QVMaxHeightBottomSheetModal';
export type { BottomSheetHandle } from './useSheetHandle';
