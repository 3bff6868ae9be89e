import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { getBoostedOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { type EventDetails, useGetEventDetails } from '../betslip/useGetEventDetails';
import {
  type ObpListReceipt,
  type ObpReceiptScreen,
  ObpReceiptType,
  ObpRowType,
  type ObpSingleReceipt,
  type PlacedRow,
} from '../model/receipts/receiptScreen';
import { getChoices } from '../model/selectors/betslipSelectors';
import { getOddsDisplay } from '../odds/getOddsDisplay';
import {
  BetReceiptType,
  type MultiBetReceiptRecord,
  type ObpBetRow,
  type SingleBetReceiptRecord,
} from './receiptRecords';

interface Names {
  choices: Readonly<Record<string, Choice>>;
  /** By event id. */
  events: Readonly<Record<string, EventDetails | undefined>>;
  displayType: OddsDisplayType | undefined;
  region: string | undefined;
}

const rowsOf = (receipt: ObpReceiptScreen) =>
  receipt.type === ObpReceiptType.Single ? [receipt.betRow] : receipt.betRows;

/** A bet on several choices is told with the game of the first. */
const getFirstChoiceId = (row: { choiceId: string } | { choiceIds: readonly string[] }) =>
  'choiceId' in row ? row.choiceId : row.choiceIds[0];

function describeChoice(choiceId: string | undefined, { choices, events, region }: Names) {
  const { description = '', sportexEventId, game: { name = '', startTime } = {} } = choices[choiceId ?? ''] ?? {};
  const event = events[String(sportexEventId)];
  return {
    choiceDescription: description,
    eventName: event?.eventName || name,
    inPlay: event?.isLive,
    formattedEventTime:
      event?.formattedEventTime || (startTime ? formatAbsoluteDatesAbbreviated(startTime, region) : ''),
  };
}

const describeMoney = ({
  placedDate,
  totalWager,
  potentialWinnings,
  potentialPayout,
  ...receipt
}: ObpReceiptScreen) => ({
  date: placedDate,
  totalWager,
  winnings: potentialWinnings,
  payout: potentialPayout,
  totalChargeIncludingFee: receipt.totalChargeIncludingFee,
  bonusBetAmount: receipt.bonusBetAmount,
  bonusFundsAmount: receipt.bonusFundsAmount,
});

function toSingleRecord(receipt: ObpSingleReceipt, names: Names): SingleBetReceiptRecord {
  const { choiceDescription, eventName, inPlay, formattedEventTime } = describeChoice(receipt.betRow.choiceId, names);
  return {
    ...describeMoney(receipt),
    betId: receipt.betId,
    legDescription: choiceDescription,
    oddsDisplay: getOddsDisplay(receipt.odds, names.displayType),
    odds: getBoostedOdds(receipt.odds.winAvgOdds, names.displayType) ?? '',
    singleEventName: eventName,
    inPlay,
    singleFormattedEventTime: formattedEventTime,
  };
}

function toRow(row: PlacedRow, names: Names): ObpBetRow {
  const { choiceDescription, ...game } = describeChoice(getFirstChoiceId(row), names);
  if (row.type === ObpRowType.ObpStraight) return { type: row.type, choiceDescription, ...game };
  const { odds, ...money } = row;
  const prices = {
    currentOdds: getOddsDisplay(odds, names.displayType),
    originalOdds: getBoostedOdds(odds.originalOdds, names.displayType),
  };
  if (money.type === ObpRowType.ObpStraightDetail) return { ...money, ...game, ...prices, choiceDescription };
  return { ...money, ...game, ...prices };
}

function toMultiRecord(receipt: ObpListReceipt, names: Names): MultiBetReceiptRecord {
  const { betId, content, betRows, profitBoostAmount, boostType, profitBoostUsed, multiBonusBetsUsed } = receipt;
  return {
    ...describeMoney(receipt),
    betId,
    content,
    betRows: betRows.map((row) => toRow(row, names)),
    totalOdds: getBoostedOdds(receipt.totalOdds, names.displayType),
    originalTotalOdds: getBoostedOdds(receipt.originalTotalOdds, names.displayType),
    profitBoostAmount,
    boostType,
    profitBoostUsed,
    multiBonusBetsUsed,
  };
}

/** A receipt with the names and times of what was backed, and prices as the customer reads them. */
export function useReceiptProps(receipt: ObpReceiptScreen) {
  const choices = useStateSelector(getChoices);
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  const region = useStateSelector(getSportsbookRegion);
  const eventIds = rowsOf(receipt).flatMap((row) => choices[getFirstChoiceId(row) ?? '']?.sportexEventId ?? []);
  const events = useGetEventDetails([...new Set(eventIds.map(String))]);
  const names = { choices, events, displayType, region };
  return receipt.type === ObpReceiptType.Single
    ? { type: BetReceiptType.SINGLE, singleBetReceiptProps: toSingleRecord(receipt, names) }
    : { type: BetReceiptType.MULTI, multiBetReceiptProps: toMultiRecord(receipt, names) };
}
