/** Of a service over a request. The answer is its own, or made of what it holds for the customer. */
export type Decision<Answer, Refusal = Answer> =
  | { type: 'Taken'; answer: Answer }
  | { type: 'Refused'; answer: Refusal };

/** What has become of a request. */
export type Outcome<Answer, Refusal = Answer> = Decision<Answer, Refusal> | { type: 'NotTaken' };

/** What one question has brought to light. */
export type Finding<Answer, Refusal = Answer> =
  | Decision<Answer, Refusal>
  | { type: 'Silence' }
  /** The service has turned this request away without looking at it: of an earlier one that says nothing. */
  | { type: 'Unheard'; answer: Refusal }
  /** The service is done with the request; what it holds tells how. If not this, the answer was a refusal. */
  | { type: 'Unclear'; answer: Refusal }
  /** What the service holds for the customer is known, and this is not among it: not yet, perhaps. */
  | { type: 'Unlisted' };

/** What the app does next to learn what has become of a request that costs or gives something. */
export type Inquiry<Answer, Refusal = Answer> =
  | { step: 'Send'; isRepeat?: boolean }
  /** What the service holds for the customer tells. */
  | { step: 'LookUp'; refusal?: Outcome<Answer, Refusal> }
  | { step: 'End'; outcome: Outcome<Answer, Refusal> };

/** The customer waits in front of a progress view. Afterwards they may want something else. */
export const LONGEST_WAIT_IN_MS = 30_000;
/** So far what the service lists for the customer may be behind what it has told them. */
export const LIST_DELAY_IN_MS = 4_000;
/** No connection and no queue keeps a request for so long. */
const LONGEST_WAY_IN_MS = 24 * 3_600_000;

export const atPress: Inquiry<never> = { step: 'Send' };
/** The customer asks once more for what may be taken already. */
export const atNextPress: Inquiry<never> = { step: 'Send', isRepeat: true };
/** The app has ended since the press, or the customer was away: nothing is sent that they may no longer want. */
export const afterReturn: Inquiry<never> = { step: 'LookUp' };

/** What is due by now: a request is sent again only while the customer waits for it. A clock may have been set back. */
export const dueAt = <Answer, Refusal>(ageInMs: number, inquiry: Inquiry<Answer, Refusal>): Inquiry<Answer, Refusal> =>
  inquiry.step === 'Send' && inquiry.isRepeat && !(ageInMs >= 0 && ageInMs < LONGEST_WAIT_IN_MS)
    ? afterReturn
    : inquiry;

/**
 * For requests that the service takes once, such as bets under their reference: without an answer they are sent again.
 * Should an earlier one have arrived, its answer comes. A request that isn't found may still be on its way, for hours.
 */
export function follow<Answer, Refusal>(
  inquiry: Inquiry<Answer, Refusal>,
  finding: Finding<Answer, Refusal>,
  ageInMs: number,
): Inquiry<Answer, Refusal> {
  if (inquiry.step === 'End') return inquiry;
  if (finding.type === 'Taken') return { step: 'End', outcome: finding };
  if (inquiry.step === 'LookUp') {
    if (finding.type === 'Refused') return { step: 'End', outcome: finding };
    if (finding.type === 'Unclear') return { step: 'End', outcome: { ...finding, type: 'Refused' } };
    if (finding.type !== 'Unlisted') return inquiry;
    if (inquiry.refusal) return { step: 'End', outcome: inquiry.refusal };
    // A clock that was set back says nothing of the time that has passed.
    return Math.abs(ageInMs) < LONGEST_WAY_IN_MS ? inquiry : { step: 'End', outcome: { type: 'NotTaken' } };
  }
  if (finding.type === 'Silence' || finding.type === 'Unlisted') return atNextPress;
  const refusal = { type: 'Refused', answer: finding.answer } as const;
  if (finding.type === 'Unclear') return { step: 'LookUp', refusal };
  if (!inquiry.isRepeat) return { step: 'End', outcome: refusal };
  // What refuses a repeat may not have come to look whether it is one.
  return finding.type === 'Unheard' ? inquiry : { step: 'LookUp', refusal };
}
