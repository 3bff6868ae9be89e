import type { UpNext } from '../markets/nextMarkets.ts';
import type { SideName, SportEvent } from '../worldTypes.ts';

const SIDES = ['home', 'away'] as const;
export const NO_GOAL = SIDES.length;
export const goalBy = (side: SideName) => SIDES.indexOf(side);

/** `toCome` is what each side is expected to score until the end. A level game of a sport without draws has a next goal. */
export function nextGoal(event: SportEvent, toCome: Record<SideName, number>, canEndWithoutGoal: boolean): UpNext[] {
  const rate = toCome.home + toCome.away;
  const none = canEndWithoutGoal ? Math.exp(-rate) : 0;
  if (rate === 0) return [];
  const goals = SIDES.map((side) => {
    const { name, teamId } = event[side];
    return { name, teamId, side, chance: (1 - none) * (toCome[side] / rate) };
  });
  const outcomes = canEndWithoutGoal ? [...goals, { name: 'No Goal', chance: none }] : goals;
  return [{ kind: 'goal', marketType: 'NEXT_GOAL', marketName: 'Next Goal', outcomes }];
}
