import { type BetRow, Row } from '#/betslip/model/receipts/receiptModel';
import type { SharedSelection } from '#/betslip/sharing/shareLink';
import { isSingleUseCompetition } from '#/my-bets/model/reuseSelections';
import type { ById, CachedMarket, CompetitionRecord } from '#/store/content/contentRecords';

const HIGHEST_SHARED_ODDS = 99_999;

/** The selections of one bet; several bets make no link. */
export const getMarketsAndSelectionsFromBetRows = (
  betRows: readonly BetRow[],
  markets: ById<CachedMarket>,
): SharedSelection[] =>
  betRows.flatMap((row) => {
    if (row.type !== Row.StraightSimple || !row.runner) return [];
    const { marketId, selectionId } = row.runner;
    const externalMarketId = markets[marketId]?.associatedMarkets?.[0]?.externalMarketId ?? marketId;
    return [{ marketId, externalMarketId, selectionId }];
  });

/** An offer that each customer gets once is no use to others; neither is one that nobody knows. */
export const includesBlockedCompetitions = (
  markets: ById<CachedMarket>,
  competitions: ById<CompetitionRecord>,
  selections: readonly SharedSelection[],
): boolean =>
  selections.some(({ marketId }) => {
    const name = competitions[markets[marketId]?.competitionId ?? 0]?.name;
    return !name || isSingleUseCompetition(name);
  });

export const totalOddsInvalid = (odds: string): boolean => odds === '' || Number(odds) > HIGHEST_SHARED_ODDS;
