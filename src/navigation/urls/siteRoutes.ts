import { LinkType } from '#/store/static/linkTypes';
import { PRIMARY_WEB_HOST } from './urlToInternalNavigation';

type SiteRoutes = Readonly<Partial<Record<LinkType, string>>>;

const page = (path: string) => `https://${PRIMARY_WEB_HOST}${path}`;

/** The sports' odds pages on the web site. */
export const sportRoutes: SiteRoutes = {
  [LinkType.NFLOdds]: page('/navigation/nfl'),
  [LinkType.NBAOdds]: page('/navigation/nba'),
  [LinkType.MLBOdds]: page('/navigation/mlb'),
  [LinkType.NHLOdds]: page('/navigation/nhl'),
  [LinkType.SoccerOdds]: page('/soccer'),
  [LinkType.GolfOdds]: page('/golf'),
  [LinkType.UFCOdds]: page('/mma'),
  [LinkType.NascarAndF1Odds]: page('/motorsport'),
  [LinkType.TennisOdds]: page('/tennis'),
  [LinkType.BoxingOdds]: page('/boxing'),
  [LinkType.WNBAOdds]: page('/navigation/wnba'),
};

/** Teams have pages on the web site only. */
export const teamRoutes: SiteRoutes = {
  [LinkType.NFLTeamOdds]: page('/teams/nfl/teams'),
  [LinkType.NBATeamOdds]: page('/teams/nba/teams'),
};
