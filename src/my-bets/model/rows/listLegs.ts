import type { BetHeader, BetLegRow, BetWithLegsRow, ParlayBetRow, SGPBetRow, SGPMultiBetRow } from './rowTypes';

type RowWithLegs = ParlayBetRow | BetWithLegsRow | SGPBetRow | SGPMultiBetRow;

/** Nothing for a row of another kind. */
export function readBet(row: object) {
  if ('parlayBetHeader' in row) {
    const { parlayBetHeader: header, parlayBetLegs: legs } = row as ParlayBetRow;
    return { header, legs };
  }
  if (!('betHeader' in row)) return undefined;
  const { betHeader: header, betLegs: legs } = row as Exclude<RowWithLegs, ParlayBetRow>;
  return { header, legs };
}

/**
 * The legs of a bet follow it as rows of their own: a list draws only those in sight, however many there are. They and
 * the rows stay the same objects.
 */
export function listLegs<Row extends object>(
  rows: readonly Row[],
  isExpanded: (header: BetHeader) => boolean,
): (Row | SGPBetRow | BetLegRow)[] {
  return rows.flatMap((row) => {
    const bet = readBet(row);
    return bet && isExpanded(bet.header) ? [row, ...listLegs(bet.legs, isExpanded)] : [row];
  });
}
