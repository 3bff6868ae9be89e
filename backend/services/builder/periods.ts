import type { Market } from '../../world/worldTypes.ts';

/** The whole event; the others are named like the beginnings of their market types: "FIRST_HALF". */
export const WHOLE_EVENT = 'GAME';

/** The type of this kind of market for a part of the event. */
export const typeIn = (period: string, kind: string) => (period === WHOLE_EVENT ? kind : `${period}_${kind}`);

/** The parts of the event for which there is a market of one of these kinds; "HOME_TOTAL" is on a side of it. */
export function listPeriods(markets: readonly Market[], kinds: readonly string[]): string[] {
  const periods = markets.flatMap(({ marketType }) =>
    kinds.flatMap((kind) => {
      if (marketType === kind) return WHOLE_EVENT;
      return marketType.endsWith(`_${kind}`) ? marketType.slice(0, -kind.length - 1) : [];
    }),
  );
  return [...new Set(periods)].filter((period) => !/(^|_)(HOME|AWAY)$/.test(period));
}

/** "FIRST_HALF" is "First Half". */
export const describePeriod = (period: string) =>
  (period === WHOLE_EVENT ? 'full_game' : period.toLowerCase()).replaceAll(
    /(^|_)(\w)/g,
    (_match, gap, letter) => (gap ? ' ' : '') + letter.toUpperCase(),
  );
