import type { Player, SideName, SportEvent, Statistic, Tally } from '../worldTypes.ts';

export type Credit = readonly [player: Player, statistic: Statistic | Tally, amount: number];

/** Of a pass two players have the yards: who threw and who caught it. */
const sumYards = (credits: readonly Credit[]) =>
  credits.reduce(
    (sum, [, statistic, amount]) => (['passingYards', 'rushingYards'].includes(statistic) ? sum + amount : sum),
    0,
  );

/** Writes a play into the event: score, players' statistics and the list of plays. */
export function recordPlay(
  event: SportEvent,
  side: SideName,
  description: string,
  credits: readonly Credit[] = [],
  points = 0,
) {
  const { score, statistics, periodStatistics } = event;
  const { atBat, drive } = score;
  score[side] += points;
  const period = score.periods[score.currentPeriod - 1];
  if (period) period[side] += points;

  const players = new Map<number, (Statistic | Tally)[]>();
  for (const [{ playerId }, statistic, amount] of credits) {
    for (const counts of [statistics, (periodStatistics[score.currentPeriod - 1] ??= {})]) {
      const own = (counts[playerId] ??= {});
      own[statistic] = (own[statistic] ?? 0) + amount;
    }
    players.set(playerId, [...(players.get(playerId) ?? []), statistic]);
  }

  event.plays.push({
    period: score.currentPeriod,
    ...(score.clockInSeconds !== undefined && { clockInSeconds: score.clockInSeconds }),
    ...(atBat && { half: atBat.half, batterId: atBat.batterId, pitches: atBat.pitches, bases: [...atBat.bases] }),
    ...(drive && { drive, yards: sumYards(credits) }),
    side,
    description,
    players: [...players].map(([playerId, names]) => ({ playerId, statistics: names })),
    points,
    home: score.home,
    away: score.away,
  });
}

/** Notes how something turned out that can be bet on before it happens. */
export function happen({ happenings }: SportEvent, kind: string, outcome: number) {
  (happenings[kind] ??= []).push(outcome);
}

export function otherSide(side: SideName): SideName {
  return side === 'home' ? 'away' : 'home';
}

/** A place in the list of players. The lists are as long as the sport's positions. */
export function playerAt(event: SportEvent, side: SideName, place: number): Player {
  const player = event[side].players[place];
  if (!player) throw new Error(`${event[side].name} has no player ${place}`);
  return player;
}
