/*
 * Turns the shares of money and bets on a spread into the slices of two pies. formatPieChartData
 * finds the ids of both teams among the selections, lets chooseColors give each a colour, and
 * builds one template per team. The templates are then filled with the percentages whose selection
 * id matches. Without both ids the two lists come back empty.
 */
import type { CouponStats, StatsShare, StatsTeam } from '#/services/documents/couponStats';
import { assignTeamIds } from '../model/statistics/couponStats';

/** The first runner is the away team. */
export interface TeamNames {
  firstRunnerName?: string;
  firstRunnerNameAbbr?: string;
  secondRunnerName?: string;
  secondRunnerNameAbbr?: string;
}

export interface PieSlice {
  teamCode: string;
  percentage: number;
  color: string;
  isHomeTeam: boolean;
}

/** "NYJ", or "GRE" for Green Bay. */
export const generateTeamCode = (abbreviation: string | undefined, name: string | undefined): string =>
  (abbreviation || name || '').slice(0, 3).split(' ', 1).join('').toUpperCase();

/** Two teams of one colour can't be told apart: the away team then shows its second colour. */
function chooseColors(home: StatsTeam | undefined, away: StatsTeam | undefined, themeColors: ThemeColors) {
  // Compares like with like, primary with primary and secondary with secondary. If both teams have
  // the same green as primary, the away team takes its secondary, unless that is missing or equals
  // the home team's secondary: then the theme decides.
  const isOwn = (color: string | undefined, others: string | undefined) => color && color !== others;
  const { primaryColor, secondaryColor } = away ?? {};
  return {
    home: home?.primaryColor || home?.secondaryColor || themeColors.primaryAccent,
    away:
      (isOwn(primaryColor, home?.primaryColor) && primaryColor) ||
      (isOwn(secondaryColor, home?.secondaryColor) && secondaryColor) ||
      themeColors.primary,
  };
}

interface ThemeColors {
  primary: string;
  primaryAccent: string;
}

interface PieRequest {
  spread: NonNullable<NonNullable<CouponStats['widgets']>['spread']>;
  selections?: CouponStats['selections'];
  themeColors: ThemeColors;
  teamNames: TeamNames;
}

/** How others split their money and their bets between the two teams, the home team first. */
export function formatPieChartData({ spread, selections, themeColors, teamNames }: PieRequest) {
  const { homeTeamId, awayTeamId } = assignTeamIds(selections);
  // An id of 0 counts as missing too.
  if (!homeTeamId || !awayTeamId) return { money: [], bet: [] };
  const colors = chooseColors(selections?.[homeTeamId], selections?.[awayTeamId], themeColors);
  const home = {
    teamCode: generateTeamCode(teamNames.secondRunnerNameAbbr, teamNames.secondRunnerName),
    color: colors.home,
    isHomeTeam: true,
  };
  const away = {
    teamCode: generateTeamCode(teamNames.firstRunnerNameAbbr, teamNames.firstRunnerName),
    color: colors.away,
    isHomeTeam: false,
  };
  // Going through the teams first puts the home slice in front, whatever the order of the shares.
  // Ids are compared as numbers. Until bets are placed, each slice shows 50 in place of its own
  // percentage.
  const toSlices = (shares: readonly StatsShare[] = []): PieSlice[] =>
    [home, away].flatMap((team) =>
      shares
        .filter(({ selectionId }) => Number(selectionId) === (team.isHomeTeam ? homeTeamId : awayTeamId))
        .map(({ percentage }) => ({ ...team, percentage: spread.hasPlacedBets ? percentage : 50 })),
    );
  return { money: toSlices(spread.data?.money), bet: toSlices(spread.data?.bet) };
}
