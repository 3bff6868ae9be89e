import { COLOURS, type CompetitionData, PLACES } from './data/competitions.ts';
import { PEOPLE } from './data/people.ts';
import type { Random } from './model/random.ts';
import { rulesOf } from './sports/sports.ts';
import type { SportEvent, Side } from './worldTypes.ts';

export interface Team {
  side: Side;
  /** From -1, the weakest, to 1. */
  strength: number;
  /** In the present season. */
  wins: number;
}

/** A competition with all that its fixtures and futures are made from. */
export interface League {
  data: CompetitionData;
  teams: Team[];
  /** Who plays next: those who have waited longest come first. */
  waiting: Team[];
  nextStart: number;
}

export interface Ids {
  next(kind: 'event' | 'market' | 'selection'): number;
}

const PLAYERS_IN_TENNIS = 32;
/** An opponent is one of the next few in the queue, so that pairings vary but nobody plays twice within hours. */
const POSSIBLE_OPPONENTS = 5;

export function createLeagues(
  competitions: readonly CompetitionData[],
  random: Random,
  firstStart: number,
  worldSize: number,
): League[] {
  const people = random.shuffle(PEOPLE);
  let playerId = 1_200_000;
  const nextPlayer = (position: string, number: number) => {
    const { first, last } = people[playerId % people.length] ?? { first: 'Alec', last: 'Arkwell' };
    playerId += 1;
    return { playerId, name: `${first} ${last}`, number, position };
  };

  return competitions.map((data, leagueIndex) => {
    const { positions, isAwayFirst } = rulesOf(data.eventTypeId);
    const nicknames = data.nicknames ? data.nicknames.split(' ') : Array.from({ length: PLAYERS_IN_TENNIS }, () => '');
    const teams = Array.from({ length: nicknames.length * worldSize }, (_, index): Team => {
      // After all places have had their turn, each goes on with its next nickname: no name comes twice.
      const nickname = nicknames[(index + Math.floor(index / PLACES.length)) % nicknames.length];
      const numbers = random.shuffle(Array.from({ length: 60 }, (_, number) => number + 1));
      const players = positions.map((position, place) => nextPlayer(position, numbers[place] ?? place));
      const [place, abbreviation] = PLACES[(index + leagueIndex * 5) % PLACES.length] ?? PLACES[0];
      const single = players[0]?.name ?? '';
      const surname = single.split(' ').at(-1) ?? '';
      return {
        strength: random.between(-1, 1),
        wins: 0,
        side: {
          teamId: (data.competitionId + Math.floor(index / 100) * 100_000) * 100 + (index % 100) + 1,
          name: nickname ? `${place} ${nickname}` : single,
          // Half of all football clubs are called United: they go by their place.
          shortName: nickname ? (isAwayFirst ? nickname : place) : surname,
          abbreviation: nickname ? abbreviation : surname.slice(0, 3).toUpperCase(),
          colour: COLOURS[(index * 5 + leagueIndex) % COLOURS.length] ?? COLOURS[0],
          players,
        },
      };
    });
    return {
      data,
      teams,
      waiting: random.shuffle(teams),
      nextStart: firstStart + random.whole(0, data.everyMinutes / 5) * 300_000,
    };
  });
}

/** An event at the league's next start; its markets are still to be opened. */
export function scheduleEvent(league: League, ids: Ids, random: Random): SportEvent {
  const { data, waiting } = league;
  const rules = rulesOf(data.eventTypeId);
  const [home, away] = drawPair(waiting, random);
  const advantage = ((home.strength - away.strength) * rules.spread) / 2;
  const openDate = new Date(league.nextStart).toISOString();

  return {
    eventId: ids.next('event'),
    eventTypeId: data.eventTypeId,
    competitionId: data.competitionId,
    name: rules.isAwayFirst ? `${away.side.name} @ ${home.side.name}` : `${home.side.name} v ${away.side.name}`,
    openDate,
    home: home.side,
    away: away.side,
    phase: 'upcoming',
    isCancelled: false,
    score: { home: 0, away: 0, periods: [], currentPeriod: 0, isBreak: false, pauseInSeconds: 0 },
    plays: [],
    statistics: {},
    periodStatistics: [],
    expected: {
      home: rules.average.home * (1 + advantage),
      away: rules.average.away * (1 - advantage),
    },
    marketIds: [],
    nextMarketIds: [],
    orderedMarketIds: [],
    happenings: {},
  };
}

function drawPair(waiting: Team[], random: Random): [Team, Team] {
  const [first] = waiting.splice(0, 1);
  const [second] = waiting.splice(random.whole(0, POSSIBLE_OPPONENTS - 1), 1);
  if (!first || !second) throw new Error('A league needs more teams');
  waiting.push(first, second);
  return random.chance(0.5) ? [first, second] : [second, first];
}
