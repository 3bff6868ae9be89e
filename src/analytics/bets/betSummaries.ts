/*
 * Small pure helpers that boil the selections or bets of a betslip down to single values for
 * analytics: counts, sums, a bet type, an in-play text, the earliest start. Where selections
 * disagree, the answer is mostly 'mixed'. Only getBetPlacedDate depends on the clock.
 */
import { formatPaddedDatesSlashFormat } from '#/config/dates/dateFormats';
import type { EventName } from '../catalogue/eventNames';

/** What the builders of bet events return: each is logged as it stands. */
export interface BetEvent {
  eventName: EventName;
  payload: Record<string, unknown>;
}

/**
 * Keeps 0, false and empty text, and drops null and undefined alone.
 */
export const isDefined = <Value>(value: Value | undefined | null): value is Value => value != null;
/**
 * Undefined counts as a value too, so callers filter first if it should not.
 */
export const countDistinct = (values: readonly unknown[]) => new Set(values).size;
/**
 * Rounding gives text, which is turned back into a number: 2.499 becomes 2.5.
 */
export const toCents = (value: number) => Number(value.toFixed(2));
/** Zero counts as missing. */
export const toCentsIfGiven = (value: number | undefined) => (value ? toCents(value) : undefined);
export const sumOf = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

export type BetTypeName = 'single' | 'normal_parlay' | 'sgp_parlay_plus' | 'single_game_parlay';

/**
 * The order of the checks decides: 3 selections from 3 events are a normal parlay, 4 from 2 are
 * 'sgp_parlay_plus', and 4 from 1 are a single-game parlay.
 */
export function getBetType(selectionCount: number, eventCount: number): BetTypeName {
  if (selectionCount === 1) return 'single';
  if (eventCount === selectionCount) return 'normal_parlay';
  return eventCount > 1 ? 'sgp_parlay_plus' : 'single_game_parlay';
}

/**
 * Unknown stays undefined and is not reported as 'false'.
 */
export function getInPlay(isInPlay: boolean | undefined): 'true' | 'false' | undefined {
  return isInPlay === undefined ? undefined : (`${isInPlay === true}` as const);
}

export function getInPlayGroup(selections: readonly { inPlay?: boolean }[]): string | undefined {
  const values = new Set(selections.map(({ inPlay }) => inPlay));
  // One unknown selection makes the whole group unknown, even if the others disagree.
  if (values.has(undefined)) return undefined;
  return values.size === 1 ? getInPlay([...values][0]) : 'mixed';
}

/** Over the positions that are known. */
export function getBetPosition<Position>(positions: ReadonlySet<Position>): Position | 'mixed' | undefined {
  return positions.size > 1 ? 'mixed' : [...positions][0];
}

export function getEarliestStart(selections: readonly { eventStartTime?: string }[]): string | undefined {
  const starts = selections.map(({ eventStartTime }) => eventStartTime).filter(isDefined);
  // Compares moments but returns the text as it was given. The sort works on a copy, and without
  // starts the result is undefined.
  return starts.toSorted((first, second) => Date.parse(first) - Date.parse(second))[0];
}

export function getBonusFundsProperties(isToggleOn: boolean, bets: readonly { bonusFundsUtilization?: string }[]) {
  const countOf = (utilization: string) =>
    isToggleOn ? bets.filter((bet) => bet.bonusFundsUtilization === utilization).length : 0;
  const full = countOf('full');
  const partial = countOf('partial');
  // Full use outranks partial: one full bet out of two gives 'mixed', whatever the other is. With
  // the toggle off both counts are 0, which leaves 'none'.
  let bonusFundsUtilization = 'none';
  if (full > 0) bonusFundsUtilization = full === bets.length ? 'full' : 'mixed';
  else if (partial > 0) bonusFundsUtilization = 'partial';
  return { bonusFundsUtilization, partialBonusFundsBetCount: partial, fullBonusFundsBetCount: full };
}

/** Today in New York, as "07/04/2026". */
export function getBetPlacedDate(): string {
  return formatPaddedDatesSlashFormat(new Date().toISOString(), 'NY');
}

export const onOrOff = (isOn: boolean | undefined) => (isOn ? 'on' : 'off');
