/*
 * Holds the bets, teams, players and last response of a game and adds two lookups to them. The
 * lookup for players builds on the one for teams, which completes a team with its side and a
 * colour. The provider makes a new value on each of its renders, and components reach it through
 * the hook, which throws outside a provider.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { isEnumValue } from '../model/isEnumValue';
import { THEME } from '../model/looks';
import type {
  DatavizPlayer,
  DatavizPlayers,
  DatavizResponse,
  DatavizTeam,
  DatavizTeams,
  TeamReference,
} from '../model/response';
import { type Sport, TeamSide } from '../model/vocabulary';

export interface TeamDetails extends DatavizTeam {
  side: TeamSide;
  /**
   * Required here, as the lookup fills in a fallback.
   */
  color: string;
}

export interface PlayerDetails extends DatavizPlayer {
  playerId: string;
  teamLogo?: string;
  teamColor: string;
}

/** In words, as the customer reads them. */
export interface TrackedBet {
  betId: string;
  name: string;
  payout: string;
}

interface GameData {
  bets?: readonly TrackedBet[];
  teams?: DatavizTeams;
  players?: DatavizPlayers;
  datavizResponse?: DatavizResponse;
}

interface GameDataValue extends GameData {
  getTeamDetails(team: TeamReference | undefined): TeamDetails | undefined;
  getPlayerDetails(playerId: number | string): PlayerDetails | undefined;
}

/**
 * The sides are written with a capital, the fields of the teams without.
 */
const keys = { Home: 'home', Away: 'away' } as const;

/** Teams go by their side or by their abbreviation. */
const sideOf = (teams: DatavizTeams, team: TeamReference): TeamSide => {
  // A side is taken as it is. Anything else is compared with the home team's abbreviation, and
  // whatever differs from it counts as away.
  if (isEnumValue(TeamSide, team)) return team;
  return team === teams.home?.abbrName ? TeamSide.Home : TeamSide.Away;
};

/**
 * A plain function without React, so the lookups can be used without rendering a provider.
 */
export function createGameData({ bets, teams, players, datavizResponse }: GameData, sport: Sport): GameDataValue {
  function getTeamDetails(team: TeamReference | undefined): TeamDetails | undefined {
    if (!teams || !team) return undefined;
    const side = sideOf(teams, team);
    // One side may be missing while the teams are there; the result then still has a side and a
    // fallback colour.
    const details = teams[keys[side]];
    // An empty colour also falls back, which a test for undefined alone would miss.
    return { ...details, side, color: details?.color || THEME.colors.fieldFallbacks[sport][side] };
  }
  return {
    bets,
    teams,
    players,
    datavizResponse,
    getTeamDetails,
    getPlayerDetails(playerId) {
      // Numbers and strings find the same entry, because object keys are strings.
      const player = players?.[playerId];
      const team = getTeamDetails(player?.team);
      // An unknown player, one without a team, and any player before the teams have come all give
      // undefined.
      return player && team && { ...player, playerId: String(playerId), teamLogo: team.logo, teamColor: team.color };
    },
  };
}

const GameDataContext = createContext<GameDataValue | undefined>(undefined);

/** Who plays, and what the service last told of the game. */
export const GameDataProvider = ({ sport, children, ...data }: GameData & { sport: Sport; children: ReactNode }) => (
  <GameDataContext value={createGameData(data, sport)}>{children}</GameDataContext>
);

export function useGameDataContext() {
  const value = useContext(GameDataContext);
  if (!value) throw new Error('useGameDataContext must be used within a GameDataProvider');
  return value;
}
