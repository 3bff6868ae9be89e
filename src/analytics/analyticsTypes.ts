export const LogLevel = { DEBUG: 'DEBUG', INFO: 'INFO', ERROR: 'ERROR' } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

export type EventParameters = Record<string, unknown>;
/** The parameters, or a function that makes them only when the event is really sent. */
export type EventPayload = EventParameters | (() => EventParameters | undefined);

/** Every member works detached from the object. Nothing here throws, and callers never wait for it. */
export interface Analytics {
  log(eventName: string, payload?: EventPayload, options?: unknown, level?: LogLevel): void;
  logDev(eventName: string, payload?: EventPayload, level?: LogLevel): void;
  setScreenParams(key: string, value: unknown, routeId: string): void;
  getCurrentScreenParams(key: string): unknown;
  logUserDetails(user: { userId: string; username?: string; email?: string }): void;
  userLoggedOut(): void;
  updateUserProperties(properties: Record<string, unknown>): void;
  registerNativeNavigationInstrumentation(containerRef: unknown): void;
  onRender(): void;
}
