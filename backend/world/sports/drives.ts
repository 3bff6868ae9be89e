import type { UpNext } from '../markets/nextMarkets.ts';
import type { SportEvent } from '../worldTypes.ts';

// How an attack in American football goes on, down by down.

export const PASS_SHARE = 0.57;
export const INCOMPLETE_SHARE = 0.36;
export const TURNOVER_SHARE = 0.018;
/** From further away a side punts on its fourth down. */
export const FIELD_GOAL_RANGE = 37;

/** Yards gained before rounding: `base`, and an exponential share of `reach`. */
const GAINS = { pass: { base: 1, reach: 9.6 }, run: { base: -0.5, reach: 5 } } as const;

/** `luck` lies between 0 and 1. */
export function yardsGained(way: keyof typeof GAINS, strength: number, luck: number): number {
  const { base, reach } = GAINS[way];
  return Math.round(base - Math.log(1 - luck) * strength * reach);
}

const FIELD_IN_YARDS = 100;

/** The probabilities of gaining at least 0 yards, 1 yard and so on with a play that isn't an incomplete pass. */
function chancesOfGains(strength: number): number[] {
  const passShare = PASS_SHARE * (1 - INCOMPLETE_SHARE);
  const chanceOf = (way: keyof typeof GAINS, yards: number) =>
    Math.min(Math.exp((GAINS[way].base - (yards - 0.5)) / (GAINS[way].reach * strength)), 1);
  return Array.from({ length: FIELD_IN_YARDS + 1 }, (_, yards) =>
    yards === 0
      ? passShare + 1 - PASS_SHARE
      : passShare * chanceOf('pass', yards) + (1 - PASS_SHARE) * chanceOf('run', yards),
  );
}

/** In the order of the market's selections. */
const DRIVE_RESULTS = ['Touchdown', 'Field Goal Attempt', 'Punt', 'Any Other'] as const;
export type DriveResult = (typeof DRIVE_RESULTS)[number];
export const toOutcome = (result: DriveResult) => DRIVE_RESULTS.indexOf(result);

type Chances = readonly number[];
type Drive = NonNullable<SportEvent['score']['drive']>;

const certainly = (result: DriveResult): Chances => DRIVE_RESULTS.map((other) => (other === result ? 1 : 0));

/** How drives of a side of this strength end, worked out once for each place on the field. */
function createDriveForecast(strength: number) {
  const known = new Map<string, Chances>();
  const gains = chancesOfGains(strength);

  function forecast({ down, yardsToGo, yardsToGoal }: Drive): Chances {
    if (down === 4) return certainly(yardsToGoal > FIELD_GOAL_RANGE ? 'Punt' : 'Field Goal Attempt');
    const key = `${down} ${yardsToGo} ${yardsToGoal}`;
    const chances = known.get(key) ?? sumUp({ down, yardsToGo, yardsToGoal });
    known.set(key, chances);
    return chances;
  }

  function sumUp(drive: Drive): Chances {
    const sum = DRIVE_RESULTS.map(() => 0);
    const add = (probability: number, chances: Chances) =>
      chances.forEach((chance, index) => (sum[index] = (sum[index] ?? 0) + probability * chance));
    add(PASS_SHARE * INCOMPLETE_SHARE, forecast(afterGain(drive, 0)));
    for (let gain = 0; gain <= drive.yardsToGoal; gain += 1) {
      const atLeast = gains[gain] ?? 0;
      if (gain === drive.yardsToGoal) {
        add(atLeast, certainly('Touchdown'));
        continue;
      }
      const chance = atLeast - (gains[gain + 1] ?? 0);
      add(chance * TURNOVER_SHARE, certainly('Any Other'));
      add(chance * (1 - TURNOVER_SHARE), forecast(afterGain(drive, gain)));
    }
    return sum;
  }
  return forecast;
}

export function afterGain({ down, yardsToGo, yardsToGoal }: Drive, gain: number): Drive {
  const left = yardsToGoal - gain;
  return gain >= yardsToGo
    ? { down: 1, yardsToGo: Math.min(10, left), yardsToGoal: left }
    : { down: down + 1, yardsToGo: yardsToGo - gain, yardsToGoal: left };
}

const forecasts = new Map<number, ReturnType<typeof createDriveForecast>>();
/** A drive takes some two minutes: with less on the clock the half may end first. */
const DRIVE_IN_SECONDS = 130;

function endsWithHalf({ score }: SportEvent): number {
  const isLastQuarter = score.currentPeriod % 2 === 0;
  return isLastQuarter ? Math.exp(-(score.clockInSeconds ?? 0) / DRIVE_IN_SECONDS) : 0;
}

/** The drive that is on and, before a fourth down, the next play. */
export function driveUpNext(event: SportEvent, strength: number): UpNext[] {
  const { drive, possession } = event.score;
  if (!drive || !possession) return [];
  const rounded = Math.round(strength * 10) / 10;
  const forecast = forecasts.get(rounded) ?? createDriveForecast(rounded);
  forecasts.set(rounded, forecast);
  const cutShort = endsWithHalf(event);
  const chances = forecast(drive).map((chance) => chance * (1 - cutShort));
  const other = toOutcome('Any Other');
  const drives: UpNext = {
    kind: 'drive',
    marketType: 'DRIVE_RESULT',
    marketName: `${event[possession].shortName} Drive Result`,
    outcomes: DRIVE_RESULTS.map((name, index) => ({
      name,
      chance: (chances[index] ?? 0) + (index === other ? cutShort : 0),
    })),
  };
  if (drive.down === 4) return [drives];
  const play: UpNext = {
    kind: 'play',
    marketType: 'NEXT_PLAY',
    marketName: 'Next Play',
    outcomes: [
      { name: 'Pass', chance: PASS_SHARE },
      { name: 'Run', chance: 1 - PASS_SHARE },
    ],
  };
  return [drives, play];
}
