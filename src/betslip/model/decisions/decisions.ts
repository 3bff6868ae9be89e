import { dequal } from 'dequal';
import { getRunnerId } from '#/store/core/getRunnerId';
import { betTypeToNumber } from '#/store/maths/betClassification';
import { BetStateId, type BetKey } from '#/store/maths/betInput';
import { followPress, isSeenBet, replaceDecision, type SeenBet, withoutGivenUp } from '#/store/maths/seenBet';
import { type Bet, type BetslipState, CurrentBetType, type Selection } from '../betslipTypes';
import { listBetKeys, resolveEntry } from '../entries/betEntries';
import type { BetDecision } from './betDecision';

/** A decision with the bet as the customer saw it. While that is not on offer, it rests. */
export interface KeptDecision extends BetDecision, SeenBet {
  betKey: BetKey;
  /** The part that the bet took on the betslip. */
  part: string;
  hasOneLine: boolean;
}

/** Of two selections a double is their parlay, of three it is a round robin: another bet to the customer. */
function namePart(betKey: BetKey, { numLines }: Bet): string {
  switch (betKey.id) {
    case BetStateId.SINGLE:
      return `${betKey.id} ${betKey.marketSelectionId}`;
    case BetStateId.SAME_GAME:
      return `${betKey.id} ${betKey.eventId}`;
    case BetStateId.ROUND_ROBIN:
      return `${betKey.id} ${betKey.betType}${numLines === 1 ? ' parlay' : ''}`;
    case BetStateId.TEASER:
      return `${betKey.id} ${betKey.groupId}`;
    default:
      return betKey.id;
  }
}

const getIsBeside = ({ currentBetType }: BetslipState, { id }: BetKey) =>
  id === BetStateId.SAME_GAME && currentBetType === CurrentBetType.SGP_PLUS;

export const listLegs = ({ legs, missingSelections = [] }: Bet) =>
  legs.map(getRunnerId).filter((id) => !missingSelections.includes(id));

/** Where selections are ticked, a bet may still be on one that no longer is, until its next price. */
function isWanted({ selections }: BetslipState, { id }: BetKey, selectionId: string): boolean {
  const selection = selections[selectionId];
  if (id === BetStateId.ROUND_ROBIN) return selection?.includeInRoundRobin === true;
  return id === BetStateId.TEASER ? selection?.includeInTeaser === true : selection !== undefined;
}

/** By a link, or by friends in a group build: the customer hasn't pressed it. */
export const isChosenByOthers = (selection: Selection | undefined) =>
  selection?.deepLinkUrl !== undefined || selection?.source?.collabBetSlipId !== undefined;

/** What the customer has pressed since its last price is not missing: it goes along. */
function describeBet(betslip: BetslipState, betKey: BetKey, bet: Bet, formerlyMissing: readonly string[] = []) {
  const legs = listLegs(bet);
  const isMissing = (id: string) =>
    !isWanted(betslip, betKey, id) ||
    bet.missingSelections?.includes(id) ||
    formerlyMissing.includes(id) ||
    // Where selections are ticked, that is a press.
    (isMain(betKey) && isChosenByOthers(betslip.selections[id]));
  return {
    part: namePart(betKey, bet),
    hasOneLine: bet.numLines === 1,
    legs: legs.filter((id) => isWanted(betslip, betKey, id)),
    missing: Object.keys(betslip.selections).filter((id) => !legs.includes(id) && isMissing(id)),
  };
}

function isAbout(betslip: BetslipState, betKey: BetKey): (decision: KeptDecision) => boolean {
  const bet = resolveEntry(betslip, betKey);
  if (!bet) return () => false;
  const part = namePart(betKey, bet);
  const onOffer = { legs: listLegs(bet), isBeside: getIsBeside(betslip, betKey) };
  return (decision) => decision.part === part && isSeenBet(decision, onOffer);
}

export const findDecision = (betslip: BetslipState, betKey: BetKey): KeptDecision | undefined =>
  betslip.decisions.findLast(isAbout(betslip, betKey));

/** What the customer has before them. */
const findPresent = (betslip: BetslipState) =>
  new Set(listBetKeys(betslip).map((betKey) => findDecision(betslip, betKey)));

/** The kinds of bets that take several selections. */
export const multiples = Object.values(BetStateId).filter((kind) => kind !== BetStateId.SINGLE);
/** Those of the main view. */
export const mainMultiples = [BetStateId.PARLAY, BetStateId.SAME_GAME, BetStateId.SAME_GAME_MULTIPLE] as const;
const isMain = ({ id }: BetKey) => mainMultiples.some((kind) => kind === id);

// These change a draft of the store.

/** Whoever stores the decisions looks at whether they have changed. */
function write(betslip: BetslipState, decisions: KeptDecision[]) {
  if (!dequal(decisions, betslip.decisions)) betslip.decisions = decisions;
}

export function decide(
  betslip: BetslipState,
  betKey: BetKey,
  change: (decision: BetDecision | undefined) => BetDecision | undefined,
) {
  const bet = resolveEntry(betslip, betKey);
  // A teaser with nothing ticked is none.
  if (!bet?.legs.length) return;
  const isFormer = isAbout(betslip, betKey);
  const former = betslip.decisions.findLast(isFormer);
  const decision = change(former);
  if (!former && !decision) return;
  // Selections that have been pressed since the last price are known to the former decision only.
  const { part, hasOneLine, legs, missing } = former ?? describeBet(betslip, betKey, bet);
  const isBeside = getIsBeside(betslip, betKey);
  const kept = decision && { ...decision, betKey, part, hasOneLine, legs, missing, isBeside };
  const others = withoutGivenUp(
    betslip.decisions,
    { legs: listLegs(bet), isBeside },
    (other) => !isMain(betKey) || !isMain(other.betKey) || findDecision(betslip, other.betKey) === other,
  );
  write(betslip, replaceDecision(others, isFormer, kept));
}

/** What has gone along to other legs is about these from now on. */
export function followPrices(betslip: BetslipState, kinds: readonly BetStateId[]) {
  for (const betKey of listBetKeys(betslip).filter(({ id }) => kinds.includes(id))) {
    const bet = resolveEntry(betslip, betKey);
    const decision = findDecision(betslip, betKey);
    if (!bet || !decision) continue;
    const followed = { ...decision, ...describeBet(betslip, betKey, bet, decision.missing) };
    write(betslip, replaceDecision(betslip.decisions, isAbout(betslip, betKey), followed));
  }
  // Written after all selections of the bet had gone, for others that make none: it would be about any later bet.
  keepOnly(betslip, ({ betKey, legs }) => legs.length > 0 || !kinds.includes(betKey.id));
}

const keepOnly = (betslip: BetslipState, isKept: (decision: KeptDecision) => boolean) =>
  write(betslip, betslip.decisions.filter(isKept));

/** The customer adds or removes selections: what they have before them goes along. */
export function takeDecisionsAlong(betslip: BetslipState, pressed: readonly string[]) {
  const present = findPresent(betslip);
  write(
    betslip,
    followPress(betslip.decisions, pressed, (decision) => present.has(decision)),
  );
}

/** Selections come that the customer hasn't pressed: what was decided rests until they have gone. */
export const leaveDecisions = (betslip: BetslipState, added: readonly string[]) =>
  write(
    betslip,
    followPress(betslip.decisions, added, () => false),
  );

/** The customer ticks a selection for bets of one kind, or no longer. */
export function takeTickedAlong(betslip: BetslipState, selectionId: string, kind: BetStateId) {
  const present = findPresent(betslip);
  const isTicked = (decision: KeptDecision) => decision.betKey.id === kind && present.has(decision);
  write(betslip, [
    ...betslip.decisions.filter((decision) => !isTicked(decision)),
    ...followPress(betslip.decisions.filter(isTicked), [selectionId], () => true),
  ]);
}

/**
 * Whoever puts the last token of a reward on a bet takes it off those that aren't on offer at the moment: it must not
 * return to them. Those that come back with an amount tell that it is gone: a bonus bet may have been meant to pay that.
 */
export function freeReward(betslip: BetslipState, betKey: BetKey, rewardId: string) {
  const own = findDecision(betslip, betKey);
  const others = betslip.decisions.filter((decision) => decision !== own && decision.reward?.id === rewardId);
  const { numberOfTokens = 1 } = resolveEntry(betslip, betKey)?.rewardData.rewards[rewardId] ?? {};
  if (others.length < numberOfTokens) return;
  const present = findPresent(betslip);
  for (const decision of others) {
    if (!present.has(decision)) decision.reward = decision.amount?.text ? { id: 'taken' } : undefined;
  }
}

export const forgetDecisions = (betslip: BetslipState, kinds: readonly BetStateId[]) =>
  keepOnly(betslip, ({ betKey }) => !kinds.includes(betKey.id));

/** What was decided about bets of these kinds that aren't on offer goes. */
export function forgetAbsentBets(betslip: BetslipState, kinds: readonly BetStateId[]) {
  const present = findPresent(betslip);
  keepOnly(betslip, (decision) => !kinds.includes(decision.betKey.id) || present.has(decision));
}

/** What was decided about bets of selections that have gone goes, and what would need more of them than are left. */
export const forgetLostBets = (betslip: BetslipState) =>
  keepOnly(betslip, ({ betKey, hasOneLine, legs }) => {
    if (!legs.every((id) => betslip.selections[id])) return false;
    if (betKey.id === BetStateId.TEASER) return (betslip.teaser.bets[betKey.groupId]?.displayLegs.length ?? 0) > 1;
    return (
      betKey.id !== BetStateId.ROUND_ROBIN ||
      betslip.selectionCount >= betTypeToNumber(betKey.betType) + (hasOneLine ? 0 : 1)
    );
  });
