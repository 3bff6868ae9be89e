import { isEvent } from '../parents.ts';
import type { BetLeg, BetPart, Reward } from './bookTypes.ts';

type Legs = readonly BetLeg[];

const isLive = ({ parent }: BetPart) => isEvent(parent) && parent.phase === 'live';
const winsWithGame = ({ market, parent }: BetPart) =>
  market.marketType === 'MONEY_LINE' && isEvent(parent) && parent.phase === 'upcoming';

const legsOfBuiltBoost = 3;

/** Whether a bet of one line can have the reward. */
export function fitsBet({ kind }: Pick<Reward, 'kind'>, legs: Legs): boolean {
  const parts = legs.flatMap((leg) => leg.parts);
  switch (kind) {
    case 'BET_BACK':
      return false;
    case 'LIVE_PROFIT_BOOST':
      return parts.every(isLive);
    case 'BOOST_BUILDER':
      return parts.length >= legsOfBuiltBoost;
    case 'EARLY_WIN':
      return parts.length === 1 && parts.every(winsWithGame);
    case 'SWEEPSTAKE':
      return parts.length === 1;
    default:
      return true;
  }
}

const boosts = new Set<string>(['PROFIT_BOOST', 'LIVE_PROFIT_BOOST', 'BOOST_BUILDER'] satisfies Reward['kind'][]);

/** By how many percent the reward raises the profit. */
export const boostOf = (reward: Pick<Reward, 'kind' | 'percent'> | undefined): number =>
  reward && boosts.has(reward.kind) ? (reward.percent ?? 0) : 0;

/** Both give the stake of a lost bet back as a bonus bet. */
export const returnsLostStake = (reward: Reward | undefined) =>
  reward?.kind === 'NO_SWEAT' || reward?.kind === 'ADAPTIVE';

/** Whether the selection's side leads by enough to have won already. */
export function hasWonEarly({ market, parent, selectionId }: BetPart, { kind, lead = Infinity }: Reward): boolean {
  if (kind !== 'EARLY_WIN' || !isEvent(parent)) return false;
  const side = market.runners.find((runner) => runner.selectionId === selectionId)?.side;
  const ahead = parent.score.home - parent.score.away;
  return (side === 'home' && ahead >= lead) || (side === 'away' && -ahead >= lead);
}
