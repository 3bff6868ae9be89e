/** What has become of bets that were sent. The answer is the service's own, or made of its list of bets. */
export type Outcome<Answer> = { type: 'Taken' | 'Refused'; answer: Answer } | { type: 'NotTaken' };

/** What one request has brought to light. */
export type Finding<Answer> =
  | { type: 'Taken' | 'Refused'; answer: Answer }
  | { type: 'Silence' }
  /** The customer's bets are known, and these are not among them. */
  | { type: 'Unlisted' };

/** What the app does next to learn what has become of the bets. */
export type Inquiry<Answer> =
  | { step: 'Send'; isRepeat?: boolean }
  /** The list of the customer's bets tells. */
  | { step: 'LookUp'; refusal?: Outcome<Answer> }
  | { step: 'End'; outcome: Outcome<Answer> };

/** The customer waits for their bets in front of a progress view. Afterwards they may want others. */
export const LONGEST_WAIT_IN_MS = 30_000;
/** The last request that was sent in that time has been taken or lost by then. */
const DECIDED_AFTER_MS = 90_000;

/** A clock that was set back makes no press younger. */
const isWithin = (limitInMs: number, ageInMs: number) => ageInMs >= 0 && ageInMs < limitInMs;

export const atPress: Inquiry<never> = { step: 'Send' };
/** The app has ended since the press, or the customer was away: nothing is sent that they may no longer want. */
export const afterReturn: Inquiry<never> = { step: 'LookUp' };

/** What is due by now: bets are sent again only while the customer waits for them. */
export const dueAt = <Answer>(ageInMs: number, inquiry: Inquiry<Answer>): Inquiry<Answer> =>
  inquiry.step === 'Send' && inquiry.isRepeat && !isWithin(LONGEST_WAIT_IN_MS, ageInMs) ? afterReturn : inquiry;

/**
 * The service takes a reference once. So bets without an answer are sent again under theirs: should an earlier request
 * have arrived, its receipt comes.
 */
export function follow<Answer>(inquiry: Inquiry<Answer>, finding: Finding<Answer>, ageInMs: number): Inquiry<Answer> {
  if (inquiry.step === 'End') return inquiry;
  if (finding.type === 'Taken') return { step: 'End', outcome: finding };
  if (inquiry.step === 'Send') {
    if (finding.type !== 'Refused') return { step: 'Send', isRepeat: true };
    // What refuses a repeat may never have come to look at the reference: an ended session, an unknown location.
    return inquiry.isRepeat ? { step: 'LookUp', refusal: finding } : { step: 'End', outcome: finding };
  }
  if (finding.type !== 'Unlisted') return inquiry;
  if (inquiry.refusal) return { step: 'End', outcome: inquiry.refusal };
  return isWithin(DECIDED_AFTER_MS, ageInMs) ? inquiry : { step: 'End', outcome: { type: 'NotTaken' } };
}
