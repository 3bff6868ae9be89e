import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';

interface SharedBetslipParams {
  sourceRoute?: string;
  collabBetSlip?: { id?: string };
  collabBetSlipId?: string;
}

const idOf = ({ collabBetSlip, collabBetSlipId }: SharedBetslipParams = {}) => collabBetSlip?.id ?? collabBetSlipId;

/** The shared betslip that prices on this page go to; nothing where they go to the customer's own. */
export function useSharedBetslip(routeName: RouteName | undefined): { id: string } | undefined {
  const screenParams = useScreenRouteParams<SharedBetslipParams>();
  const isFromSharedPage = screenParams.sourceRoute === RouteNames.PASS_THE_LEG;
  const isShared = routeName === RouteNames.PASS_THE_LEG || isFromSharedPage;
  const hasSharedBetslips = useFeatureFlag(Flag.PLIM_PASS_THE_LEG);
  if (!isShared || !hasSharedBetslips) return undefined;
  const id = idOf(screenParams) ?? (isFromSharedPage ? idOf(getGlobalRouterState()?.previousRoute?.params) : undefined);
  return { id: id ?? '' };
}
