import type { TeamLivery } from './opportunityDocuments';

// In this order: of several in one name the last one counts.
const atSeparators = ['@', 'At', 'AT', 'at'];
const versusSeparators = ['v', 'vs', 'V', 'VS', 'Vs'];

const findSeparator = (separators: readonly string[], eventName: string) =>
  separators
    .map((word) => ` ${word} `)
    .filter((separator) => eventName.includes(separator))
    .at(-1);

type SortedTeams = readonly [first: TeamLivery, separator: '@' | 'vs' | undefined, second: TeamLivery];

/** The teams in the order in which the event's name tells them: "Away @ Home" or "Home vs Away". */
export function getBOSortedTeamLiveryDataForEvent(
  eventName: string,
  homeTeam: TeamLivery = {},
  awayTeam: TeamLivery = {},
): SortedTeams {
  const at = findSeparator(atSeparators, eventName);
  const separator = at ?? findSeparator(versusSeparators, eventName);
  const [first, second] = at ? [awayTeam, homeTeam] : [homeTeam, awayTeam];
  if (!separator) return [first, undefined, second];
  const sign = at ? '@' : 'vs';
  if (homeTeam.name && awayTeam.name) return [first, sign, second];
  const [firstName, secondName] = eventName.split(separator);
  return [{ ...first, name: firstName }, sign, { ...second, name: secondName }];
}
