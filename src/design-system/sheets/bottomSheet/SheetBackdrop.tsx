import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

interface SheetBackdropProps extends BottomSheetBackdropProps {
  onPress?: () => void;
}

/** Dims the screen behind an open sheet; a tap closes the sheet. */
export const SheetBackdrop = (props: SheetBackdropProps) => (
  <BottomSheetBackdrop {...props} accessible={false} appearsOnIndex={0} disappearsOnIndex={-1} />
);
