import type { ChoiceBetDefinition, ChoiceBetLeg } from '#/services/betBuilder/choiceBets';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import type { BetWallet } from '#/services/betting/betDefinitions';
import { KRTWalletType } from '#/services/documents/betting';
import type { RootState } from '#/store/storeTypes';
import type { BetCombination, ObpBetKey } from '../model/bets/betIds';
import { getBetTypesFromCombinationMap } from '../model/bets/byBet';
import { findAppliedOffer } from '../model/bets/betTerms';
import {
  type BetToPlace,
  getBetStateKeyFromBetCombination,
  getChoicesFromBetCombination,
  getCombinationMap,
} from '../model/selectors/betslipSelectors';
import { getActiveExperiencesEvents, getEventStatus } from '../model/selectors/eventSelectors';
import { isOBPBetFullyCoveredByBonusBet } from './betNow/betNowRules';

/** Where the placement service knows a game from, and how far the app has seen its prices. */
export interface EventSource {
  findEvent(state: RootState, { sportexEventId }: Choice): { rampEventId?: string; hwm?: number };
  /** Whether the legs of a bet name the bet that they are of. */
  hasLegGroups: boolean;
}

/** The cards of the content service bring the games along. */
export const chapiEvents: EventSource = {
  findEvent(state, { sportexEventId }) {
    const event = getEventStatus(state, String(sportexEventId));
    return { rampEventId: event?.kelvora.experience?.rampEventId, hwm: event?.logicalClock?.price };
  },
  hasLegGroups: true,
};

/** The list of all games that have a bet builder. */
export const activeEvents: EventSource = {
  findEvent(state, { sportexEventId }) {
    const event = getActiveExperiencesEvents(state)[String(sportexEventId)];
    return { rampEventId: event?.eventId, hwm: event && Number(event.hwm) };
  },
  hasLegGroups: false,
};

/** The one game on screen. */
export const onlyEvent = (rampEventId: string | undefined): EventSource => ({
  findEvent: () => ({ rampEventId }),
  hasLegGroups: true,
});

/** A bonus bet pays up to its amount; what it pays can't be paid out. */
export function getPlaceBetWalletsForBetCombination(
  { obp }: RootState,
  { appliedRewardId }: BetCombination,
  { WAGER }: BetToPlace['entryValue'],
): BetWallet[] {
  const bonusBet = obp.rewards[obp.storeKey ?? '']?.bonusBet[appliedRewardId ?? ''];
  if (!bonusBet) return [];
  const amount = Math.min(WAGER.decimal ?? 0, bonusBet.amount ?? 0);
  return [{ type: KRTWalletType.BONUS_CASH, walletId: bonusBet.walletId, amount, nonRedeemableAmount: amount }];
}

interface BetDefinitionDetails {
  betDefinitions: ChoiceBetDefinition[];
  betNoToBetStateKey: Record<number, ObpBetKey>;
}

/** The bets as the placement service takes them. */
export function getBetDefinitionDetails(
  state: RootState,
  bets: readonly BetToPlace[],
  source: EventSource,
): BetDefinitionDetails {
  const { obp } = state;
  const rewards = obp.rewards[obp.storeKey ?? ''];
  const { singles } = getBetTypesFromCombinationMap(getCombinationMap(state));
  const betNoToBetStateKey: Record<number, ObpBetKey> = {};
  const takenTokens = new Set<string | number | undefined>();

  const betDefinitions = bets.map(({ bet, entryValue }, betNo) => {
    const betKey = getBetStateKeyFromBetCombination(state, bet);
    if (betKey) betNoToBetStateKey[betNo] = betKey;
    const offer = findAppliedOffer(bet, takenTokens);
    takenTokens.add(offer?.tokenId);
    const edgeContexts = offer && [{ tokenId: offer.tokenId, generosity: offer.generosity, edge: offer.edge }];

    const choices = getChoicesFromBetCombination(state, bet).map((choice): ChoiceBetLeg => {
      const { rampEventId, hwm } = source.findEvent(state, choice);
      return {
        legType: 'SIMPLE_SELECTION',
        ...(source.hasLegGroups && { legGroup: String(betNo + 1) }),
        choiceId: choice.id,
        // The service refuses it.
        eventId: rampEventId ?? 'error with event',
        hwm,
        winExpectedOdds: singles[choice.id]?.winAvgOdds?.trueOdds,
        ...(edgeContexts && { edgeContexts }),
      };
    });
    const stakePerLine = entryValue.WAGER.decimal ?? 0;
    const definition: ChoiceBetDefinition = {
      betNo,
      betType: bet.betType,
      betReference: bet.betReference,
      winExpectedOdds: { trueOdds: { decimalOdds: bet.winAvgOdds?.trueOdds?.decimalOdds } },
      stakePerLine,
      choices,
      wallets: getPlaceBetWalletsForBetCombination(state, bet, entryValue),
      ...(!isOBPBetFullyCoveredByBonusBet(bet, stakePerLine, rewards) && { betFee: bet.betFee?.value }),
    };
    return definition;
  });
  return { betDefinitions, betNoToBetStateKey };
}
