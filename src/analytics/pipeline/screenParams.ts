import type { EventParameters } from '../analyticsTypes';

/** Parameters that a screen adds to every event logged while it is the current one. */
export class ScreenParams {
  private readonly byRoute = new Map<string, EventParameters>();

  get(routeId: string): EventParameters {
    return this.byRoute.get(routeId) ?? {};
  }

  set(key: string, value: unknown, routeId: string) {
    this.byRoute.set(routeId, { ...this.get(routeId), [key]: value });
  }
}
