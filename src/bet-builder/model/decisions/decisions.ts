import { dequal } from 'dequal';
import { followPress, isSeenBet, replaceDecision, type SeenBet, withoutGivenUp } from '#/store/maths/seenBet';
import {
  type BetCombination,
  getBetStateKeyFromBetCombinationImpl,
  isSameBetKey,
  type ObpBetKey,
} from '../bets/betIds';
import { type CombinationMap, getBetTypesFromCombinationMap, getOfBet, listBets } from '../bets/byBet';
import { getLegs } from '../bets/receiveCombinationQuote';
import type { ObpState } from '../obpState';
import type { BetDecision } from './betDecision';

/** A decision with the bet as the customer saw it. While that is not on offer, it rests. */
export interface KeptDecision extends BetDecision, SeenBet {
  betKey: ObpBetKey;
}

type Bets = Pick<ObpState, 'betCombinations' | 'choices' | 'selectedChoices' | 'decisions'>;

/** Earlier versions of the app stored none with the bet. */
export const listLegs = (bet: BetCombination, bets: CombinationMap | undefined) =>
  bet.legs ?? getLegs(bet, Object.values(getBetTypesFromCombinationMap(bets).singles));

const getIsBeside = ({ isOnAll }: BetCombination) => isOnAll === false;

function isAbout({ betCombinations }: Bets, betKey: ObpBetKey): (decision: KeptDecision) => boolean {
  const { [betKey.storeKey]: bets } = betCombinations;
  const bet = getOfBet(bets, betKey);
  if (!bet) return () => false;
  const onOffer = { legs: listLegs(bet, bets), isBeside: getIsBeside(bet) };
  return (decision) => isSameBetKey(decision.betKey, betKey) && isSeenBet(decision, onOffer);
}

const findKept = (state: Bets, betKey: ObpBetKey) => state.decisions[betKey.storeKey]?.findLast(isAbout(state, betKey));

const noDecision: BetDecision = {};

export const findDecision = (state: Bets, betKey: ObpBetKey): BetDecision => findKept(state, betKey) ?? noDecision;

const listBetKeys = (state: Bets, storeKey: string) =>
  listBets(state.betCombinations[storeKey]).flatMap(
    (bet) => getBetStateKeyFromBetCombinationImpl(storeKey, bet, state) ?? [],
  );

/** What has come since its quote is missing only where that was said before. */
function describeBet(state: Bets, { storeKey }: ObpBetKey, bet: BetCombination, former: string[] = []) {
  const selected = state.selectedChoices[storeKey] ?? [];
  const legs = listLegs(bet, state.betCombinations[storeKey]);
  return {
    legs: selected.filter((id) => legs.includes(id)),
    missing: selected.filter((id) => bet.missingChoices?.includes(id) || former.includes(id)),
  };
}

/** What the customer has before them. */
const findPresent = (state: Bets, storeKey: string) =>
  new Set(listBetKeys(state, storeKey).map((betKey) => findKept(state, betKey)));

// These change a draft of the store.

export function decide(state: Bets, betKey: ObpBetKey, change: (decision: BetDecision) => BetDecision) {
  const { storeKey } = betKey;
  const bet = getOfBet(state.betCombinations[storeKey], betKey);
  if (!bet) return;
  const former = findKept(state, betKey);
  // Choices that have been pressed since the last quote are known to the former decision only.
  const { legs, missing } = former ?? describeBet(state, betKey, bet);
  const isBeside = getIsBeside(bet);
  const decision = { ...change(former ?? noDecision), betKey, legs, missing, isBeside };
  const others = withoutGivenUp(
    state.decisions[storeKey] ?? [],
    { legs: listLegs(bet, state.betCombinations[storeKey]), isBeside },
    (other) =>
      betKey.choiceId !== undefined || other.betKey.choiceId !== undefined || findKept(state, other.betKey) === other,
  );
  state.decisions[storeKey] = replaceDecision(others, isAbout(state, betKey), decision);
}

/** The customer adds or removes choices. */
export function pressChoices(state: Bets, storeKey: string, pressed: readonly string[]) {
  const { [storeKey]: decisions } = state.decisions;
  if (!decisions) return;
  const present = findPresent(state, storeKey);
  state.decisions[storeKey] = followPress(decisions, pressed, (decision) => present.has(decision));
}

/** What was decided about bets of choices that have gone goes for good, though they come back. */
export function forgetLostBets(state: Bets, storeKey: string) {
  const selected = state.selectedChoices[storeKey] ?? [];
  const kept = state.decisions[storeKey]?.filter(
    ({ betKey, legs }) => legs.every((id) => selected.includes(id)) && (betKey.choiceId || selected.length > 1),
  );
  if (kept) state.decisions[storeKey] = kept;
}

/** What was decided about parlays that aren't on offer goes. A single stays what it is while it is suspended. */
export function forgetAbsentBets(state: Bets, storeKey: string) {
  const present = findPresent(state, storeKey);
  const kept = state.decisions[storeKey]?.filter((decision) => decision.betKey.choiceId || present.has(decision));
  if (kept) state.decisions[storeKey] = kept;
}

/** After a quote, the decisions are about the bets of now. */
export function followQuote(state: Bets, storeKey: string) {
  const { [storeKey]: former } = state.decisions;
  if (!former) return;
  forgetLostBets(state, storeKey);
  for (const betKey of listBetKeys(state, storeKey)) {
    const bet = getOfBet(state.betCombinations[storeKey], betKey);
    const decision = findKept(state, betKey);
    if (!bet || !decision) continue;
    const followed = { ...decision, ...describeBet(state, betKey, bet, decision.missing) };
    state.decisions[storeKey] = replaceDecision(state.decisions[storeKey] ?? [], isAbout(state, betKey), followed);
  }
  // Whoever stores the decisions looks at whether they have changed.
  if (dequal(state.decisions[storeKey], former)) state.decisions[storeKey] = former;
}
