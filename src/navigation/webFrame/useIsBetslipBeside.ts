import { isMobileWeb } from '#/config/platform/platformChecks';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';

/**
 * Whether the betslip stands beside the page, in a window with room for it. Elsewhere a bar leads to it: also in a tablet's
 * browser, where prices lead to the app and it would stay empty.
 */
export const useIsBetslipBeside = () => useDisplaySize() === DisplaySize.LARGE && !isMobileWeb;
