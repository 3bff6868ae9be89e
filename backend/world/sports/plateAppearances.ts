import type { UpNext } from '../markets/nextMarkets.ts';
import type { EventScore, Pitch, Player } from '../worldTypes.ts';

// How a batter's turn in baseball ends, pitch by pitch.

export const PITCHES = ['ball', 'strike', 'foul', 'inPlay'] as const satisfies readonly Pitch[];
export const PITCH_SHARES = [0.37, 0.25, 0.17, 0.21];
const [BALL = 0, STRIKE = 0, FOUL = 0, IN_PLAY = 0] = PITCH_SHARES;

/** In the order of the market's selections. */
const RESULTS = ['Hit', 'Walk', 'Strikeout', 'Out In Play'] as const;
type Result = (typeof RESULTS)[number];
export const toOutcome = (result: Result) => RESULTS.indexOf(result);
export const plateAppearanceOf = (playerId: number) => `plateAppearance-${playerId}`;

type Count = Pick<NonNullable<EventScore['atBat']>, 'balls' | 'strikes'>;
export const NEW_COUNT: Count = { balls: 0, strikes: 0 };

/** Of each result. `hitChance` is that of a ball in play. */
export function chancesFrom({ balls, strikes }: Count, hitChance: number): number[] {
  if (balls === 4) return RESULTS.map((result) => Number(result === 'Walk'));
  if (strikes === 3) return RESULTS.map((result) => Number(result === 'Strikeout'));
  const afterBall = chancesFrom({ balls: balls + 1, strikes }, hitChance);
  const afterStrike = chancesFrom({ balls, strikes: strikes + 1 }, hitChance);
  // With two strikes a foul changes nothing: the next pitch counts in its place.
  const strikeShare = strikes < 2 ? STRIKE + FOUL : STRIKE;
  const pitchesThatCount = BALL + strikeShare + IN_PLAY;
  const inPlay = { Hit: hitChance, 'Out In Play': 1 - hitChance, Walk: 0, Strikeout: 0 };
  return RESULTS.map(
    (result, index) =>
      (BALL * (afterBall[index] ?? 0) + strikeShare * (afterStrike[index] ?? 0) + IN_PLAY * inPlay[result]) /
      pitchesThatCount,
  );
}

/** The next turn of a batter, who may have to wait for it. */
export function nextPlateAppearance({ playerId, name }: Player, chances: readonly number[]): UpNext {
  return {
    kind: plateAppearanceOf(playerId),
    marketType: 'PLATE_APPEARANCE_RESULT',
    marketName: `${name} - At Bat`,
    outcomes: RESULTS.map((result, index) => ({ name: result, playerId, chance: chances[index] ?? 0 })),
  };
}
