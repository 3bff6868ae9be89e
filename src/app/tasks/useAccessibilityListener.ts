import { useEffect } from 'react';
import { AccessibilityInfo, PixelRatio } from 'react-native';
import type { Analytics } from '#/analytics/analyticsTypes';
import { ScreenReaderState } from '#/analytics/vendors/amplitudeProperties';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isWeb } from '#/config/platform/platformChecks';

export async function setAccessibilityAnalyticProperties(
  updateUserProperties: Analytics['updateUserProperties'],
  getFontScale: () => number,
  isScreenReaderEnabled: () => Promise<boolean>,
) {
  const fontScale = String(getFontScale());
  const { ENABLED, DISABLED } = ScreenReaderState;
  updateUserProperties({ fontScale, screenReaderState: (await isScreenReaderEnabled()) ? ENABLED : DISABLED });
}

/** Tells analytics once with which aids the customer uses the app. */
export function useAccessibilityListener() {
  const { analytics } = useDependencies();
  useEffect(() => {
    const { updateUserProperties } = analytics;
    // Browsers tell no page of a screen reader.
    if (isWeb) return updateUserProperties({ fontScale: String(PixelRatio.getFontScale()) });
    const isScreenReaderEnabled = () => AccessibilityInfo.isScreenReaderEnabled();
    setAccessibilityAnalyticProperties(
      updateUserProperties,
      () => PixelRatio.getFontScale(),
      isScreenReaderEnabled,
    ).catch((error: unknown) => console.warn('The screen reader could not be asked for:', error));
  }, [analytics]);
}

export function AccessibilityOrchestration() {
  useAccessibilityListener();
  return null;
}
