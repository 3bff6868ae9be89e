import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { Attempt, SentBets } from './attemptNotes';
import { getPressTime } from './listBetsSincePress';

/** What the list of the customer's bets says to one betslip. */
export interface ListedBetsReader<Bets, Answer> {
  /** What the service would have answered, told by the list. */
  findInListedBets(bets: Bets, listed: readonly MyBetDetails[]): Answer | undefined;
  listReceipts(answer: Answer): (string | undefined)[];
}

const getPlacedTime = ({ placedDate = '' }: MyBetDetails) => Date.parse(placedDate);

/**
 * Which listed bets are those of the first attempt. The list doesn't know references, and several attempts without an
 * answer may look alike there: then the first bet is that of the first press, and none is told until all are there.
 */
export function findOwnBets<Bets extends SentBets, Answer>(
  { findInListedBets, listReceipts }: ListedBetsReader<Bets, Answer>,
  attempts: readonly Attempt<Bets>[],
  listed: readonly MyBetDetails[],
): Answer | undefined {
  const [own] = attempts;
  let left = [...listed].sort((one, other) => getPlacedTime(one) - getPlacedTime(other));
  let answer: Answer | undefined;
  const unfound: Attempt<Bets>[] = [];
  for (const attempt of [...attempts].sort((one, other) => one.pressedAt - other.pressedAt)) {
    const found = findInListedBets(attempt.bets, left);
    if (attempt === own) answer = found;
    if (!found) unfound.push(attempt);
    const receipts = found ? listReceipts(found) : [];
    left = left.filter(({ betReceiptId }) => !receipts.includes(betReceiptId));
  }
  if (!answer) return undefined;
  const receipts = listReceipts(answer);
  const ownBets = listed.filter(({ betReceiptId }) => receipts.includes(betReceiptId));
  // Another bet that isn't there may look like these. But a press can't have placed what was there before it.
  const mayBeOf = (attempt: Attempt<Bets>) => {
    const sincePress = ownBets.filter((bet) => getPlacedTime(bet) >= getPressTime(attempt));
    return findInListedBets(attempt.bets, sincePress) !== undefined;
  };
  return unfound.some(mayBeOf) ? undefined : answer;
}
