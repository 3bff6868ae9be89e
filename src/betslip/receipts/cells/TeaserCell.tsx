/*
 * Draws a teaser from one row: a head titled with the legs and, if known, the competition, then
 * the legs with their moved lines, and a foot with the money.
 */
import type { ParlayDetailRow, Row } from '#/betslip/model/receipts/receiptModel';
import { getTeaserCompetitionName } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BetReceiptRunnerDetails } from '../rows/BetReceiptRunnerDetails';
import { betDetails } from './betDetails';
import { BetLegLines } from './BetLegLines';
import { DetailCellBottom } from '../rows/DetailCellBottom';

export function TeaserCell({ row }: { row: Extract<ParlayDetailRow, { type: typeof Row.Teaser }> }) {
  // A missing edgeContext or offset gives the head a handicap of 0, and the legs then show their
  // own lines.
  const { numberOfLegs, marketId = '', edgeContext } = row;
  const competitionName = useStateSelector((state) => getTeaserCompetitionName(state, marketId));
  // The title depends on whether a name was found, so no gap is left in the text. It completes the
  // copy key, as in "betRows.teaser.titleWithoutCompetitionName".
  const title = competitionName ? 'title' : 'titleWithoutCompetitionName';
  return (
    <>
      <BetReceiptRunnerDetails
        {...betDetails(row)}
        runnerDisplayPreviousOdds=""
        runnerName={QVLocalisedString(`betSlipReceiptMultipleBets.betRows.teaser.${title}`, {
          numberOfLegs,
          competitionName,
        })}
        marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.teaser.subtitle')}
        handicap={Number(edgeContext?.offset ?? 0)}
      />
      <BetLegLines runners={row.runners} edgeContext={edgeContext} />
      <DetailCellBottom money={row} copyKey="teaser" />
    </>
  );
}
