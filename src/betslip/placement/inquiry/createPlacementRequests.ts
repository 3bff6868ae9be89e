import type { Dependencies } from '#/app/dependencies';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { OperationHandle } from '#/services/http/httpTypes';
import { type Finding, LIST_DELAY_IN_MS, type Outcome } from '#/store/inquiry/inquiry';
import { type Attempt, isRefused, type KnownDecision, type SentBets } from './attemptNotes';
import { findOwnBets, type ListedBetsReader } from './findOwnBets';
import { listBetsSincePress } from './listBetsSincePress';
import { readSeenReceipts } from './seenReceipts';

/** A request that the service didn't look at. */
type RefusedRequest = { statusCode: number };
export type PlacementOutcome<Answer> = Outcome<Answer, Answer | RefusedRequest>;
export type PlacementDecision<Answer> = KnownDecision<Answer, Answer | RefusedRequest>;
type PlacementFinding<Answer> = Finding<Answer, Answer | RefusedRequest>;

/** How the bets of a betslip are sent, and known again in the list of the customer's bets. */
export interface PlacementService<Bets extends SentBets, Answer> extends ListedBetsReader<Bets, Answer> {
  /** The settings of now hold for each time that the bets are sent. */
  prepare(dependencies: Dependencies, attempt: Attempt<Bets>): () => OperationHandle<Answer>;
  readAnswer(answer: Answer, bets: Bets): Finding<Answer>;
  /** Receipts of listed bets that the other betslip has sent: it may know its own better. */
  findForeignReceipts?(dependencies: Dependencies, listed: readonly MyBetDetails[]): readonly unknown[];
}

const REQUEST_TIMEOUT = 408;

/** A service or a proxy that gives up doesn't say that the bets haven't been taken. */
function readFailure(error: unknown): Finding<never, RefusedRequest> {
  const statusCode = (error as { status?: number } | undefined)?.status;
  const isUnanswered = statusCode === undefined || statusCode === REQUEST_TIMEOUT || statusCode >= 500;
  return isUnanswered ? { type: 'Silence' } : { type: 'Unheard', answer: { statusCode } };
}

/** The two ways to learn what has become of bets: to send them once more, and to look for them. */
export function createPlacementRequests<Bets extends SentBets, Answer>(
  service: PlacementService<Bets, Answer>,
  dependencies: Dependencies,
  attempt: Attempt<Bets>,
  /** Those of the same betslip that nobody knows the outcome of, this one among them. */
  listAttempts: () => readonly Attempt<Bets>[],
  /** Notes it for whoever follows the bets by then. */
  keepDecision: (decision: PlacementDecision<Answer>) => void,
) {
  const { customerRef, bets, pressedAt, lastPressedAt } = attempt;
  const place = service.prepare(dependencies, attempt);
  /** Requests that may still be taken: those without an answer, and those that an earlier press has sent. */
  let openRequests = lastPressedAt === pressedAt ? 0 : 1;
  let missingSince: number | undefined;

  const getDecision = () =>
    listAttempts().find((other) => other.customerRef === customerRef)?.decision as
      | PlacementDecision<Answer>
      | undefined;

  async function lookUp(): Promise<PlacementFinding<Answer>> {
    const decision = getDecision();
    if (decision && !decision.isOfRepeat) return decision;
    const listed = await listBetsSincePress(dependencies, attempt);
    const foreign = service.findForeignReceipts?.(dependencies, listed) ?? [];
    const known = [...readSeenReceipts(dependencies.storage), ...foreign];
    const unseen = listed.filter(({ betReceiptId }) => !known.includes(betReceiptId));
    const others = listAttempts().filter((other) => other.customerRef !== customerRef && !isRefused(other));
    const answer = findOwnBets(service, [attempt, ...others], unseen);
    if (answer) return { type: 'Taken', answer };
    // An answer may have come meanwhile.
    const latest = getDecision();
    if (!latest?.isOfRepeat) return latest ?? { type: 'Unlisted' };
    // Told too early, the refusal would have them buy a bet that they own.
    missingSince ??= Date.now();
    return Math.abs(Date.now() - missingSince) < LIST_DELAY_IN_MS
      ? { type: 'Silence' }
      : { ...latest, type: 'Unclear' };
  }

  /** Nobody calls the request back: its answer counts whenever it comes, also to an app that has ended. */
  async function ask(): Promise<PlacementFinding<Answer>> {
    openRequests += 1;
    const finding = await place().promise.then((answer) => service.readAnswer(answer, bets), readFailure);
    if (finding.type !== 'Silence') openRequests -= 1;
    const isOfRepeat = openRequests > 0;
    if (finding.type === 'Taken') keepDecision(finding);
    if (finding.type === 'Refused') keepDecision({ ...finding, isOfRepeat });
    if (finding.type === 'Unheard' && !isOfRepeat) keepDecision({ ...finding, type: 'Refused' });
    return finding;
  }

  function send(): Promise<PlacementFinding<Answer>> {
    const sent = ask();
    if (lastPressedAt === pressedAt) return sent;
    // The service may have taken the bets by now, and be no quicker to say so than before.
    const found = lookUp().then(
      (finding) => (finding.type === 'Taken' ? finding : sent),
      () => sent,
    );
    return Promise.race([sent, found]);
  }

  return { send, isTakenOnce: true, lookUp };
}
