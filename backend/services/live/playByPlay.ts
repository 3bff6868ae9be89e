/*
 * Builds the play-by-play of a game in the form of its sport: drives for American football,
 * quarters for basketball, innings for baseball. The plays arrive oldest first and are numbered
 * once, before anything is cut. Drives and periods take the same path: splitPlays cuts the plays
 * into sections, and describeSections describes each one and turns the order round. Innings are
 * left to createInnings.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { DriveRecord, PlayByPlayDocument, PlayRecord, PlaySection } from '#/services/documents/live/playByPlay';
import { driveText, minutesAndSeconds, ordinal } from '../../world/eventTexts.ts';
import type { Play, SportEvent } from '../../world/worldTypes.ts';
import { createInnings, type NumberedPlay } from './innings.ts';
import { isInRedZone } from '../wire/scores.ts';
import { leagueCodeOf } from './leagues.ts';
import { sideTexts } from './teams.ts';

/** Cuts the event into sections, oldest first. */
function splitPlays(plays: readonly NumberedPlay[], isNext: (play: Play, previous: Play) => boolean): NumberedPlay[][] {
  const sections: NumberedPlay[][] = [];
  let previous: Play | undefined;
  for (const play of plays) {
    // The first play opens a section whatever isNext would say, so there is one to push to and
    // none stays empty.
    if (!previous || isNext(play, previous)) sections.push([]);
    sections.at(-1)?.push(play);
    previous = play;
  }
  return sections;
}

/** American football: where the ball lay before the play. */
function describeSpot(event: SportEvent, { drive, side: possession }: Play) {
  // The helpers read the ball's position from an event's score, so the play's own drive and side
  // are laid over a copy of it. The event itself stays untouched.
  const before = { ...event, score: { ...event.score, drive, possession } };
  return { location: driveText(before), isRedZone: isInRedZone(before.score) };
}

function toPlayRecord(event: SportEvent, play: NumberedPlay): PlayRecord {
  const { number, clockInSeconds, side, description, home, away } = play;
  // A clock at 0 seconds is a real time and is shown, hence the test for undefined.
  return {
    key: String(number),
    clock: clockInSeconds === undefined ? undefined : minutesAndSeconds(clockInSeconds),
    team: sideTexts[side],
    players: play.players.map(({ playerId, statistics }) => ({ id: String(playerId), stats: statistics })),
    description,
    ...(play.drive && describeSpot(event, play)),
    score: { home, away, ...(play.points > 0 && { scored: side }) },
  };
}

interface Sections {
  event: SportEvent;
  plays: readonly NumberedPlay[];
  isLive: boolean;
  /** Only the section that is being played comes with its plays. */
  isCurrentOnly: boolean;
}

/** The sections of the client, newest first, and so are the plays in them. */
function describeSections<Section extends PlaySection>(
  sections: readonly NumberedPlay[][],
  { event, isLive, isCurrentOnly }: Sections,
  describe: (
    last: NumberedPlay,
    index: number,
    plays: readonly NumberedPlay[],
  ) => Omit<Section, 'inProgress' | 'hasPlays' | 'plays'>,
) {
  const described = sections.flatMap((plays, index) => {
    const last = plays.at(-1);
    if (!last) return [];
    // The sections are still oldest first here, so the latest is the last one.
    const isLatest = index === sections.length - 1;
    // An earlier section may come without its plays but still says that it has some.
    return {
      ...describe(last, index, plays),
      inProgress: isLive && isLatest,
      hasPlays: true,
      ...((isLatest || !isCurrentOnly) && { plays: plays.map((play) => toPlayRecord(event, play)).reverse() }),
    };
  });
  return described.reverse();
}

/** Until the ball changes hands, a score or the end of a half. */
export function startsDrive(play: Pick<Play, 'side' | 'period'>, previous: Play): boolean {
  // Periods 1 and 2 make the first half, 3 and 4 the second; overtime, period 5, gives ceil(5 / 2)
  // = 3. A drive therefore goes on from the first quarter into the second but not from the second
  // into the third.
  const halfOf = ({ period }: Pick<Play, 'period'>) => Math.ceil(period / 2);
  return play.side !== previous.side || previous.points > 0 || halfOf(play) !== halfOf(previous);
}

/** One attack each. One that has only begun has no plays yet. */
function createDrives(sections: Sections): DriveRecord[] {
  const { event, plays, isLive } = sections;
  const drives = splitPlays(plays, startsDrive);
  // The last play tells how a drive ended: 3 points are a field goal, more are a touchdown. Keys
  // count from the oldest drive, so a drive keeps its key when newer ones follow.
  const described = describeSections<DriveRecord>(drives, sections, ({ side, points, home, away }, index, own) => ({
    key: `drive-${index + 1}`,
    team: sideTexts[side],
    score: { home, away },
    playCount: own.length,
    yards: own.reduce((sum, { yards = 0 }) => sum + yards, 0),
    ...(points > 0 && { scoreTeam: sideTexts[side], scoreText: points > 3 ? 'Touchdown' : 'Field Goal' }),
  }));

  const { possession: side, currentPeriod: period, home, away } = event.score;
  const last = plays.at(-1);
  // Nothing is added if the game isn't live, nobody has the ball, or the last play belongs to the
  // drive that is still going on. A live game without any plays passes this test and gets its
  // first drive.
  if (!isLive || !side || (last && !startsDrive({ side, period }, last))) return described;
  // Takes the key that this drive will have anyway once its first play arrives, so the client sees
  // it go on rather than be replaced.
  const begun = { key: `drive-${drives.length + 1}`, team: sideTexts[side], score: { home, away }, inProgress: true };
  // describeSections has marked the last drive with plays as being in progress. That mark is taken
  // back, as only one section may carry it.
  return [begun, ...described.map((drive) => ({ ...drive, inProgress: false }))];
}

const startsPeriod = (play: Play, previous: Play) => play.period !== previous.period;
/**
 * Used for the sections and for the scores per period alike, so that a period's score can be found
 * by its section's key.
 */
const keyOfPeriod = (period: number) => `period-${period}`;

function createPeriods(sections: Sections) {
  // Every period after the fourth is called "Overtime"; the number in the key still tells them
  // apart.
  return describeSections<PlaySection & { name: string }>(
    splitPlays(sections.plays, startsPeriod),
    sections,
    ({ period }) => ({ key: keyOfPeriod(period), name: period > 4 ? 'Overtime' : `${ordinal(period)} Quarter` }),
  );
}

export function createPlayByPlay(event: SportEvent, isCurrentOnly: boolean): PlayByPlayDocument {
  const { score, statistics: stats, eventTypeId } = event;
  const isLive = event.phase === 'live';
  // A play's number is its index in the whole event, not in its section, so the keys made from it
  // are unique across all sections.
  const sections: Sections = {
    event,
    plays: event.plays.map((play, number) => ({ ...play, number })),
    isLive,
    isCurrentOnly,
  };
  const common = { comp: leagueCodeOf(event), stats };
  const { home, away, possession } = score;
  switch (eventTypeId) {
    case EventTypeId.AMERICAN_FOOTBALL: {
      const drives = createDrives(sections);
      const opened = isLive ? 'drive-in-progress' : drives[0]?.key;
      return { ...common, defaultExpandedKeys: opened ? [opened] : [], score: { home, away, possession }, drives };
    }
    case EventTypeId.BASKETBALL: {
      const periods = createPeriods(sections);
      const opened = isLive ? 'period-in-progress' : periods[0]?.key;
      // The scores are listed from index 0 while periods count from 1.
      const scorePerPeriod = Object.fromEntries(score.periods.map((period, index) => [keyOfPeriod(index + 1), period]));
      return {
        ...common,
        defaultExpandedKeys: opened ? [opened] : [],
        score: { home, away, possession, scorePerPeriod },
        periods,
      };
    }
    case EventTypeId.BASEBALL: {
      const innings = createInnings(event, sections.plays, isCurrentOnly);
      const latest = innings[0];
      // Opens the latest inning and, within it, the newest half, if there is one.
      const opened = latest ? [latest.key, ...(latest.halfs?.slice(0, 1).map(({ key }) => key) ?? [])] : [];
      return { ...common, defaultExpandedKeys: opened, innings };
    }
    // Any other sport gets the league code and the statistics, but no sections.
    default:
      return common;
  }
}
