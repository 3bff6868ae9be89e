import { createContext, useContext, type ReactNode } from 'react';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import type { TalvoraTheme } from '#/config/theme/tokens/themeTypes';

const TalvoraThemeContext = createContext<TalvoraTheme>(applyNativeThemeTransforms(THEMES.quorvel));

interface TalvoraProviderProps {
  /** A complete theme that went through `applyNativeThemeTransforms`. */
  theme: TalvoraTheme;
  children: ReactNode;
}

export function TalvoraProvider({ theme, children }: TalvoraProviderProps) {
  return <TalvoraThemeContext value={theme}>{children}</TalvoraThemeContext>;
}

/** The theme of the nearest provider: index a group by a token name. */
export function useTheme() {
  return useContext(TalvoraThemeContext);
}
