import { RouteNames } from '#/config/routes/routeNames';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';

/** The membership is a customer's own. */
export const MembershipLogIn = () => (
  <ScreenEmptyState
    titleCopy="promotions.quorvelPro.emptyState.title"
    subtitleCopy="promotions.quorvelPro.emptyState.subtitle"
    buttonCopy="promotions.quorvelPro.emptyState.button"
    buttonRouteName={RouteNames.LOGIN}
  />
);
