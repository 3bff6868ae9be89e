import { BetType, BetTypeShort } from '#/services/documents/betting';
import type { OddsRecord } from '#/services/documents/odds';
import { parlayAndRoundRobinBetTypes } from './betInput';

interface ClassifiedBet {
  betType?: string;
  numLines?: number | null;
}

const isMultiple = ({ betType }: ClassifiedBet) =>
  betType !== undefined && parlayAndRoundRobinBetTypes.includes(betType);

export const isParlay = (bet: ClassifiedBet) => isMultiple(bet) && bet.numLines === 1;

/** A multiple of several lines that can be bet on. */
export const isRoundRobin = (bet: ClassifiedBet & { winAvgOdds?: OddsRecord }) =>
  isMultiple(bet) && (bet.numLines === undefined || (bet.numLines ?? 0) >= 2) && bet.winAvgOdds !== undefined;

// Both vocabularies list their types by the number of legs, beginning with the single.
const betTypesByLegs: readonly (readonly string[])[] = [
  Object.values(BetType).slice(0, Object.values(BetType).indexOf(BetType.TRIXIE)),
  Object.values(BetTypeShort),
];

/** The number of legs of a multiple, 0 for any other bet. */
export function betTypeToNumber(betType: string | undefined): number {
  const index = Math.max(...betTypesByLegs.map((betTypes) => betTypes.indexOf(betType ?? '')));
  return index > 0 ? index + 1 : 0;
}
