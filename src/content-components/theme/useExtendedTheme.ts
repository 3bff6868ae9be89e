import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import type { ContentTheme } from './contentThemes';

/** The theme that `ComponentThemeProvider` has put around a content component. */
export const useExtendedTheme = () => useTheme() as ContentTheme;
