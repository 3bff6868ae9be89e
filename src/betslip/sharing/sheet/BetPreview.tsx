import { useState } from 'react';
import type { NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { nativeView } from '#/shell/bridge/nativeView';

/** What the shell is given to draw the picture of a bet. */
export interface BetPreviewViewProps {
  /** The text of a bet preview record. */
  betPreviewData?: string;
  themeMode: string;
  onBetPreviewSizeChange?: (event: NativeSyntheticEvent<{ height: number }>) => void;
  style?: StyleProp<ViewStyle>;
}

const BetPreviewContainerView = nativeView<BetPreviewViewProps>('BetPreviewContainerView');

/** The picture of a shared bet, as high as the shell draws it. */
export function BetPreview({ betPreview }: { betPreview: string }) {
  const { type } = useStyleTheme();
  const [height, setHeight] = useState(0);
  return (
    <BetPreviewContainerView
      betPreviewData={betPreview}
      themeMode={type}
      onBetPreviewSizeChange={({ nativeEvent }) => setHeight(nativeEvent.height)}
      // A view without any height is never drawn, and so never measured.
      style={{ width: '100%', height: Math.max(height, 1) }}
    />
  );
}
