import type { DatavizPlay, PlayAction } from '#/tracker/model/response';
import { driveText } from '../../../world/eventTexts.ts';
import { otherSide } from '../../../world/sports/plays.ts';
import type { Play, SideName, SportEvent } from '../../../world/worldTypes.ts';
import { isInRedZone } from '../../wire/scores.ts';
import { startsDrive } from '../playByPlay.ts';
import { sideTexts } from '../teams.ts';

// A play of American football as the tracker draws it. The visitors stand on the left and attack to the right.

type Action = Omit<PlayAction, 'key' | 'team'>;
type Spot = NonNullable<Play['next']>;

/** Yards from the goal line on the left. */
const yardOf = (side: SideName, yardsToGoal: number) => (side === 'away' ? 100 - yardsToGoal : yardsToGoal);

const spotOf = ({ side, drive }: Spot) => yardOf(side, drive.yardsToGoal);
const lineToGainOf = ({ side, drive }: Spot) => yardOf(side, drive.yardsToGoal - drive.yardsToGo);

/** Behind the line of scrimmage. */
const KICKERS_PLACE = 7;
const THROW_IN_YARDS = 10;
/** From its own goal. */
const KICKOFF_YARD = 35;

const yardsText = (yards: number) => `${yards} yard${Math.abs(yards) === 1 ? '' : 's'}`;

/** The event as it stood when the side had the ball there. */
const at = (event: SportEvent, { side: possession, drive }: Spot): SportEvent => ({
  ...event,
  score: { ...event.score, drive, possession },
});

/** What happened, and how the field shows it. */
function drawPlay(event: SportEvent, play: Play, from: Spot, next: Spot): Action[] {
  const { side, yards = 0, points, players } = play;
  const { yardsToGoal, yardsToGo } = from.drive;
  const has = (statistic: string) => players.some(({ statistics }) => (statistics as string[]).includes(statistic));
  const way = (gain: number) => ({ yardStart: spotOf(from), yardEnd: yardOf(side, Math.max(yardsToGoal - gain, 0)) });

  if (has('kicks')) {
    const made: Action[] = [{ type: 'FieldGoalMade' }, { type: 'FieldGoal' }];
    return [{ type: 'FieldGoalAttempt' }, ...(points > 0 ? made : [{ type: 'FieldGoalMissed' as const }])];
  }
  if (players.length === 0) {
    const [yardStart, yardEnd] = [yardOf(side, yardsToGoal + KICKERS_PLACE), spotOf(next)];
    const length = yardsText(Math.abs(yardEnd - spotOf(from)));
    return [
      { type: 'SemiCircle', yardStart, yardEnd },
      { type: 'Punt', title: 'Punt', description: length },
    ];
  }
  if (!has('receptions') && !has('carries')) {
    return [
      { type: 'SemiCircleCross', ...way(THROW_IN_YARDS) },
      { type: 'Incomplete', title: 'Pass', description: 'Incomplete' },
    ];
  }

  const ball: Action = { type: has('receptions') ? 'SemiCircle' : 'Line', ...way(yards) };
  // The extra point is always good: it is among the seven.
  if (points > 0) return [ball, { type: 'Touchdown' }, { type: 'HighlightOneExtraPoint' }];
  if (next.side !== side) return [ball, { type: 'Fumble', description: `${event[next.side].shortName} ball` }];
  return [
    ball,
    {
      type: yards >= yardsToGo ? 'FirstDown' : 'Gain',
      title: yardsText(yards),
      description: driveText(at(event, next)),
    },
  ];
}

const drawLines = (spot: Spot) => ({ scrimmageLine: spotOf(spot), yardLine: lineToGainOf(spot) });

/** Before the first play the ball is kicked to those who will attack. */
function drawKickoff(event: SportEvent): DatavizPlay {
  const { possession: side, drive } = event.score;
  if (!side || !drive) return {};
  const kicking = otherSide(side);
  const team = sideTexts[kicking];
  const way = { yardStart: yardOf(kicking, 100 - KICKOFF_YARD), yardEnd: spotOf({ side, drive }) };
  return {
    key: 'kickoff',
    description: `${event[kicking].name} kick off`,
    possession: team,
    actions: [
      { type: 'SemiCircle', key: 'kickoff-0', team, ...way },
      { type: 'Kickoff', key: 'kickoff-1', team, title: 'Kick', description: 'Off' },
    ],
    ...drawLines({ side, drive }),
    redZone: 'None',
  };
}

/** The last play, and the drive that it belongs to. */
export function drawFootballPlay(event: SportEvent): DatavizPlay {
  const { plays } = event;
  const number = plays.length - 1;
  const last = plays[number];
  if (!last) return drawKickoff(event);
  const { side, drive, description, next } = last;
  const team = sideTexts[side];
  const startsHere = (play: Play, index: number) => {
    const previous = plays[index - 1];
    return !previous || startsDrive(play, previous);
  };
  const drivePlays = plays.slice(plays.findLastIndex(startsHere));
  const gained = drivePlays.reduce((sum, { yards = 0 }) => sum + yards, 0);
  const common = {
    key: String(number),
    description,
    possession: team,
    driveAccumulated: `${drivePlays.length} play${drivePlays.length === 1 ? '' : 's'}, ${yardsText(gained)}`,
  };
  if (!drive || !next) return common;

  const from = { side, drive };
  const { scrimmageLine: scrimmageMarker, yardLine: yardMarker } = drawLines(next);
  const actions: Action[] = [
    ...drawPlay(event, last, from, next),
    { type: 'LineMarkers', scrimmageMarker, yardMarker },
  ];
  const before = at(event, from);
  return {
    ...common,
    location: driveText(before),
    actions: actions.map((action, index) => ({ ...action, key: `${number}-${index}`, team })),
    ...drawLines(from),
    redZone: isInRedZone(before.score) ? sideTexts[otherSide(side)] : 'None',
  };
}
