import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { dueAt, type Finding, follow, type Inquiry, type Outcome } from './inquiry';

export interface Sent<Answer, Refusal = Answer> {
  /** The same each time: the service takes it once. */
  send(): Promise<Finding<Answer, Refusal>>;
  /** Rejects while the service can't be asked. */
  lookUp(): Promise<Finding<Answer, Refusal>>;
  /** The customer is there to be told. */
  isNeeded(): boolean;
}

/** No connection and no queue keeps a request for so long. */
export const LONGEST_WAY_IN_MS = 24 * 3_600_000;

/**
 * Asks until it is known what has become of a request, the longer it takes the less often; nothing once the customer has
 * gone, or a day later.
 */
export function findOutcome<Answer, Refusal>(
  { send, lookUp, isNeeded }: Sent<Answer, Refusal>,
  start: Inquiry<Answer, Refusal>,
): Promise<Outcome<Answer, Refusal> | undefined> {
  const startedAt = Date.now();
  const getAge = () => Date.now() - startedAt;
  let inquiry = start;
  return askUntilAnswered(
    async () => {
      inquiry = dueAt(getAge(), inquiry);
      inquiry = follow(inquiry, await (inquiry.step === 'Send' ? send() : lookUp()));
      if (inquiry.step !== 'End') throw new Error('Not known yet.');
      return inquiry.outcome;
    },
    () => isNeeded() && getAge() < LONGEST_WAY_IN_MS,
    () => getAge() / 10,
  );
}
