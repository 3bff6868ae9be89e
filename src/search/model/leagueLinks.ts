import { customPageTitleToPageIdMapper } from '#/config/routes/customPageTitles';
import { RouteNames } from '#/config/routes/routeNames';
import type { SearchResultDocument } from '#/services/search/searchDocuments';

/** The service's mark of a competition among events. */
export const COMPETITION = 64;
const LEAGUE_LINK = 62;

/** Leagues whose page is offered ahead of the results. */
export const BIG_6_MATCHERS = {
  NBA: /\bNBA\b/,
  NFL: /\bNFL\b/,
  NHL: /\bNHL\b/,
  MLB: /\bMLB\b/,
  NCAAF: /\bNCAAF\b/,
  NCAAB: /\bNCAAB\b/,
} as const;

/** "NCAA Football" is known as "NCAAF". */
export function normalisedName({ competition: { name = '' } }: SearchResultDocument): string {
  return Object.hasOwn(customPageTitleToPageIdMapper, name)
    ? (customPageTitleToPageIdMapper[name] ?? name).toUpperCase()
    : name;
}

/** A link for each great league that something was found in. */
export const listLeagues = (results: readonly SearchResultDocument[]): SearchResultDocument[] =>
  Object.entries(BIG_6_MATCHERS).flatMap(([league, pattern]) => {
    const found = results.find((result) => pattern.test(normalisedName(result)));
    if (!found) return [];
    const competition = { id: found.competition.id, name: league };
    return {
      ...found,
      title: league,
      competition,
      display: [],
      eventCategory: LEAGUE_LINK,
      type: RouteNames.COMPETITION,
    };
  });
