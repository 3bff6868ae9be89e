import {
  type BetPreview,
  type BetPreviewLeg,
  BetTypeLabel,
  getSelectionNameWithHandicap,
  SourceModule,
} from '#/betslip/sharing/betPreview';
import type { SharedSelection } from '#/betslip/sharing/shareLink';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import type { MyBetDetails, MyBetLeg } from '#/services/documents/myBetRecords';
import { getRunnerDisplayOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import { getBetTypeGroup } from '../model/betGroups';
import { getPartPrice } from '../model/betPrices';
import { BetTypeGroup } from '../model/myBetsVocabulary';

/** Every selection of a bet, under the ids by which another customer's app finds it. */
export const toMarketAndSelectionIds = ({ legs }: Pick<MyBetDetails, 'legs'>): SharedSelection[] =>
  legs.flatMap(({ parts }) =>
    parts.map(({ marketId = '', externalMarketId = '', selectionId = 0 }) => ({
      marketId,
      externalMarketId,
      selectionId: Number(selectionId),
    })),
  );

/** From the inside out; a bracket without its partner stays. */
export function stripParentheticals(text = ''): string {
  const shorter = text.replace(/\([^()]*\)/g, ' ');
  return shorter === text ? text.replace(/\s+/g, ' ').trim() : stripParentheticals(shorter);
}

const labels: Partial<Record<BetTypeGroup, BetTypeLabel>> = {
  [BetTypeGroup.SINGLE]: BetTypeLabel.STRAIGHT,
  [BetTypeGroup.NORMAL_PARLAY]: BetTypeLabel.PARLAY,
  [BetTypeGroup.SINGLE_GAME_PARLAY]: BetTypeLabel.SGP,
  [BetTypeGroup.SGP_PARLAY_PLUS]: BetTypeLabel.SGP_PLUS,
};

/** The legs of a same game parlay stand together, before those that belong to none. */
function sortByGroup(legs: readonly MyBetLeg[]): MyBetLeg[] {
  const groups: Record<string, MyBetLeg[]> = {};
  const others: MyBetLeg[] = [];
  for (const leg of legs) {
    const group = leg.parts[0]?.groupRef?.[0];
    if (group) (groups[group] ??= []).push(leg);
    else others.push(leg);
  }
  return [...Object.values(groups).flat(), ...others];
}

function toPreviewLeg(
  { parts }: MyBetLeg,
  displayType: OddsDisplayType | undefined,
  region: string | undefined,
): BetPreviewLeg[] {
  const part = parts[0];
  if (!part?.marketId || !part.selectionId) return [];
  const { marketId, eventId = '', eventMarketDescription, startTime } = part;
  return [
    {
      marketId,
      selectionId: part.selectionId,
      eventId: String(eventId),
      eventDescription: stripParentheticals(part.eventDescription),
      selectionName: getSelectionNameWithHandicap(part.selectionName, part.handicap, eventMarketDescription),
      logoUrl: part.primaryLogoUrl,
      secondaryLogoUrl: part.secondaryLogoUrl,
      marketName: eventMarketDescription,
      startTime: startTime ? formatAbsoluteDatesAbbreviated(startTime, region) : '',
      price: getPartPrice(part, displayType),
    },
  ];
}

/** What a picture of a placed bet shows; nothing for bets without one. */
export function buildMyBetsBetPreview(
  bet: MyBetDetails,
  displayType: OddsDisplayType | undefined,
  region: string | undefined,
): BetPreview | undefined {
  const betType = labels[getBetTypeGroup(bet)];
  const legs = sortByGroup(bet.legs).flatMap((leg) => toPreviewLeg(leg, displayType, region));
  if (!betType || legs.length === 0) return undefined;
  const isStraight = betType === BetTypeLabel.STRAIGHT && legs.length === 1;
  return {
    betId: bet.betId,
    betType,
    combinedOdds: isStraight ? legs[0]?.price : getRunnerDisplayOdds(displayType, bet.betPrice, bet.americanBetPrice),
    legs,
    sourceModule: SourceModule.MY_BETS,
  };
}
