import { BetType, BetTypeShort } from '#/services/documents/betting';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { isParlay, isRoundRobin } from '#/store/maths/betClassification';
import { BetGroup, BetTypeGroup } from './myBetsVocabulary';

type Groups = Pick<MyBetDetails, 'groupsDefinition'>;
const SAME_GAME = 'SGM';

export const findGroup = ({ groupsDefinition }: Groups, groupKey: string | undefined) =>
  groupKey === undefined ? undefined : groupsDefinition?.find(({ ref }) => ref?.[0] === groupKey);

const isSameGameGroup = (bet: Groups, groupKey: string | undefined) => findGroup(bet, groupKey)?.category === SAME_GAME;

/** A same game parlay beside anything else. A bet that is one game's selections only is none. */
export function isSGPMulti(bet: Groups & Pick<MyBetDetails, 'legs'>): boolean {
  const groupKeys = bet.legs.map(({ parts }) => parts[0]?.groupRef?.[0]);
  const sameGames = new Set(groupKeys.filter((key) => isSameGameGroup(bet, key)));
  const others = groupKeys.filter((key) => !isSameGameGroup(bet, key));
  return sameGames.size > 0 && sameGames.size + others.length >= 2;
}

export const isTeaser = ({ handicapSpread }: Pick<MyBetDetails, 'handicapSpread'>) => Boolean(handicapSpread);

const noOdds = { winAvgOdds: { trueOdds: {} } };

export function getBetTypeGroup(bet: MyBetDetails): BetTypeGroup {
  if (bet.betType === BetType.SINGLE || bet.betType === BetTypeShort.SGL) return BetTypeGroup.SINGLE;
  // Round robins, too, may have selections of one game.
  const isOneParlay = (bet.numLines ?? 1) <= 1;
  if (isOneParlay && isSGPMulti(bet)) return BetTypeGroup.SGP_PARLAY_PLUS;
  if (isOneParlay && bet.isSGP) return BetTypeGroup.SINGLE_GAME_PARLAY;
  if (isTeaser(bet)) return BetTypeGroup.TEASER;
  if (isParlay(bet)) return BetTypeGroup.NORMAL_PARLAY;
  // A placed bet has no prices of its combinations: its type and its lines decide.
  return isRoundRobin({ ...bet, ...noOdds }) ? BetTypeGroup.ROUND_ROBIN : BetTypeGroup.UNKNOWN;
}

const groupsByType: Readonly<Record<BetTypeGroup, BetGroup>> = {
  SINGLE: BetGroup.SINGLE,
  SGP_PARLAY_PLUS: BetGroup.SGP_MULTI,
  SINGLE_GAME_PARLAY: BetGroup.SAME_GAME_PARLAY,
  TEASER: BetGroup.TEASER,
  NORMAL_PARLAY: BetGroup.PARLAY,
  ROUND_ROBIN: BetGroup.ROUND_ROBIN,
  UNKNOWN: BetGroup.UNKNOWN,
};
export const getBetGroup = (bet: MyBetDetails): BetGroup => groupsByType[getBetTypeGroup(bet)];

/** How many same game parlays there are, and how many selections beside them. */
export function getSGPMultiLegCount(bet: MyBetDetails) {
  const sameGames = new Set<string>();
  let straight = 0;
  for (const { groupRef, result } of bet.legs.flatMap(({ parts }) => parts)) {
    const groupKey = groupRef?.[0];
    if (groupKey !== undefined && isSameGameGroup(bet, groupKey)) sameGames.add(groupKey);
    else if (result !== 'UNAVAILABLE') straight += 1;
  }
  return { sgp: sameGames.size, straight };
}
