import type { DatavizPlay, PlayAction } from '#/tracker/model/response';
import { driveText } from '../../../world/eventTexts.ts';
import type { Play, SideName, SportEvent } from '../../../world/worldTypes.ts';
import { isInRedZone } from '../../wire/scores.ts';
import { sideTexts } from '../teams.ts';

// A play of American football as the tracker draws it. The visitors stand on the left and attack to the right.

type Action = Omit<PlayAction, 'key' | 'team'>;

/** Yards from the goal line on the left. */
const spotOf = (side: SideName, yardsToGoal: number) => (side === 'away' ? 100 - yardsToGoal : yardsToGoal);

const PUNT_IN_YARDS = 42;
/** Behind the line of scrimmage. */
const KICKERS_PLACE = 7;

const banner = (type: PlayAction['type'], title: string, description: string): Action => ({ type, title, description });

/** What happened, and how the field shows it. */
function drawActions({ drive, side, yards = 0, points, description, players }: Play): Action[] {
  if (!drive) return [];
  const { down, yardsToGo, yardsToGoal } = drive;
  const has = (statistic: string) => players.some(({ statistics }) => (statistics as string[]).includes(statistic));
  const way = (gain: number) => ({
    yardStart: spotOf(side, yardsToGoal),
    yardEnd: spotOf(side, Math.max(yardsToGoal - gain, 0)),
  });
  if (has('kicks')) {
    const isMade = points > 0;
    return [
      { type: 'FieldGoalAttempt' },
      { type: isMade ? 'FieldGoalMade' : 'FieldGoalMissed' },
      ...(isMade ? [{ type: 'FieldGoal' as const }] : []),
    ];
  }
  if (players.length === 0) {
    return [
      {
        type: 'SemiCircle',
        ...way(Math.min(PUNT_IN_YARDS, yardsToGoal - 5)),
        yardStart: spotOf(side, yardsToGoal + KICKERS_PLACE),
      },
      banner('Punt', 'Punt', 'The ball changes hands'),
    ];
  }
  if (!has('receptions') && !has('carries')) {
    return [{ type: 'SemiCircleCross', ...way(10) }, banner('Incomplete', 'Pass', 'Incomplete')];
  }

  const ball: Action = { type: has('receptions') ? 'SemiCircle' : 'Line', ...way(yards) };
  if (points > 0) return [ball, { type: 'Touchdown' }];
  if (description.endsWith('fumble lost')) return [ball, { type: 'Fumble' }];
  const isFirstDown = yards >= yardsToGo;
  const gained = `${yards} yard${Math.abs(yards) === 1 ? '' : 's'}`;
  const result = isFirstDown ? banner('FirstDown', '1st', `Down, ${gained}`) : banner('Gain', `${down}.`, gained);
  const left = yardsToGoal - yards;
  const toGain = isFirstDown ? Math.max(left - 10, 0) : yardsToGoal - yardsToGo;
  const lines: Action = { type: 'LineMarkers', scrimmageMarker: spotOf(side, left), yardMarker: spotOf(side, toGain) };
  return [ball, result, lines];
}

/** The last play, and the drive that it belongs to. */
export function drawFootballPlay(event: SportEvent): DatavizPlay {
  const { plays, score } = event;
  const number = plays.length - 1;
  const last = plays[number];
  if (!last) return {};
  const isSameDrive = (play: Play) => play.side === last.side;
  const firstOfDrive =
    plays.findLastIndex((play, index) => index < number && (!isSameDrive(play) || play.points > 0)) + 1;
  const drive = plays.slice(firstOfDrive);
  const yards = drive.reduce((sum, play) => sum + (play.yards ?? 0), 0);
  const before = { ...event, score: { ...score, drive: last.drive, possession: last.side } };
  const defending = last.side === 'home' ? 'away' : 'home';
  return {
    key: String(number),
    description: last.description,
    possession: sideTexts[last.side],
    location: driveText(before),
    driveAccumulated: `${drive.length} play${drive.length === 1 ? '' : 's'}, ${yards} yards`,
    actions: drawActions(last).map((action, index) => ({
      ...action,
      key: `${number}-${index}`,
      team: sideTexts[last.side],
    })),
    ...(last.drive && {
      scrimmageLine: spotOf(last.side, last.drive.yardsToGoal),
      yardLine: spotOf(last.side, last.drive.yardsToGoal - last.drive.yardsToGo),
    }),
    redZone: isInRedZone(before.score) ? sideTexts[defending] : 'None',
  };
}
