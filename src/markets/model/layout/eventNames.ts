/** How an event's name joins its two sides: "A at B" names the away side first. */
export const EventSeparatorType = { AT: 'AT', VS: 'VS', NONE: 'NONE' } as const;
export type EventSeparatorType = (typeof EventSeparatorType)[keyof typeof EventSeparatorType];

/**
 * The spaces keep a separator from matching inside a word: "Atlanta v Denver" holds " v " but no "
 * At ".
 */
const betweenSpaces = (words: readonly string[]) => words.map((word) => ` ${word} `);
export const atSymbolSeparators = betweenSpaces(['@', 'At', 'AT', 'at']);
export const vsSymbolSeparators = betweenSpaces(['v', 'vs', 'V', 'VS', 'Vs']);

export interface Competitor {
  name: string;
  homeOrAway: 'HOME' | 'AWAY';
}

const findSeparator = (name: string, separators: readonly string[]) =>
  separators.find((separator) => name.includes(separator));

export function getMarketLayoutSeparator(name: string | undefined): EventSeparatorType {
  if (!name) return EventSeparatorType.NONE;
  if (findSeparator(name, atSymbolSeparators)) return EventSeparatorType.AT;
  return findSeparator(name, vsSymbolSeparators) ? EventSeparatorType.VS : EventSeparatorType.NONE;
}

/** In the order of the name. One without a separator is one competitor's. */
export function getCompetitorsByEventName(eventName = ''): Competitor[] {
  // At words are tried first, so a name with both kinds counts as away first, in step with
  // getMarketLayoutSeparator.
  const separator = findSeparator(eventName, atSymbolSeparators) ?? findSeparator(eventName, vsSymbolSeparators);
  if (!separator) return [{ name: eventName, homeOrAway: 'HOME' }];
  // Only the first place counts, and later ones stay in the second name. In "Lions at Bears" the
  // separator " at " starts at 5 and is 4 long, so the slices are "Lions" and, from 9 on, "Bears".
  const start = eventName.indexOf(separator);
  const names = [eventName.slice(0, start), eventName.slice(start + separator.length)];
  const sides = atSymbolSeparators.includes(separator) ? (['AWAY', 'HOME'] as const) : (['HOME', 'AWAY'] as const);
  return sides.map((homeOrAway, index) => ({ name: names[index]?.trim() ?? '', homeOrAway }));
}
