import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { LinkType } from './linkTypes';

const onWebSite = (path: string) => `https://${PRIMARY_WEB_HOST}${path}`;

/** The web site's pages of sports. Leagues with a page of their own are under "/navigation/". */
export const sportRoutes = {
  [LinkType.NFLOdds]: onWebSite('/navigation/nfl'),
  [LinkType.NBAOdds]: onWebSite('/navigation/nba'),
  [LinkType.MLBOdds]: onWebSite('/navigation/mlb'),
  [LinkType.NHLOdds]: onWebSite('/navigation/nhl'),
  [LinkType.SoccerOdds]: onWebSite('/soccer'),
  [LinkType.GolfOdds]: onWebSite('/golf'),
  [LinkType.UFCOdds]: onWebSite('/mma'),
  [LinkType.NascarAndF1Odds]: onWebSite('/motorsport'),
  [LinkType.TennisOdds]: onWebSite('/tennis'),
  [LinkType.BoxingOdds]: onWebSite('/boxing'),
  [LinkType.WNBAOdds]: onWebSite('/navigation/wnba'),
} as const;

/** Those of teams, which the app doesn't have. */
export const teamRoutes = {
  [LinkType.NFLTeamOdds]: onWebSite('/teams/nfl/teams'),
  [LinkType.NBATeamOdds]: onWebSite('/teams/nba/teams'),
} as const;
