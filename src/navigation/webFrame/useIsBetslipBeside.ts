import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';

/** Whether the window has room for the betslip beside the page. Elsewhere a bar leads to it. */
export const useIsBetslipBeside = () => useDisplaySize() === DisplaySize.LARGE;
