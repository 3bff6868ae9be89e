/*
 * Opens the bets tab through the navigate function of the caller.
 */
import { RouteNames } from '#/config/routes/routeNames';

export const navigateToSavedBets = (navigate: (route: string) => void) => navigate(RouteNames.MY_BETS_TAB);
