import { guardedModule } from '../bridge/guardedModule';

export type ColorScheme = 'light' | 'dark';

interface ColorSchemeManager {
  setColorScheme(scheme: ColorScheme): void;
}

/** Tells the shell in which mode the app draws, so that native views follow; older shells don't ask for it. */
export function setNativeColorScheme(scheme: ColorScheme) {
  guardedModule<ColorSchemeManager>('ColorSchemeManager')?.setColorScheme(scheme);
}
