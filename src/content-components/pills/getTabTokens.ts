import { COLORS } from '../theme/tokens';

/** How the tabs of a page look. */
export const getTabTokens = () => ({
  activeBorder: COLORS.contentLink,
  activeLabel: COLORS.contentLink,
  background: COLORS.backgroundSurface,
  borderHeight: 4,
  label: COLORS.contentStrong,
});
