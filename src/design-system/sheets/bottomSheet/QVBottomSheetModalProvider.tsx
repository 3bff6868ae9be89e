import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { type ReactNode, useMemo, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useScreenBelow } from '../../layers/useLayer';
import { CoveredView } from './CoveredView';
import { SheetHostContext } from './sheetHost';

/**
 * Hosts the sheets that components inside it present. They are drawn here: what they read from contexts must stand around
 * the host, not only around their owner.
 */
export function QVBottomSheetModalProvider({ children }: { children: ReactNode }) {
  const [covers, setCovers] = useState(0);
  const screen = useScreenBelow();
  const host = useMemo(() => ({ setCovers, screen }), [screen]);
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <BottomSheetModalProvider>
        <SheetHostContext value={host}>
          <CoveredView isCovered={covers > 0}>{children}</CoveredView>
        </SheetHostContext>
      </BottomSheetModalProvider>
    </GestureHandlerRootView>
  );
}
