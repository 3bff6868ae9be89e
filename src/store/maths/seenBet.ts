/** A bet as the customer saw it when they decided about it. */
export interface SeenBet {
  legs: string[];
  /** Selections that it went without. */
  missing: string[];
  /** It was one of the smaller bets beside a larger one. */
  isBeside: boolean;
}

/**
 * An amount belongs to the bet that the customer saw. A bet on offer is that one if it has the same legs, and none that it
 * went without. Any other leg is one that the customer has pressed since, with the amount before them (`followPress`).
 * What was typed for the main bet rests while that is one of the smaller ones: nobody would look for it there.
 */
export const isSeenBet = (seen: SeenBet, { legs, isBeside }: { legs: readonly string[]; isBeside: boolean }) =>
  seen.legs.every((id) => legs.includes(id)) &&
  !seen.missing.some((id) => legs.includes(id)) &&
  (seen.isBeside || !isBeside);

/** The bet is on these legs and no others. */
export const isOnLegs = ({ legs }: SeenBet, others: readonly string[]) =>
  legs.length === others.length && legs.every((id) => others.includes(id));

/**
 * The decisions after a press on these selections, which adds or removes them. Those that go along are about their bet with
 * or without them, and come last: of several about one bet the last one counts. All others are about bets that go without
 * what the press adds.
 */
export function followPress<Decision extends SeenBet>(
  decisions: readonly Decision[],
  pressed: readonly string[],
  goesAlong: (decision: Decision) => boolean,
): Decision[] {
  const withoutPressed = (ids: readonly string[]) => ids.filter((id) => !pressed.includes(id));
  const resting = decisions.filter((decision) => !goesAlong(decision));
  return [
    ...resting.map((decision) => ({
      ...decision,
      missing: [...withoutPressed(decision.missing), ...pressed.filter((id) => !decision.legs.includes(id))],
    })),
    ...decisions.filter(goesAlong).map((decision) => ({
      ...decision,
      legs: withoutPressed(decision.legs),
      missing: withoutPressed(decision.missing),
    })),
  ].filter(({ legs }) => legs.length > 0);
}

/** Of two decisions about one bet the last one counts: the new one takes its place, and no other stays. */
export function replaceDecision<Decision>(
  decisions: readonly Decision[],
  isFormer: (decision: Decision) => boolean,
  next: Decision | undefined,
): Decision[] {
  const former = decisions.findLast(isFormer);
  if (!former) return next ? [...decisions, next] : [...decisions];
  return decisions.flatMap((decision) => (decision === former ? (next ?? []) : isFormer(decision) ? [] : decision));
}

/**
 * A decision may have gone along to a bet that a press has made one of another kind. Who then decides about that has given it
 * up: otherwise it would be back as soon as a suspension or a removal undoes the press.
 */
export const withoutGivenUp = <Decision extends SeenBet>(
  decisions: readonly Decision[],
  onOffer: Parameters<typeof isSeenBet>[1],
  isKept: (decision: Decision) => boolean,
): Decision[] => decisions.filter((decision) => isKept(decision) || !isSeenBet(decision, onOffer));
