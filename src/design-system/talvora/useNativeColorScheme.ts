import { useEffect } from 'react';
import { setNativeColorScheme, type ColorScheme } from '#/shell/device/colorSchemeManager';

/** Keeps the shell's native views in the mode of this subtree: told on every render, as the last one to draw wins. */
export function useNativeColorScheme(scheme: ColorScheme | undefined) {
  useEffect(() => {
    if (scheme) setNativeColorScheme(scheme);
  });
}
