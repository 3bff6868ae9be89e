import { atSymbolSeparators, vsSymbolSeparators } from '#/markets/model/layout/eventNames';

interface SplitEventName {
  firstTeamName?: string;
  /** With its two spaces. */
  separator?: string;
  secondTeamName?: string;
}

/** The sides of a game in the order of its name, by the names of home and away team where they are known. */
export function getEventNameForTrendingLegs(eventName: string, homeTeam?: string, awayTeam?: string): SplitEventName {
  const findIn = (separators: readonly string[]) => separators.find((separator) => eventName.includes(separator));
  const atSeparator = findIn(atSymbolSeparators);
  const separator = atSeparator ?? findIn(vsSymbolSeparators);
  if (!separator) return {};
  if (homeTeam && awayTeam) {
    const [firstTeamName, secondTeamName] = atSeparator ? [awayTeam, homeTeam] : [homeTeam, awayTeam];
    return { firstTeamName, separator, secondTeamName };
  }
  const [firstTeamName, secondTeamName] = eventName.split(separator);
  return { firstTeamName, separator, secondTeamName };
}
