import { useMemo, type ReactNode } from 'react';
import type { DesignTheme, TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import { TalvoraProvider as ThemeProvider } from '../talvora/TalvoraProvider';
import { breakpointLists } from './breakpoints/breakpointLists';

interface TalvoraProviderProps {
  /** A complete product theme, as `THEMES` holds it. */
  theme: Omit<DesignTheme, 'breakpoints'> & { readonly breakpoints?: unknown };
  children: ReactNode;
}

/** Installs a theme for the whole kit, also for the components that it shares with the phone's kit. */
export function TalvoraProvider({ theme, children }: TalvoraProviderProps) {
  // Each new object draws everything below again.
  const installed = useMemo<TalvoraTheme>(() => ({ ...theme, ...breakpointLists(theme.breakpoints) }), [theme]);
  return <ThemeProvider theme={installed}>{children}</ThemeProvider>;
}
