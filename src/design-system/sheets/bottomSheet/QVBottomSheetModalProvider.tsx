import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { type ReactNode, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { CoveredView } from './CoveredView';
import { CoverContext } from './useCover';

/**
 * Hosts the sheets that components inside it present. They are drawn here: what they read from contexts must stand around
 * the host, not only around their owner.
 */
export function QVBottomSheetModalProvider({ children }: { children: ReactNode }) {
  const [covers, setCovers] = useState(0);
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <BottomSheetModalProvider>
        <CoverContext value={setCovers}>
          <CoveredView isCovered={covers > 0}>{children}</CoveredView>
        </CoverContext>
      </BottomSheetModalProvider>
    </GestureHandlerRootView>
  );
}
