import { isDateTimeInPast, isDateTimeOlderThan24Hrs } from '#/config/dates/pastTime';
import { AVB_EVENT } from '#/services/documents/content';
import type { MyBetDetails, MyBetLegPart } from '#/services/documents/myBetRecords';

export const isBetSettled = ({ settledDate }: Pick<MyBetDetails, 'settledDate'>) => Boolean(settledDate);

/** Games begin late, and without a result hardly one is over so soon. What isn't in play reads as finished. */
const LATEST_START_IN_MS = 60 * 60 * 1000;

/** Whether there is a score to show beside a selection. An outright has none. */
export function isBetLiveAndNotOutright(isSettledRecently: boolean, isOpen: boolean, part: MyBetLegPart): boolean {
  const hasBegun = isDateTimeInPast(part.startTime, part.result ? 0 : LATEST_START_IN_MS);
  const isLive =
    part.inPlay === true ||
    // The service may follow a selection long before its game begins.
    (hasBegun && (isSettledRecently || (isOpen && part.result !== undefined)));
  return isLive && (part.marketLevel === undefined || part.marketLevel === AVB_EVENT);
}

/** Marks the selections with a score, and adds their events to the known ones. */
export function getAllLiveEventIdsAndEnrichBetsWithLiveData(
  knownEventIds: readonly number[],
  bets: readonly MyBetDetails[],
) {
  const allLiveEventIds = new Set(knownEventIds);
  const enrichedBets = bets.map((bet) => {
    const isOpen = !isBetSettled(bet);
    const isSettledRecently = !isOpen && !isDateTimeOlderThan24Hrs(bet.settledDate);
    const enrich = (part: MyBetLegPart): MyBetLegPart => {
      const { eventId } = part;
      const showScoreboard = eventId !== undefined && isBetLiveAndNotOutright(isSettledRecently, isOpen, part);
      if (showScoreboard) allLiveEventIds.add(eventId);
      return { ...part, showScoreboard };
    };
    return { ...bet, legs: bet.legs.map((leg) => ({ ...leg, parts: leg.parts.map(enrich) })) };
  });
  return { bets: enrichedBets, allLiveEventIds: [...allLiveEventIds] };
}
