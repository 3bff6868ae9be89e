import type { AdaptiveTags } from '#/services/betting/receiptBranding';
import { type BetDefinition, transformProfitBoostForSBPPayload } from '#/services/betting/betDefinitions';
import { getPlaceBetDocument, type PlaceBetAnswer, type PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { BetModifier, PlaceBetRespCode, PlaceBetResultCode } from '#/services/documents/betting';
import type { MyBetDetails, MyBetLegPart } from '#/services/documents/myBetRecords';
import { OperationType } from '#/services/documents/myBetVocabulary';
import { getRunnerId } from '#/store/core/getRunnerId';
import { betTypeToNumber } from '#/store/maths/betClassification';
import { listRunners } from './keepSeenBets';

type PlacedBet = NonNullable<PlaceBetAnswer['result']>[number];

const keyOf = ({ marketId = '', externalMarketId = marketId, selectionId }: MyBetLegPart) =>
  getRunnerId({ marketId: externalMarketId, selectionId: Number(selectionId) });
export const partsOf = ({ legs }: MyBetDetails) => legs.flatMap(({ parts }) => parts);

function isOnSameRunners(definition: BetDefinition, bet: MyBetDetails): boolean {
  const runners = new Set(listRunners(definition));
  const parts = partsOf(bet);
  return parts.length === runners.size && parts.every((part) => runners.has(keyOf(part)));
}

/** The customer may have bet another amount on the same. */
export const isOfWager = (stakePerLine = 0, { currentSize = 0, numLines = 1 }: MyBetDetails) =>
  Math.round(stakePerLine * numLines * 100) === Math.round(currentSize * 100);

const toOdds = (decimalOdds: number | undefined, americanOddsInt: number | undefined) =>
  decimalOdds === undefined
    ? undefined
    : { decimalDisplayOdds: { decimalOdds }, americanDisplayOdds: { americanOddsInt } };

function listModifiers(bet: MyBetDetails): BetModifier[] {
  const groups = new Set(partsOf(bet).map(({ groupRef }) => groupRef?.[0]));
  const sameGame = groups.size > 1 ? BetModifier.SGM_MULTI : BetModifier.SGM;
  return [...(bet.isSGP ? [sameGame] : []), ...(bet.handicapSpread ? [BetModifier.TEASER] : [])];
}

/** What every placement service says of a placed bet, whatever it was made of. */
export function readListedBet(bet: MyBetDetails) {
  const placement = bet.operationInfo.find(({ operationType }) => operationType === OperationType.PLACEMENT);
  return {
    betReceiptId: bet.betReceiptId,
    betId: bet.betId,
    totalStake: bet.currentSize,
    totalPotentialWin: bet.potentialWin,
    betPrice: toOdds(bet.betPrice, bet.americanBetPrice),
    originalBetPrice: toOdds(bet.originalBetPrice, bet.originalAmericanBetPrice),
    betFee: bet.betFee,
    wallets: placement?.wallets.map(({ type = '', ...amounts }) => ({ type, ...amounts })),
  };
}

function toPlacedBet({ betNo, legs = [] }: BetDefinition, bet: MyBetDetails): PlacedBet {
  const parts = new Map(partsOf(bet).map((part) => [keyOf(part), part]));
  return {
    ...readListedBet(bet),
    betNo,
    resultCode: PlaceBetResultCode.SUCCESS,
    numLines: bet.numLines,
    betModifiers: listModifiers(bet),
    legs: legs.map(({ betRunners = [], edgeContexts }) => {
      const [first] = betRunners;
      const part = first && parts.get(getRunnerId(first.runner));
      return {
        leg: { betRunners, edgeContexts, legGroup: part?.groupRef?.[0] },
        winOdds: part && toOdds(part.price, part.americanPrice),
      };
    }),
  };
}

/**
 * What the placement service would have answered, told by the list of the customer's bets. Nothing unless all bets of
 * the request are there: the service takes all or none.
 */
export function findInListedBets(
  betDefinitions: readonly BetDefinition[],
  listedBets: readonly MyBetDetails[],
): PlaceBetDocument | undefined {
  const left = [...listedBets];
  const result: PlacedBet[] = [];
  const adaptiveTags: AdaptiveTags = {};
  for (const definition of betDefinitions) {
    const sameRunners = left.filter(
      (bet) => isOnSameRunners(definition, bet) && isOfWager(definition.stakePerLine, bet),
    );
    // The round robins of the same selections differ in the size of their parlays only.
    const size = betTypeToNumber(definition.betType);
    const bet = sameRunners.find(({ betType }) => betTypeToNumber(betType) === size) ?? sameRunners[0];
    if (!bet) return undefined;
    left.splice(left.indexOf(bet), 1);
    result.push(toPlacedBet(definition, bet));
    adaptiveTags[definition.betNo] = bet.appliedReward?.rewardUsedTag;
  }
  const { liveProfitBoostMap } = transformProfitBoostForSBPPayload(betDefinitions);
  return getPlaceBetDocument({
    result: { data: { respCode: PlaceBetRespCode.SUCCESS, result } },
    liveProfitBoostMap,
    rewardBrandingMap: {},
    exclusivityMap: {},
    adaptiveTags,
  });
}
