import type { BreakpointRange } from './buildBreakpointRanges';

export interface BreakpointQuery {
  /** The range that holds the window's width. */
  current: string | null;
  is: (name: string) => boolean;
  /** Both included. */
  isBetween: (from: string, to: string) => boolean;
  isSmallerThan: (name: string) => boolean;
  isBiggerThan: (name: string) => boolean;
}

export function breakpointQuery(ranges: readonly BreakpointRange[], width: number): BreakpointQuery {
  const current = ranges.find(({ min, max }) => min <= width && width <= max)?.name ?? null;
  const positionOf = (name: string | null) => ranges.findIndex((range) => range.name === name);
  const here = positionOf(current);
  const isKnown = (name: string) => here >= 0 && positionOf(name) >= 0;
  return {
    current,
    is: (name) => current !== null && current === name,
    isBetween: (from, to) => isKnown(to) && positionOf(from) <= here && here <= positionOf(to),
    isSmallerThan: (name) => isKnown(name) && here < positionOf(name),
    isBiggerThan: (name) => isKnown(name) && here > positionOf(name),
  };
}
