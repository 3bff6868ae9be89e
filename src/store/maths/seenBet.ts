/** A bet as the customer saw it when they decided about it. */
export interface SeenBet {
  legs: string[];
  /** Selections that it went without. */
  missing: string[];
}

/**
 * What was typed belongs to that bet alone. Selections that it says nothing of are those that the customer has added or
 * removed since, with the amount before them: it went along.
 */
export const isSeenBet = ({ legs, missing }: SeenBet, legsNow: readonly string[]) =>
  legs.every((id) => legsNow.includes(id)) && !missing.some((id) => legsNow.includes(id));

/** The bet is on these legs and no others. */
export const isOnLegs = ({ legs }: SeenBet, others: readonly string[]) =>
  legs.length === others.length && legs.every((id) => others.includes(id));

/**
 * Selections are about to come or to go by a press. What goes along is about the bet with that change, and comes last:
 * it counts. What rests is about a bet without those that are new.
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
