import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import type { ContentTheme } from './contentThemes';

/** The theme around a content component, with the roles that only such components draw with. */
export const useExtendedTheme = () => useTheme() as ContentTheme;
