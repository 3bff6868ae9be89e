/** What has become of a request. The answer is the service's own, or made of what it holds for the customer. */
export type Outcome<Answer, Refusal = Answer> =
  | { type: 'Taken'; answer: Answer }
  | { type: 'Refused'; answer: Refusal }
  | { type: 'NotTaken' };

/** What one question has brought to light. */
export type Finding<Answer, Refusal = Answer> =
  | { type: 'Taken'; answer: Answer }
  | { type: 'Refused'; answer: Refusal }
  | { type: 'Silence' }
  /** The service is done with the request; what it holds tells how. If not this, the answer was a refusal. */
  | { type: 'Unclear'; answer: Refusal }
  /** What the service holds for the customer is known, and this is not among it. */
  | { type: 'Unlisted' };

/** What the app does next to learn what has become of a request that costs or gives something. */
export type Inquiry<Answer, Refusal = Answer> =
  | { step: 'Send'; isRepeat?: boolean }
  /** What the service holds for the customer tells. */
  | { step: 'LookUp'; refusal?: Outcome<Answer, Refusal> }
  | { step: 'End'; outcome: Outcome<Answer, Refusal> };

/** The customer waits in front of a progress view. Afterwards they may want something else. */
export const LONGEST_WAIT_IN_MS = 30_000;
/** The last request that was sent in that time has been taken or lost by then. */
const DECIDED_AFTER_MS = 90_000;

/** A clock that was set back makes no press younger. */
const isWithin = (limitInMs: number, ageInMs: number) => ageInMs >= 0 && ageInMs < limitInMs;

export const atPress: Inquiry<never> = { step: 'Send' };
/** The app has ended since the press, or the customer was away: nothing is sent that they may no longer want. */
export const afterReturn: Inquiry<never> = { step: 'LookUp' };

/** What is due by now: a request is sent again only while the customer waits for it. */
export const dueAt = <Answer, Refusal>(ageInMs: number, inquiry: Inquiry<Answer, Refusal>): Inquiry<Answer, Refusal> =>
  inquiry.step === 'Send' && inquiry.isRepeat && !isWithin(LONGEST_WAIT_IN_MS, ageInMs) ? afterReturn : inquiry;

/**
 * For requests that the service takes once, such as bets under their reference: without an answer they are sent again.
 * Should an earlier one have arrived, its answer comes.
 */
export function follow<Answer, Refusal>(
  inquiry: Inquiry<Answer, Refusal>,
  finding: Finding<Answer, Refusal>,
  ageInMs: number,
): Inquiry<Answer, Refusal> {
  if (inquiry.step === 'End') return inquiry;
  if (finding.type === 'Taken') return { step: 'End', outcome: finding };
  if (inquiry.step === 'Send') {
    if (finding.type === 'Unclear') return { step: 'LookUp', refusal: { type: 'Refused', answer: finding.answer } };
    if (finding.type !== 'Refused') return { step: 'Send', isRepeat: true };
    // What refuses a repeat may never have come to look whether it is one: an ended session, an unknown location.
    return inquiry.isRepeat ? { step: 'LookUp', refusal: finding } : { step: 'End', outcome: finding };
  }
  if (finding.type !== 'Unlisted') return inquiry;
  if (inquiry.refusal) return { step: 'End', outcome: inquiry.refusal };
  return isWithin(DECIDED_AFTER_MS, ageInMs) ? inquiry : { step: 'End', outcome: { type: 'NotTaken' } };
}
