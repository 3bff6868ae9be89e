import { RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { EventContentDisplayTypes } from '#/services/documents/content';

/** The way to the bet builder's betslip from wherever the customer is building. */
export const getObpBetslipRoute = () => ({
  route: RouteNames.OBP_BETSLIP,
  parameters: { ...getGlobalRouterState()?.route.params, obpExperience: EventContentDisplayTypes.Kelvora },
});
