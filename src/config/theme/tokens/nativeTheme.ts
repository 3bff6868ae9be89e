import type { DesignTheme, TalvoraTheme } from './themeTypes';

/** Turns the theme's map of breakpoints into the two lists that components read. */
export function buildTheme<Theme extends { readonly breakpoints: Readonly<Record<string, number>> }>(tokens: Theme) {
  const { breakpoints, ...groups } = tokens;
  return {
    ...groups,
    breakpoints: Object.values(breakpoints).map((width) => `${width}px`),
    breakpointNames: Object.keys(breakpoints),
  };
}

const builtThemes = new WeakMap<object, TalvoraTheme>();

/** A design theme as `TalvoraProvider` takes it; the same object every time, so that nothing draws again for it. */
export function applyNativeThemeTransforms<Theme extends DesignTheme>(theme: Theme) {
  const known = builtThemes.get(theme);
  const built = known ?? buildTheme(theme);
  if (!known) builtThemes.set(theme, built);
  return built as TalvoraTheme & Omit<Theme, 'breakpoints'>;
}
