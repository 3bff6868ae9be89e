/** Stacking layers, for `zIndex`. */
export const mainContentZIndex = 10;
/** For a betslip to come that stays at the page's foot. */
export const betslipFooterZindex = 11;
export const dropDownZIndex = 15;
export const navigationZIndex = 20;
export const headerNavigationZIndex = 21;
export const modalOverlayZIndex = 30;
export const maintenanceZIndex = 40;
/** For daily fantasy games to come, which cover everything. */
export const dfsOverlayZIndex = 50;
