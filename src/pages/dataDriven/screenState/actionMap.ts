import {
  collapsibleClickAction,
  endWaitingAction,
  insertEmptyStateAction,
  insertLoadingStateAction,
  receiveDataAction,
} from './listActions';
import { pillBarClickAction } from './pillBar';
import type { DduiScreenState, ScreenActionServices } from './screenStateTypes';
import {
  receivePassTheLegDataAction,
  sportPageReceiveAdditionalTabsDataAction,
  sportPageReceiveSubLevelTabBarDataAction,
  sportPageReceiveTopLevelTabBarDataAction,
  sportPageSubLevelTabBarClickAction,
  sportPageTopLevelTabBarClickAction,
} from './sportPageActions';
import {
  receiveAdditionalTabsDataAction,
  receiveTabBarDataAction,
  receiveTabDetailsDataAction,
  tabBarClickAction,
} from './tabBarActions';

/** All that can happen to a page's state. The type of an action is the name of its handler. */
export const actionMap = {
  receiveDataAction,
  insertLoadingStateAction,
  insertEmptyStateAction,
  endWaitingAction,
  pillBarClickAction,
  collapsibleClickAction,
  receiveTabBarDataAction,
  receiveTabDetailsDataAction,
  receiveAdditionalTabsDataAction,
  tabBarClickAction,
  sportPageReceiveTopLevelTabBarDataAction,
  sportPageTopLevelTabBarClickAction,
  sportPageReceiveAdditionalTabsDataAction,
  sportPageSubLevelTabBarClickAction,
  sportPageReceiveSubLevelTabBarDataAction,
  receivePassTheLegDataAction,
};

type ActionMap = typeof actionMap;
export type ScreenAction = {
  [Type in keyof ActionMap]: { type: Type; payload: Parameters<ActionMap[Type]>[1]['payload'] };
}[keyof ActionMap];

type AnyHandler = (state: DduiScreenState, action: object, services: ScreenActionServices) => DduiScreenState;

export function applyScreenAction(
  state: DduiScreenState,
  action: ScreenAction,
  services: ScreenActionServices,
): DduiScreenState {
  const handler = actionMap[action.type] as AnyHandler | undefined;
  return handler?.(state, action, services) ?? state;
}
