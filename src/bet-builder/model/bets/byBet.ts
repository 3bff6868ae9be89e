import { type BetCombination, BetId, type ObpBetKey } from './betIds';

/** One value for each bet of a betslip: that of a single under its choice id, those of same game parlays by event id. */
export type ByBet<Value> = Readonly<Record<string, Value | Readonly<Record<string, Value>>>>;
export type CombinationMap = ByBet<BetCombination>;

const SAME_GAME_PARLAY = 'sameGameParlay';

const betIdToMultiFieldName = {
  [BetId.OBP_PARLAY]: 'parlay',
  [BetId.OBP_SAME_GAME]: SAME_GAME_PARLAY,
  [BetId.OBP_SAME_GAME_MULTI]: 'sameGameMulti',
} as const;

/** Where the values of a bet stand. */
export const getBetKeyFromBetStateKey = ({ id, choiceId }: Omit<ObpBetKey, 'storeKey'>): string | undefined =>
  id === BetId.OBP_SINGLE ? choiceId : betIdToMultiFieldName[id];

const getSameGameValues = <Value>(values: ByBet<Value> | undefined) =>
  (values?.[SAME_GAME_PARLAY] ?? {}) as Readonly<Record<string, Value>>;

export function getOfBet<Value>(
  values: ByBet<Value> | undefined,
  betKey: Omit<ObpBetKey, 'storeKey'> | undefined,
): Value | undefined {
  const field = betKey && getBetKeyFromBetStateKey(betKey);
  if (!field) return undefined;
  if (field === SAME_GAME_PARLAY) return getSameGameValues(values)[betKey.eventId ?? ''];
  return values?.[field] as Value | undefined;
}

/** Without a value, the bet's own goes. */
export function withValueOfBet<Value>(
  values: ByBet<Value> | undefined,
  betKey: ObpBetKey,
  value: Value | undefined,
): ByBet<Value> {
  const field = getBetKeyFromBetStateKey(betKey);
  if (!field) return values ?? {};
  const put = <Entry>(entries: Readonly<Record<string, Entry>>, key: string, entry: Entry | undefined) => {
    if (entry !== undefined) return { ...entries, [key]: entry };
    const { [key]: _former, ...others } = entries;
    return others;
  };
  if (field !== SAME_GAME_PARLAY) return put(values ?? {}, field, value);
  return { ...values, [field]: put(getSameGameValues(values), betKey.eventId ?? '', value) };
}

/** Of a combination map: the one entry that is no bet holds a bet for each game. */
export const isNotSameGameParlayCombination = (entry: CombinationMap[string]): entry is BetCombination =>
  'isSGM' in entry;

export function getBetTypesFromCombinationMap(combinations: CombinationMap = {}) {
  const { sameGameParlay, sameGameMulti, parlay, ...singles } = combinations;
  return {
    sameGameParlay: sameGameParlay as Readonly<Record<string, BetCombination>> | undefined,
    sameGameMulti: sameGameMulti as BetCombination | undefined,
    parlay: parlay as BetCombination | undefined,
    singles: singles as Readonly<Record<string, BetCombination>>,
  };
}

/** All bets of a betslip, in the order of the map. */
export const listBets = (combinations: CombinationMap = {}): BetCombination[] =>
  Object.values(combinations).flatMap((entry) =>
    isNotSameGameParlayCombination(entry) ? [entry] : Object.values(entry),
  );

/** The bet that the customer is building: all selections together, as far as they go together. */
export function getMainBetOf(combinations: CombinationMap = {}): BetCombination | undefined {
  const { sameGameMulti, sameGameParlay = {}, parlay } = getBetTypesFromCombinationMap(combinations);
  const main = sameGameMulti ?? Object.values(sameGameParlay)[0] ?? parlay;
  if (main) return main;
  const [first] = Object.values(combinations);
  return first && isNotSameGameParlayCombination(first) ? first : undefined;
}
