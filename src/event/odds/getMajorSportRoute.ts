const NHL_EVENT_ROUTE = 'nhl---matches';
const NCAAF_EVENT_ROUTE = 'ncaaf---matches';
const NCAAB_EVENT_ROUTE = "ncaab-men's-matches";

/** The leagues whose pages bear other names than their games' addresses. */
const customSportParams: ReadonlyMap<string, string> = new Map([
  [NHL_EVENT_ROUTE, 'nhl'],
  [NCAAF_EVENT_ROUTE, 'ncaaf'],
  [NCAAB_EVENT_ROUTE, 'ncaab'],
]);
const MAJOR_SPORTS: readonly string[] = ['nfl', 'nba', 'mlb'];

/** The page of a great league, by the name that the league has in the addresses of its games; else the empty text. */
export const getMajorSportRoute = (urlName: string): string =>
  MAJOR_SPORTS.includes(urlName) ? urlName : (customSportParams.get(urlName) ?? '');
