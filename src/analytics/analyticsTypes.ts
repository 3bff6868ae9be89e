import { LogLevel } from '#/config/monitoring/logLevel';
import type { Dependencies } from '#/app/dependencies';
import type { EventName } from './catalogue/eventNames';

export { LogLevel };

export type EventParameters = Record<string, unknown>;

/** The parameters, or a function that makes them only when the event is really sent. */
export type EventPayload = EventParameters | ((dependencies: Dependencies) => EventParameters | undefined);

export interface AnalyticsUser {
  userId?: string;
  username?: string;
  email?: string;
}

/** Every member works detached from the object. Nothing here throws, and callers never wait for it. */
export interface Analytics {
  log(eventName: EventName, payload?: EventPayload, options?: unknown, level?: LogLevel): void;
  /** A developer's diagnostic: it reaches the log-monitoring vendors only. */
  logDev(eventName: EventName, payload?: EventPayload, level?: LogLevel): void;
  /** Keeps a parameter that every later event of that route carries. */
  setScreenParams(key: string, value: unknown, routeId: string): void;
  getCurrentScreenParams(key: string): unknown;
  logUserDetails(user: AnalyticsUser): void;
  userLoggedOut(): void;
  updateUserProperties(properties: Record<string, unknown>): void;
  registerNativeNavigationInstrumentation(containerRef: unknown): void;
  onRender(): void;
}
