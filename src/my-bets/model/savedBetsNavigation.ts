import { createAction } from '@reduxjs/toolkit';
import { RouteNames } from '#/config/routes/routeNames';

export const myBetsDefaultStateContentActions = {
  /** Opens a tab of the customer's bets, by its id. */
  selectTabDefaultState: createAction<string>('my_bets_default_state/SELECT_TAB'),
};

export const navigateToSavedBets = (navigate: (route: string) => void) => navigate(RouteNames.MY_BETS_TAB);
