import { formatAbsoluteDatesAbbreviated, formatAbsoluteDay, formatAbsoluteTime } from '#/config/dates/dateFormats';
import { getCompetitorsByEventName } from '#/markets/model/layout/eventNames';
import { earlyWinIcon, generosityIconMap } from '#/rewards/model/rewardVocabulary';
import { type AppliedReward, betWonViaEarlyWinToken } from '#/services/documents/appliedReward';
import { getBonusBetAmount } from '#/services/documents/betOperations';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { MyBetDetails, MyBetLeg, MyBetLegPart } from '#/services/documents/myBetRecords';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { isRewardOneOfType } from '../betPrices';
import { getParlayLegRunnerName } from '../betNames';
import { myBetsIsOverUnder } from '../myBetsVocabulary';
import type { MyBetsScoreboard, SpaceRow, WinnerBannerRow } from './rowTypes';

type Region = string | undefined;
type DateFormatter = (instant: string | undefined, region: Region) => string;

export const isWinningBet = ({ result }: Pick<MyBetDetails, 'result'>) => result === MyBetResult.WON;

/** More came back than the customer's own money: a round robin of which one line wins may well be a loss. */
export const isGain = (bet: MyBetDetails) =>
  isWinningBet(bet) &&
  (bet.pandl ?? Infinity) > (bet.currentSize ?? 0) + (bet.betFee ?? 0) - getBonusBetAmount(bet.operationInfo);

/** What is still open shows its legs, what has ended its outcome. */
export const isBetExpanded = ({ isSettled }: Pick<MyBetDetails, 'isSettled'>) => !isSettled;

export const firstPartOf = ({ legs }: Pick<MyBetDetails, 'legs'>): MyBetLegPart | undefined => legs[0]?.parts[0];

export const getBetSlipTime = (
  bet: MyBetDetails,
  region: Region,
  format: DateFormatter = formatAbsoluteDatesAbbreviated,
) => format(firstPartOf(bet)?.startTime, region);

export const getBetPlacedDate = ({ placedDate }: MyBetDetails, region: Region, format: DateFormatter) =>
  format(placedDate, region);

export const getBetEventName = (bet: MyBetDetails) => firstPartOf(bet)?.eventDescription;

export function getStraightBetRunnerName(bet: MyBetDetails): string {
  const part = firstPartOf(bet);
  return part ? getParlayLegRunnerName(part, myBetsIsOverUnder(bet.legs[0]?.legType)) : '';
}

const anyPart = ({ legs }: MyBetDetails, isTrue: (part: MyBetLegPart) => boolean | undefined) =>
  legs.some(({ parts }) => parts.some(isTrue));
export const anyLegPartShowScoreboard = (bet: MyBetDetails) => anyPart(bet, ({ showScoreboard }) => showScoreboard);
export const anyLegPartInPlay = (bet: MyBetDetails) => anyPart(bet, ({ inPlay }) => inPlay);

/** Selections that shared their place: the bet pays a part of it. */
export const getDeadHeatBets = (legs: readonly MyBetLeg[] | undefined): MyBetLegPart[] =>
  (legs ?? [])
    .flatMap(({ parts }) => parts)
    .filter(
      ({ deadHeatEachwayDeductions, deadHeatWinDeductions }) => deadHeatEachwayDeductions || deadHeatWinDeductions,
    );

export const getBetLegRewardIconMyBets = (leg: MyBetLeg, reward: AppliedReward | undefined) =>
  reward?.type === 'EARLY_WIN' && reward.myBetLegNumber === leg.legNumber ? earlyWinIcon.iconName : undefined;

const hasIcon = (type: string): type is keyof typeof generosityIconMap => type in generosityIconMap;

/** An early win that didn't come early had no part in the outcome. */
export function getUsedRewardIcon({ appliedReward, result }: MyBetDetails) {
  if (!appliedReward || !hasIcon(appliedReward.type)) return undefined;
  if (appliedReward.type === 'EARLY_WIN' && !betWonViaEarlyWinToken(appliedReward, result)) return undefined;
  return generosityIconMap[appliedReward.type].iconName;
}

export const getUsedRewardRemoteIconUrl = ({ appliedReward }: MyBetDetails) =>
  isRewardOneOfType(appliedReward, 'ADAPTIVE') ? appliedReward?.iconUrl : undefined;

/** Every row shows a placed bet: the event page's list mixes them with others. */
export const ofBetType = { type: EventContentDisplayTypes.BetType };

export const createWinnerBannerRow = (bet: MyBetDetails): WinnerBannerRow => ({
  ...ofBetType,
  kind: 'WinnerBannerRow',
  key: `winner-banner-${bet.betId}-${bet.betReceiptId}`,
  rewardUsedIcon: getUsedRewardIcon(bet),
  rewardIconRemoteUrl: getUsedRewardRemoteIconUrl(bet),
});

export const createSpaceRow = (betId: string, betReceiptId: string | undefined): SpaceRow => ({
  ...ofBetType,
  kind: 'SpaceRow',
  key: `space-${betId}-${betReceiptId}`,
});

export const createMyBetsScoreboard = (part: MyBetLegPart, region: Region): MyBetsScoreboard => ({
  competitors: getCompetitorsByEventName(part.eventDescription),
  eventDay: formatAbsoluteDay(part.startTime, region),
  eventId: part.eventId ?? 0,
  eventTime: formatAbsoluteTime(part.startTime, region),
  inPlay: part.inPlay ?? false,
  primaryMarketId: part.marketId,
  isInPostInplayPeriod: !part.inPlay,
});
