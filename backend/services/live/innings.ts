/*
 * Turns the numbered plays of a baseball game into innings, their halves and the at-bats in them.
 * createInnings goes through the periods of the score, and describeHalf picks the plays of each
 * half by batting side and period. Every play becomes a finished at-bat; the half in progress also
 * gets the at-bat under way and the next batters. The work is done oldest first, since a play
 * depends on the one before it, and the results are reversed at the end.
 */
import type {
  AtBatRecord,
  HalfInningEntry,
  HalfInningRecord,
  InningRecord,
  NextBatter,
  PitchRecord,
} from '#/services/documents/live/playByPlay';
import { ordinal } from '../../world/eventTexts.ts';
import type { Pitch, Play, Player, Side, SportEvent } from '../../world/worldTypes.ts';
import { badgeOf, jerseyOf } from '../wire/pictures.ts';
import { battingOrderFrom } from './battingOrder.ts';

const nextBatters = 3;

const pitchTexts: Readonly<Record<Pitch, { title: string; color: string }>> = {
  ball: { title: 'Ball', color: 'green' },
  strike: { title: 'Strike', color: 'red' },
  foul: { title: 'Foul', color: 'red' },
  inPlay: { title: 'In Play', color: 'blue' },
};
const throws = [
  { type: 'Fastball', speed: 95 },
  { type: 'Slider', speed: 86 },
  { type: 'Changeup', speed: 83 },
] as const;

/** What the world doesn't know, kind and place, follows from the pitch's number, so that it stays as it is. */
function toPitchRecord(pitch: Pitch, index: number, atBatKey: string, bases: number[]): PitchRecord {
  const number = index + 1;
  // Spreads the pitches from -40 to 39: the first gets 37 - 40 = -3, the second 74 - 40 = 34, the
  // third 111 % 80 - 40 = -9. A ball lands at 125 or -125 on the other axis, well outside that
  // range, while any other pitch stays within it.
  const offset = ((number * 37) % 80) - 40;
  return {
    key: `${atBatKey}-${number}`,
    number,
    ...pitchTexts[pitch],
    ...throws[index % throws.length],
    bases,
    pitch: pitch === 'ball' ? { x: offset, y: offset < 0 ? -125 : 125 } : { x: offset, y: -offset },
  };
}

/**
 * Serves both for a finished at-bat and for the one under way. Without a known batter, the name,
 * the order and the picture stay undefined.
 */
interface AtBat {
  key: string;
  team: Side;
  batter: Player | undefined;
  pitches: readonly Pitch[];
  /** Those with a runner on them while it lasts. */
  bases: number[];
}

/** The latest pitch first. */
function toAtBat({ key, team, batter, pitches, bases }: AtBat): AtBatRecord {
  // The order is the index in the list of players: the pitcher holds 0, so the first batter gets
  // 1. Pitches are numbered before they are reversed, so each keeps its number when another
  // follows.
  return {
    type: 'EVENT',
    key,
    isLiveAtBat: false,
    hitter: { order: batter && team.players.indexOf(batter) },
    batterName: batter?.name,
    playerImage: batter && jerseyOf(team, batter.number),
    plays: pitches.map((pitch, index) => toPitchRecord(pitch, index, key, bases)).reverse(),
  };
}

const findPlayer = ({ players }: Side, playerId: number | undefined) =>
  players.find((player) => player.playerId === playerId);

export interface NumberedPlay extends Play {
  /** Its place in the event. */
  number: number;
}

/** A run is announced above the at-bat that brought it home. */
function describePlay(event: SportEvent, play: NumberedPlay, previous: NumberedPlay | undefined): HalfInningEntry[] {
  const { number, side, batterId, pitches = [], description, points } = play;
  const team = event[side];
  const batter = findPlayer(team, batterId);
  // A play's own bases are those it left behind, so the runners during it come from the play
  // before. The first play of a half has no previous one and starts with empty bases.
  const atBat = toAtBat({ key: `play-${number}`, team, batter, pitches, bases: previous?.bases ?? [] });
  const score = `${event.away.abbreviation} ${play.away}, ${event.home.abbreviation} ${play.home}`;
  const update = { type: 'UPDATE' as const, key: `score-${number}`, formattedTitle: `<strong>${score}</strong>` };
  // The description takes the place of the batter's name, so that a finished at-bat tells how it
  // ended.
  return [...(points > 0 ? [update] : []), { ...atBat, batterName: description }];
}

function listNextBatters(team: Side, batterId: number): NextBatter[] {
  // The order begins with the batter himself, who is dropped here. It wraps around: with nine
  // batters and the eighth at bat, the ninth, the first and the second come next.
  const [, ...next] = battingOrderFrom(team, batterId);
  return next.slice(0, nextBatters).map(({ playerId, name, number }) => ({
    key: String(playerId),
    title: name,
    image: jerseyOf(team, number),
    players: [{ id: String(playerId), stats: ['hits', 'homeRuns'] }],
  }));
}

/** Who is at bat now, with the count, and who comes next. Nothing while the sides change. */
function describeLiveAtBat({ score }: SportEvent, team: Side): HalfInningEntry[] {
  const { atBat, isBreak } = score;
  const batter = findPlayer(team, atBat?.batterId);
  if (isBreak || !atBat || atBat.outs === 3 || !batter) return [];
  const { balls, strikes, pitches, bases } = atBat;
  return [
    { ...toAtBat({ key: 'at-bat', team, batter, pitches, bases }), isLiveAtBat: true, balls, strikes },
    { type: 'BAT_MARKETS', key: 'next-batters', tabs: listNextBatters(team, batter.playerId) },
  ];
}

/** Nothing for a half that has not begun. */
function describeHalf(
  event: SportEvent,
  allPlays: readonly NumberedPlay[],
  inning: number,
  half: 'top' | 'bottom',
): HalfInningRecord[] {
  const { phase, score } = event;
  // The visitors bat in the top half, the home team in the bottom half.
  const [batting, fielding] = half === 'top' ? (['away', 'home'] as const) : (['home', 'away'] as const);
  // Reaches back to the first inning because the pitch count runs through the whole game; the runs
  // and the rows use only the plays of this inning.
  const soFar = allPlays.filter(({ side, period }) => side === batting && period <= inning);
  const plays = soFar.filter(({ period }) => period === inning);
  const inProgress = phase === 'live' && score.currentPeriod === inning && score.atBat?.half === half;
  // A half in progress is shown even before its first play is complete.
  if (plays.length === 0 && !inProgress) return [];

  const [pitcher] = event[fielding].players;
  // The at-bat under way is not among the plays yet, so its pitches are added: 40 thrown in
  // earlier at-bats and 3 in this one make 43.
  const pitches = [...soFar.map((play) => play.pitches), inProgress ? score.atBat?.pitches : []];
  const runs = plays.reduce((sum, { points }) => sum + points, 0);
  // The plays are described in order, so that each can look at the one before, and then reversed.
  // Flattening comes last: done earlier, the reversal would put a run's announcement below its
  // at-bat.
  return [
    {
      key: inProgress ? 'half-in-progress' : `inning-${inning}-${half}`,
      half,
      name: `${half === 'top' ? 'Top' : 'Bottom'} ${ordinal(inning)}`,
      logoUrl: badgeOf(event[batting]),
      inProgress,
      score: { home: 0, away: 0, [batting]: runs },
      rows: [
        { type: 'HEADER', key: `pitcher-${inning}-${half}`, title: pitcher?.name, pitchCount: pitches.flat().length },
        ...(inProgress ? describeLiveAtBat(event, event[batting]) : []),
        ...plays
          .map((play, index) => describePlay(event, play, plays[index - 1]))
          .reverse()
          .flat(),
      ],
    },
  ];
}

/**
 * The latest first, and so is all that they hold. What is being played keeps one key through the whole game: a client
 * that has it open follows the game from inning to inning.
 */
export function createInnings(
  event: SportEvent,
  plays: readonly NumberedPlay[],
  isCurrentOnly: boolean,
): InningRecord[] {
  const innings = event.score.periods.map((score, index) => {
    const number = index + 1;
    const isLatest = number === event.score.periods.length;
    const key = isLatest && event.phase === 'live' ? 'inning-in-progress' : `inning-${number}`;
    const inning = { key, number, inningName: `${ordinal(number)} Inning`, score };
    // An earlier inning keeps its score but comes without halves, marked as partial so that the
    // client can tell.
    if (isCurrentOnly && !isLatest) return { ...inning, isPartialInning: true };
    // Bottom before top, as the later half comes first. A bottom half that has not begun adds
    // nothing.
    const halfs = (['bottom', 'top'] as const).flatMap((half) => describeHalf(event, plays, number, half));
    return { ...inning, halfs };
  });
  // Reverses the new list made by map, so the periods of the event keep their order.
  return innings.reverse();
}
