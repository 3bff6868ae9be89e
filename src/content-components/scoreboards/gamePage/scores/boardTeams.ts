import type { LiveTeam } from '#/services/documents/live/teams';
import { TeamSide } from '#/event/model/eventPageOptions';

/** A team on one half of a scoreboard. */
export interface BoardTeam extends LiveTeam {
  teamSide: TeamSide;
}

export interface BoardTeams {
  leftTeam: BoardTeam;
  rightTeam: BoardTeam;
}

/** "Harbors @ Otters": the visitors are named first, and stand first. */
export const isAmericanEventFormat = (eventName = '') => eventName.includes('@');

export function getTeamsBySide(
  homeTeam: LiveTeam | undefined,
  awayTeam: LiveTeam | undefined,
  isAwayFirst: boolean,
): BoardTeams {
  const home = { ...homeTeam, teamSide: TeamSide.Home };
  const away = { ...awayTeam, teamSide: TeamSide.Away };
  return isAwayFirst ? { leftTeam: away, rightTeam: home } : { leftTeam: home, rightTeam: away };
}
