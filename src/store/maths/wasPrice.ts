import { createSelector } from '@reduxjs/toolkit';
import type { OddsRecord } from '#/services/documents/odds';
import { getBoostedOdds, type OddsDisplayType } from './displayOdds';

interface RunnerDetails {
  selectionId: number;
  previousWinRunnerOdds?: readonly OddsRecord[];
}

/** A market record beside the customer's odds format. */
interface PricedMarket {
  runners?: readonly RunnerDetails[];
  currentOddsDisplayType?: OddsDisplayType;
}

export function getMarketSelectionRunnerDetails<Runner extends RunnerDetails>(
  { runners }: { runners?: readonly Runner[] },
  selectionId: number,
): Runner | undefined {
  return runners?.find((runner) => runner.selectionId === selectionId);
}

/** What a boosted runner cost before. Each view makes its own selector. */
export const createGetWasMarketPrice = () =>
  createSelector(
    getMarketSelectionRunnerDetails<RunnerDetails>,
    (market: PricedMarket) => market.currentOddsDisplayType,
    (runner, displayType) => getBoostedOdds(runner?.previousWinRunnerOdds?.[0], displayType),
  );
