import type { Market, Outright, SportEvent, World } from './worldTypes.ts';

/** What a market belongs to: one event, or a competition as a whole. */
export type MarketParent = SportEvent | Outright;

export const isEvent = (parent: MarketParent | undefined): parent is SportEvent =>
  parent !== undefined && 'phase' in parent;

export function findParent(world: World, eventId: number): MarketParent | undefined {
  return world.events.get(eventId) ?? world.outrights.get(eventId);
}

export function isInPlay(world: World, { eventId }: Market): boolean {
  return world.events.get(eventId)?.phase === 'live';
}
