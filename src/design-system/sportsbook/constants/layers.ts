/** Stacking layers, for `zIndex`. */
export const mainContentZIndex = 10;
/**
 * Higher numbers lie on top: 11 is just above the main content's 10, below 15.
 */
export const betslipFooterZindex = 11;
export const dropDownZIndex = 15;
export const navigationZIndex = 20;
export const headerNavigationZIndex = 21;
export const modalOverlayZIndex = 30;
export const maintenanceZIndex = 40;
export const dfsOverlayZIndex = 50;
