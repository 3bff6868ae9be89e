import { overlay, withoutHeader } from './screenConfig';

/** The time that a shared bet takes to appear. */
export const MODAL_ANIMATION_DURATION = 250;

export const betSlipScreenRouteConfig = withoutHeader;
export const betPlacementScreenRouteConfig = overlay;
export const roundRobinScreenRouteConfig = withoutHeader;
export const teasersScreenRouteConfig = withoutHeader;
export const combinedRoundRobinTeasersConfig = withoutHeader;
export const deepLinkAddToBetSlipScreenRouteConfig = { headerShown: false, presentation: 'transparentModal' } as const;
export const editableSelectionsRouteConfig = withoutHeader;
export const editableBettingOpportunitiesRouteConfig = withoutHeader;
export const bettingOpportunitiesShowMoreModalScreenRouteConfig = withoutHeader;

export const OBPBetslipConfig = withoutHeader;
export const obpBetPlacementScreenRouteConfig = overlay;
export const expandableOBPPlayerModalRouteConfig = withoutHeader;

export const myBetsScreenRouteConfig = { title: 'My Bets' };
export const myBetsOtherStateModalScreen = withoutHeader;
export const shareBetScreenRouteConfig = { ...overlay, animationDuration: MODAL_ANIMATION_DURATION };
