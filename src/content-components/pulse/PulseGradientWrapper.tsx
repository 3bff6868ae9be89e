/*
 * Puts a gradient behind its children, stretched to the room there is. On the web the gradient is
 * a CSS background taken whole from the asset configuration; on native it is a `LinearGradient`
 * with theme colours, and the configuration gives only its start and end.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { isNative } from '#/config/platform/platformChecks';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { roomForText } from '#/config/theme/textScale';
import type { PulseAssetConfig } from './pulseHeaderAssets';

interface PulseGradientWrapperProps {
  children: ReactNode;
  assetConfig: PulseAssetConfig;
}

/**
 * Worked out once, when the module loads, and used by both branches.
 */
const MIN_HEIGHT = roomForText(185);

/** The panel that the cards lie on. */
export function PulseGradientWrapper({ children, assetConfig }: PulseGradientWrapperProps) {
  const { gradientWeb, gradientStartNative, gradientEndNative } = assetConfig;
  if (!isNative) {
    return (
      <Box grow minHeight={MIN_HEIGHT} style={{ backgroundImage: gradientWeb } as ViewStyle}>
        {children}
      </Box>
    );
  }
  return (
    <LinearGradient
      grow
      minHeight={MIN_HEIGHT}
      colors="pulseBackground"
      start={gradientStartNative}
      end={gradientEndNative}
    >
      {children}
    </LinearGradient>
  );
}
