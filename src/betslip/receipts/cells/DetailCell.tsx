/*
 * Turns a receipt row into its cell: DetailCell looks at the row's type and hands the row to one
 * of the components above it. A bet with money gets a head fed by betDetails and a foot from
 * DetailCellBottom, and one of several legs has BetLegLines in between. The two simple types have
 * a head only. What differs between the bets is mostly their copy and which facts the head
 * receives.
 */
import {
  type BetMoney,
  type BetRow,
  type ParlayDetailRow,
  type RoundRobinRow,
  Row,
  type StraightDetailRow,
  type StraightSimpleRow,
  type TeaserSimpleRow,
} from '#/betslip/model/receipts/receiptModel';
import { getTeaserCompetitionName } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BetReceiptRunnerDetails } from '../rows/BetReceiptRunnerDetails';
import { DetailCellBottom } from '../rows/DetailCellBottom';
import { ReceiptRunnerDetails } from '../selection/ReceiptRunnerDetails';
import { useReceiptRunner } from '../selection/useReceiptRunner';
import { BetLegLines } from './BetLegLines';
import { useTeasedLine } from './useTeasedLine';

/** What the head of a bet shows of its money. */
const betDetails = ({ oddsDetails, rewardUsed, bonusFundsUsedAmount }: BetMoney) => ({
  ...oddsDetails,
  rewardUsed,
  bonusFundsUsedAmount,
});

/** A leg, or a bet whose money stands elsewhere. */
const StraightSimpleCell = ({ row: { type: _type, oddsDetails, ...details } }: { row: StraightSimpleRow }) => (
  <ReceiptRunnerDetails {...details} {...oddsDetails} />
);

/**
 * The one cell with a foot but no list of legs: its single runner is the head itself.
 */
const StraightDetailCell = ({ row }: { row: StraightDetailRow }) => (
  <>
    <ReceiptRunnerDetails
      {...betDetails(row)}
      runner={row.runner}
      placeBetSelectedPitcher={row.placeBetSelectedPitcher}
    />
    <DetailCellBottom money={row} copyKey="straight" />
  </>
);

/**
 * The head has no runner to name, so the title tells the number of legs and the subtitle the kind
 * of bet. The runners follow as lines that each name their game.
 */
const ParlayCell = ({ row }: { row: BetMoney }) => (
  <>
    <BetReceiptRunnerDetails
      {...betDetails(row)}
      runnerName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.parlay.title', {
        numberOfLegs: row.numberOfLegs,
      })}
      marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.parlay.subtitle')}
    />
    <BetLegLines runners={row.runners} />
    <DetailCellBottom money={row} copyKey="parlay" />
  </>
);

/**
 * Built like a parlay, but the title takes the bet type as a number and the number of lines
 * instead of the number of legs.
 */
const RoundRobinCell = ({ row }: { row: RoundRobinRow }) => (
  <>
    <BetReceiptRunnerDetails
      {...betDetails(row)}
      runnerName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.roundRobin.title', {
        betTypeAsNumber: row.betTypeAsNumber,
        numberOfLines: row.numberOfLines,
      })}
      marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.roundRobin.subtitle')}
    />
    <BetLegLines runners={row.runners} />
    <DetailCellBottom money={row} copyKey="roundRobin" />
  </>
);

/** All legs of a same game parlay share their game, which any of them tells. */
function SameGameParlayDetailCell({ row }: { row: BetMoney }) {
  // The first leg stands for all of them. Its game, time and in-play state go to the head, and
  // isSameGame makes the lines below show markets, so the game is not repeated at each leg.
  const { eventName, betSlipTime, inPlay } = useReceiptRunner(row.runners[0]);
  return (
    <>
      <BetReceiptRunnerDetails
        {...betDetails(row)}
        betType="SGP"
        runnerName={QVLocalisedString('betSlipContainer.sameGameParlay.details.title')}
        marketName={QVLocalisedString('betSlipContainer.sameGameParlay.details.marketName', {
          noOfLegs: row.numberOfLegs,
        })}
        eventName={eventName}
        betSlipTime={betSlipTime}
        inPlay={inPlay}
      />
      <BetLegLines runners={row.runners} isSameGame />
      <DetailCellBottom money={row} copyKey="parlay" />
    </>
  );
}

/**
 * The legs can come from different games, so the head names none and the lines keep their game
 * names.
 */
const SameGameParlayMultiCell = ({ row }: { row: BetMoney }) => (
  <>
    <BetReceiptRunnerDetails
      {...betDetails(row)}
      betType="sgmMultiples"
      runnerName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.SGPMulti.title')}
      marketName={QVLocalisedString('betSlipReceiptMultipleBets.betRows.SGPMulti.subtitle', {
        numberOfLegs: row.numberOfLegs,
      })}
    />
    <BetLegLines runners={row.runners} />
    <DetailCellBottom money={row} copyKey="SGPMulti" />
  </>
);

/**
 * The bet's edgeContext is used twice: its offset goes to the head as the handicap, and the whole
 * of it to the legs, which then show their moved lines instead of their own.
 */
function TeaserCell({ row }: { row: Extract<ParlayDetailRow, { type: typeof Row.Teaser }> }) {
  // The market only serves to find the competition. The default keeps the selector's argument a
  // string when the row has none.
  const { numberOfLegs, marketId = '', edgeContext } = row;
  const competitionName = useStateSelector((state) => getTeaserCompetitionName(state, marketId));
  // The name is an extra: without one, a title is chosen that has no place for it. The blank
  // previous odds further down stand after the spread of betDetails, so they win over any that it
  // holds.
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

/** A leg of a teaser shows its new line where others have their odds. */
const TeaserSimpleCell = ({ row }: { row: TeaserSimpleRow }) => (
  <BetReceiptRunnerDetails {...useReceiptRunner(row.runner)} runnerDisplayCurrentOdds={useTeasedLine(row)} />
);

/** One row of a receipt: a bet with its money, or a leg. */
export function DetailCell({ data: row }: { data: BetRow }) {
  // The type narrows the row to what its cell accepts. There is no default, so a type added to
  // BetRow draws nothing until it has a case here.
  switch (row.type) {
    case Row.StraightSimple:
      return <StraightSimpleCell row={row} />;
    case Row.StraightDetail:
      return <StraightDetailCell row={row} />;
    case Row.Parlay:
      return <ParlayCell row={row} />;
    case Row.RoundRobin:
      return <RoundRobinCell row={row} />;
    // Shares the parlay's copy in its foot, unlike SGPMulti, which has its own.
    case Row.SGP:
      return <SameGameParlayDetailCell row={row} />;
    case Row.SGPMulti:
      return <SameGameParlayMultiCell row={row} />;
    case Row.Teaser:
      return <TeaserCell row={row} />;
    // A single leg, not to be mixed up with Teaser, the whole bet. Its head is filled by
    // useReceiptRunner, and the teased line then replaces the current odds.
    case Row.TeaserSimple:
      return <TeaserSimpleCell row={row} />;
  }
}
