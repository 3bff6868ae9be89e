import { betTypeToNumber } from '#/store/maths/betClassification';
import { BetStateId, type BetKey } from '#/store/maths/betInput';
import { type BetslipState, CurrentBetType } from '../betslipTypes';
import { listBetKeys, resolveEntry } from '../entries/betEntries';
import type { BetDecision } from './betDecision';

/** A decision with the bet that it is about, on offer or not. Earlier versions of the app stored none with it. */
export interface KeptDecision extends BetDecision {
  betKey?: BetKey;
  hasOneLine?: boolean;
}

/** What a bet of several selections has to do without, of those that the customer wants in it. */
function listMissing(betslip: BetslipState, betKey: BetKey): string[] {
  const { missingSelections = [] } = resolveEntry(betslip, betKey) ?? {};
  return missingSelections.filter((selectionId) => {
    const selection = betslip.selections[selectionId];
    if (betKey.id === BetStateId.ROUND_ROBIN) return selection?.includeInRoundRobin;
    return betKey.id === BetStateId.TEASER ? selection?.includeInTeaser : selection;
  });
}

const hasOneLine = (betslip: BetslipState, betKey: BetKey) => resolveEntry(betslip, betKey)?.numLines === 1;

/** Of a bet of several selections, whichever they are. */
function namePart(betslip: BetslipState, betKey: BetKey): string {
  switch (betKey.id) {
    case BetStateId.SAME_GAME:
      return `${betKey.id} ${betKey.eventId}${betslip.currentBetType === CurrentBetType.SGP_PLUS ? ' of several' : ''}`;
    case BetStateId.ROUND_ROBIN:
      return `${betKey.id} ${betKey.betType}${hasOneLine(betslip, betKey) ? ' parlay' : ''}`;
    case BetStateId.TEASER:
      return `${betKey.id} ${betKey.groupId}`;
    default:
      return betKey.id;
  }
}

/**
 * The name under which a decision is kept: a bet that takes another part on the betslip is another bet to the customer.
 * Of two selections a double is their parlay, of three it is a round robin; a same game parlay may stand alone or be one
 * of the smaller bets beside a multiple, where a wager on it would hardly be noticed. And what was typed for three legs
 * is not meant for the two that a suspension leaves.
 */
export function nameBet(betslip: BetslipState, betKey: BetKey): string {
  if (betKey.id === BetStateId.SINGLE) return `${betKey.id} ${betKey.marketSelectionId}`;
  const missing = listMissing(betslip, betKey);
  return [namePart(betslip, betKey), ...(missing.length > 0 ? ['without', ...missing] : [])].join(' ');
}

export const findDecision = (betslip: BetslipState, betKey: BetKey): BetDecision | undefined =>
  betslip.decisions[nameBet(betslip, betKey)];

/** The kinds of bets that take several selections. */
export const multiples = Object.values(BetStateId).filter((kind) => kind !== BetStateId.SINGLE);
/** Those of the main view. */
export const mainMultiples = [BetStateId.PARLAY, BetStateId.SAME_GAME, BetStateId.SAME_GAME_MULTIPLE] as const;

// These change a draft of the store.

function keep(betslip: BetslipState, betKey: BetKey, decision: BetDecision) {
  betslip.decisions[nameBet(betslip, betKey)] = { ...decision, betKey, hasOneLine: hasOneLine(betslip, betKey) };
}

export function decide(
  betslip: BetslipState,
  betKey: BetKey,
  change: (decision: BetDecision | undefined) => BetDecision | undefined,
) {
  const name = nameBet(betslip, betKey);
  const decision = change(betslip.decisions[name]);
  if (decision) keep(betslip, betKey, decision);
  else delete betslip.decisions[name];
}

/** Whatever the customer changes about the legs of a bet, its amount is before them: it goes along. */
export function takeDecisionsAlong(betslip: BetslipState, change: () => void) {
  const former = listBetKeys(betslip).map((betKey) => [betKey, nameBet(betslip, betKey)] as const);
  change();
  for (const [betKey, formerName] of former) {
    const decision = betslip.decisions[formerName];
    if (!decision || nameBet(betslip, betKey) === formerName) continue;
    keep(betslip, betKey, decision);
    delete betslip.decisions[formerName];
  }
}

/** Whoever puts a reward on a bet takes it off those that aren't on offer at the moment: it must not return to them. */
export function freeReward(betslip: BetslipState, rewardId: string) {
  const holders = listBetKeys(betslip).filter(
    (betKey) => resolveEntry(betslip, betKey)?.rewardData.selectedReward === rewardId,
  );
  const names = new Set(holders.map((betKey) => nameBet(betslip, betKey)));
  for (const [name, decision] of Object.entries(betslip.decisions)) {
    if (decision.reward?.id === rewardId && !names.has(name)) delete decision.reward;
  }
}

/** The decisions about bets of these kinds go, but for those that the test keeps. */
export function forgetDecisions(
  { decisions }: BetslipState,
  kinds: readonly BetStateId[],
  isKept: (name: string, decision: KeptDecision) => boolean = () => false,
) {
  for (const [name, decision] of Object.entries(decisions)) {
    if (kinds.some((kind) => name.startsWith(kind)) && !isKept(name, decision)) delete decisions[name];
  }
}

function hasSelectionsFor({ selectionCount, teaser }: BetslipState, decision: KeptDecision): boolean {
  const { betKey } = decision;
  switch (betKey?.id) {
    case BetStateId.ROUND_ROBIN:
      // Only the parlay of all selections needs no further one.
      return selectionCount >= betTypeToNumber(betKey.betType) + (decision.hasOneLine ? 0 : 1);
    case BetStateId.TEASER:
      return (teaser.bets[betKey.groupId]?.displayLegs.length ?? 0) > 1;
    default:
      return false;
  }
}

/** What was decided about bets of the other views that would need more selections than are left goes. */
export const forgetLargerBets = (betslip: BetslipState) =>
  forgetDecisions(betslip, [BetStateId.ROUND_ROBIN, BetStateId.TEASER], (_name, decision) =>
    hasSelectionsFor(betslip, decision),
  );

/** What was decided about bets of these kinds that aren't on offer goes. */
export function forgetAbsentBets(betslip: BetslipState, kinds: readonly BetStateId[]) {
  const onOffer = listBetKeys(betslip).filter((betKey) => resolveEntry(betslip, betKey));
  const names = new Set(onOffer.map((betKey) => nameBet(betslip, betKey)));
  forgetDecisions(betslip, kinds, (name) => names.has(name));
}
