import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { dueAt, type Finding, follow, type Inquiry, type Outcome } from './inquiry';

export interface SentBets<Answer> {
  /** By the device's clock. */
  pressedAt: number;
  /** Always under the same reference. */
  send(): Promise<Finding<Answer>>;
  /** Rejects while the list can't be had. */
  lookUp(): Promise<Finding<Answer>>;
  /** The customer is there to be told. */
  isNeeded(): boolean;
}

/** Asks until it is known what has become of the bets, however long that takes; nothing once the customer has gone. */
export function findOutcome<Answer>(
  { pressedAt, send, lookUp, isNeeded }: SentBets<Answer>,
  start: Inquiry<Answer>,
): Promise<Outcome<Answer> | undefined> {
  let inquiry = start;
  return askUntilAnswered(async () => {
    inquiry = dueAt(Date.now() - pressedAt, inquiry);
    const finding = await (inquiry.step === 'Send' ? send() : lookUp());
    inquiry = follow(inquiry, finding, Date.now() - pressedAt);
    if (inquiry.step !== 'End') throw new Error('Not known yet.');
    return inquiry.outcome;
  }, isNeeded);
}
