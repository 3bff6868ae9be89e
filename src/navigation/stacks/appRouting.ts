import type { ComponentType } from 'react';
import type { RouteParams } from '../router/routerTypes';

export interface RouteState {
  name: string;
  params: RouteParams;
  path: string;
}

/** What a screen shows in its header and how it comes in: a fixed record, or a function of route and navigation. */
export type ScreenOptions =
  | object
  | ((screen: { route: { name: string; params?: object }; navigation: unknown }) => object);
export type ScreenComponent = ComponentType<object> & {
  /** Of a screen whose code loads when it is needed. */
  preload?(): Promise<unknown>;
};

type ComponentHandler = (route: RouteState, context: null) => ScreenComponent | undefined;
type ConfigHandler = (route: RouteState) => ScreenOptions | undefined;

/** Where the stacks find a route's screen and options. */
export interface AppRouting {
  addRouteComponentHandler(handler: ComponentHandler): void;
  addRouteConfigHandler(handler: ConfigHandler): void;
  getRouteComponent(route: RouteState, context: null): ScreenComponent | undefined;
  getRouteConfig(route: RouteState): ScreenOptions | undefined;
}

export function createAppRouting(): AppRouting {
  const componentHandlers: ComponentHandler[] = [];
  const configHandlers: ConfigHandler[] = [];
  return {
    addRouteComponentHandler: (handler) => void componentHandlers.push(handler),
    addRouteConfigHandler: (handler) => void configHandlers.push(handler),
    getRouteComponent(route, context) {
      for (const handler of componentHandlers) {
        const component = handler(route, context);
        if (component) return component;
      }
      return undefined;
    },
    getRouteConfig(route) {
      for (const handler of configHandlers) {
        const config = handler(route);
        if (config) return config;
      }
      return undefined;
    },
  };
}
