import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { PlaceBetResultCode } from '#/services/documents/betting';
import { listRunners } from './keepSeenBets';

/** In an answer that tells of a failure, only a bet with a receipt has been taken. */
export const isPlacedIn =
  ({ success }: { success: boolean }) =>
  ({ resultCode, betReceiptId }: { resultCode?: string; betReceiptId?: string }) =>
    resultCode === PlaceBetResultCode.SUCCESS ? success || Boolean(betReceiptId) : success && !resultCode;

/**
 * The bets of an answer that the customer has paid for. The service takes all bets of a request or none; should it ever
 * take some, neither may a refused bet pass for placed nor a placed one for refused. Nothing without a placed bet.
 */
export function separatePlacedBets(doc: PlaceBetDocument, betDefinitions: readonly BetDefinition[]) {
  const results = doc.results.filter(isPlacedIn(doc));
  if (results.length === 0 && !(doc.success && doc.results.length === 0)) return undefined;
  const refused = new Set(doc.results.filter((result) => !results.includes(result)).map(({ betNo }) => betNo));
  return {
    doc: { ...doc, results },
    betDefinitions: betDefinitions.filter(({ betNo }) => !refused.has(betNo)),
    unplacedSelections: betDefinitions.filter(({ betNo }) => refused.has(betNo)).flatMap(listRunners),
    unplacedBets: refused.size,
  };
}
