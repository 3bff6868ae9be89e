import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import { nativeView } from '#/shell/bridge/nativeView';
import type { BridgeAction } from './bridgeTypes';

export interface BridgeContainerProps<Event extends BridgeAction> {
  style?: ViewStyle;
  /** Called for each event of the view, in the order in which it sends them. */
  onDispatchToApp(event: { nativeEvent: Event }): void;
}

/** One of the shell's casino views. What it is to show, it is told through its handler. */
export const createNativeBridgeContainer = <Event extends BridgeAction>(
  viewName: string,
): ComponentType<BridgeContainerProps<Event>> => nativeView<BridgeContainerProps<Event>>(viewName);
