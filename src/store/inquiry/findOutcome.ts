import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { dueAt, type Finding, follow, type Inquiry, type Outcome } from './inquiry';

export interface Sent<Answer, Refusal = Answer> {
  /** By the device's clock. */
  pressedAt: number;
  /** The same each time: the service takes it once. */
  send(): Promise<Finding<Answer, Refusal>>;
  /** Rejects while the service can't be asked. */
  lookUp(): Promise<Finding<Answer, Refusal>>;
  /** The customer is there to be told. */
  isNeeded(): boolean;
}

/**
 * Asks until it is known what has become of a request, the longer it takes the less often; nothing once the customer has
 * gone.
 */
export function findOutcome<Answer, Refusal>(
  { pressedAt, send, lookUp, isNeeded }: Sent<Answer, Refusal>,
  start: Inquiry<Answer, Refusal>,
): Promise<Outcome<Answer, Refusal> | undefined> {
  const getAge = () => Date.now() - pressedAt;
  let inquiry = start;
  return askUntilAnswered(
    async () => {
      inquiry = dueAt(getAge(), inquiry);
      const finding = await (inquiry.step === 'Send' ? send() : lookUp());
      inquiry = follow(inquiry, finding, getAge());
      if (inquiry.step !== 'End') throw new Error('Not known yet.');
      return inquiry.outcome;
    },
    isNeeded,
    () => getAge() / 10,
  );
}
