import { type BetKey, BetStateId } from '#/store/maths/betInput';

export const PARLAY_BET_KEY = { id: BetStateId.PARLAY } as const satisfies BetKey;
export const SGP_MULTI_BET_KEY = { id: BetStateId.SAME_GAME_MULTIPLE } as const satisfies BetKey;

/**
 * Makes makers of keys. Each remembers the last key it made: a row that keeps its maker hands its inputs the very same
 * key for as long as it shows the same bet.
 */
const keyMaker =
  <Member, Key extends BetKey>(toKey: (member: Member) => Key) =>
  () => {
    let last: { member: Member; key: Key } | undefined;
    return (member: Member): Key => {
      if (!last || last.member !== member) last = { member, key: toKey(member) };
      return last.key;
    };
  };

export const newSingleKey = keyMaker((marketSelectionId: string) => ({ id: BetStateId.SINGLE, marketSelectionId }));
export const newSGPKey = keyMaker((eventId: number | string) => ({ id: BetStateId.SAME_GAME, eventId }));
export const newRoundRobinKey = keyMaker((betType: string) => ({ id: BetStateId.ROUND_ROBIN, betType }));
export const newTeaserKey = keyMaker((groupId: number) => ({ id: BetStateId.TEASER, groupId }));
