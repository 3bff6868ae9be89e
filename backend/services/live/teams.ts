/*
 * Describes the teams and players of an event for the live documents, and holds the names of the
 * sides that other modules share. The players' document combines both: teams by role and by place
 * on the screen, and players by id.
 */
import type { LivePlayersDocument } from '#/services/documents/live/players';
import type { LiveTeam } from '#/services/documents/live/teams';
import { rulesOf } from '../../world/sports/sports.ts';
import type { Side, SideName, SportEvent } from '../../world/worldTypes.ts';
import { badgeOf, jerseyOf } from '../wire/pictures.ts';

/**
 * Home comes first whatever the sport. Where the order on the screen matters, it has to come from
 * the sport's rules instead.
 */
export const SIDES = ['home', 'away'] as const satisfies readonly SideName[];
export const sideTexts = { home: 'Home', away: 'Away' } as const;

export function toLiveTeam(side: Side): LiveTeam {
  const { name, shortName, abbreviation: abbrName, colour: color } = side;
  // One badge fills both logo fields.
  const logo = badgeOf(side);
  return { name, shortName, abbrName, logo, logoSvg: logo, color, text: 'light' };
}

/** "Rafe Corvane" is "R. Corvane". */
export const abbreviateName = (name: string) => name.replace(/^(\w)\S* /, '$1. ');

export function toPlayersDocument(event: SportEvent): LivePlayersDocument {
  // Decides only which team stands left and which right; the fields for home and away keep their
  // meaning.
  const { isAwayFirst } = rulesOf(event.eventTypeId);
  const players = SIDES.flatMap((side) =>
    event[side].players.map(({ playerId, name, number, position }) => {
      const pictures = { image: jerseyOf(event[side], number), teamLogo: badgeOf(event[side]) };
      const player = {
        name,
        abbreviatedName: abbreviateName(name),
        number,
        position,
        team: sideTexts[side],
        ...pictures,
      };
      // The fixed pair of id and player is what Object.fromEntries needs below. If an id occurred
      // twice, the later player would replace the earlier one.
      return [playerId, player] as const;
    }),
  );
  return {
    event: {
      leftTeam: isAwayFirst ? 'awayTeam' : 'homeTeam',
      rightTeam: isAwayFirst ? 'homeTeam' : 'awayTeam',
      homeTeam: toLiveTeam(event.home),
      awayTeam: toLiveTeam(event.away),
      homeTeamName: event.home.name,
      awayTeamName: event.away.name,
    },
    playerMap: Object.fromEntries(players),
  };
}
