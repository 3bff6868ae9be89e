import { getBonusFundsUsableAmount, selectUserSportsbookBonusBalance } from '#/account/model/walletSelectors';
import { EventNames } from '#/analytics';
import { onOBPBetslipFailed, onOBPBetslipSubmitted, onOBPBetslipSuccess } from '#/analytics/bets';
import { getBonusFundsUtilizationForPlaceBetResponse } from '#/betslip/analytics/placementSuccess';
import { getCleanTokenId, getEdgeTokenRewardLevel } from '#/betslip/analytics/rewardDetails';
import { getAcceptLowerOdds } from '#/betslip/model/selectors/betslipSelectors';
import type { ChoiceBetDefinition, ChoiceBetResult } from '#/services/betBuilder/choiceBets';
import type { BetWallet } from '#/services/betting/betDefinitions';
import { getFirstBonusBet } from '#/services/documents/betOperations';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { AppThunk, RootState } from '#/store/storeTypes';
import type { ObpBetKey } from '../model/bets/betIds';
import { RewardStatus } from '../model/betRewards/builderRewards';
import { buildCardKey } from '../model/cards/cardKeys';
import { getChoiceById } from '../model/selectors/betslipSelectors';
import { getSelectedTemplateForCards } from '../model/selectors/cardSelectors';
import { getRewards } from '../model/selectors/rewardSelectors';
import { getCurrentPageSource } from './pageSource';
import { describeSelection, getDecimalDisplayOdds, logAll } from './selectionEvents';

/** A card on screen, as far as it tells where a choice was found. */
export interface CardPlace {
  id: string;
  displayOrder: number;
  subCards?: readonly { id: string }[];
}

/** By card key. */
type TemplatesOfCards = Readonly<Record<string, string | undefined>>;

export function getCardPositionForChoice(
  cards: readonly CardPlace[] = [],
  templates: TemplatesOfCards,
  choiceTemplateId: unknown,
): number | undefined {
  if (!choiceTemplateId) return undefined;
  const isOfCard = ({ id: cardId, subCards = [] }: CardPlace) =>
    [undefined, ...subCards].some((subCard) => {
      const cardKey = buildCardKey({ cardId, subCardId: subCard?.id });
      return templates[cardKey] === choiceTemplateId;
    });
  return cards.find(isOfCard)?.displayOrder;
}

interface PaidBet {
  wager: number;
  bonusFundsUsableAmount: number;
  wallets: readonly BetWallet[];
}

/** How much of a bet that is about to be placed is paid with bonus funds. */
export function getBonusFundsUtilizationForPlaceBetRequest({ wager, bonusFundsUsableAmount, wallets }: PaidBet) {
  if (bonusFundsUsableAmount === 0) return 'none';
  if (wager > bonusFundsUsableAmount) return 'partial';
  const bonusBet = getFirstBonusBet(wallets);
  if (!bonusBet) return 'full';
  return (bonusBet.amount ?? 0) >= wager ? 'none' : 'partial';
}

const RewardName = {
  BONUS_BET: 'bonus_bet',
  PROFIT_BOOST: 'profit_boost_token',
  BOOST_BUILDER: 'boost_builder_token',
} as const;

/** The reward that a bet has, and the kinds that it could have had. */
export function getOBPAnalyticsBetRewardInfo(state: RootState, betKey: ObpBetKey | undefined) {
  const rewards = (betKey && getRewards(state, betKey)) ?? [];
  const rewardsAvailable = [...new Set(rewards.map(({ type }) => RewardName[type]))].join(':');
  const applied = rewards.find(({ status }) => status === RewardStatus.APPLIED);
  if (!applied) return { rewardsAvailable };
  return {
    rewardsAvailable,
    rewardType: RewardName[applied.type],
    rewardAmount: applied.type === 'BONUS_BET' ? String(applied.amount) : `${applied.amount}pc`,
    rewardId: getCleanTokenId(applied.id),
    rewardLevel: getEdgeTokenRewardLevel(applied.id, state.rewards.rewardRestrictionMappings),
    tokenized: 'true',
  };
}

interface PlacementBase {
  source: string;
  betNoToBetStateKey: Readonly<Record<number, ObpBetKey>>;
  cards?: readonly CardPlace[];
  inPlay?: boolean;
}

/** A leg whose choice is no longer known goes unmentioned. */
function describeLegs(
  state: RootState,
  { cards, inPlay }: PlacementBase,
  source: string | undefined,
  legs: readonly { choiceId: string; odds: number | undefined }[],
) {
  const templates = getSelectedTemplateForCards(state);
  return legs.flatMap(({ choiceId, odds }) => {
    const choice = getChoiceById(state, choiceId);
    if (!choice) return [];
    const { eventStartTime: _start, ...selection } = describeSelection(state, choice);
    const position = getCardPositionForChoice(cards, templates, choice.choiceTemplateId);
    return [{ ...selection, position, inPlay, source, selectionDecimalOdds: odds }];
  });
}

function describeBetslip(state: RootState, { source }: PlacementBase, isPlaced: boolean) {
  const { pageName, pagePath, tab, couponPillActive } = getCurrentPageSource(state);
  return {
    source,
    betPlacedSource: { pageName, pagePath, tab, couponPillActive: isPlaced ? couponPillActive : undefined },
    bonusFundsToggle: shouldUseBonusFunds(state),
    oddsChangeToggle: getAcceptLowerOdds(state),
    hasBonusFunds: (selectUserSportsbookBonusBalance(state) ?? 0) > 0,
  };
}

interface SentPlacement extends PlacementBase {
  betDefinitions: readonly ChoiceBetDefinition[];
}

const describeSentBets = (state: RootState, placement: SentPlacement, source: string | undefined) =>
  placement.betDefinitions.map(({ betNo, betType, stakePerLine, winExpectedOdds, wallets, choices }) => ({
    betType,
    betOdds: getTrueDecimalOddsOf(winExpectedOdds),
    betStake: stakePerLine,
    bonusFundsUtilization: getBonusFundsUtilizationForPlaceBetRequest({
      wager: stakePerLine,
      bonusFundsUsableAmount: getBonusFundsUsableAmount(state),
      wallets,
    }),
    rewardInfo: getOBPAnalyticsBetRewardInfo(state, placement.betNoToBetStateKey[betNo]),
    selections: describeLegs(
      state,
      placement,
      source,
      choices.map((leg) => ({ choiceId: leg.choiceId, odds: leg.winExpectedOdds?.decimalOdds?.decimalOdds })),
    ),
  }));

export const logBetslipSubmittedThunk =
  (placement: SentPlacement): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const state = getState();
    const bets = describeSentBets(state, placement, placement.source);
    const payload = { ...describeBetslip(state, placement, false), bets };
    logAll(analytics, onOBPBetslipSubmitted({ type: 'OBP_BETSLIP_SUBMITTED', payload }));
  };

export const logBetBetslipFailedThunk =
  ({ errors, ...placement }: SentPlacement & { errors: { resultCode: string }[] }): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const state = getState();
    // Unlike what is submitted, what has failed is reported with the page that its selections come from.
    const bets = describeSentBets(state, placement, getCurrentPageSource(state).source).map(
      ({ betType: _type, ...bet }) => bet,
    );
    const payload = { ...describeBetslip(state, placement, false), bets, errors };
    const events = onOBPBetslipFailed({ type: 'OBP_BETSLIP_FAILED', payload });
    logAll(analytics, events);
    // Messages and surveys know a refused betslip by this name.
    const betslip = events.at(-1)?.payload;
    analytics.log(EventNames.BET_ERROR, () => ({ ...betslip, eventLabel: betslip?.errorType }));
  };

interface PlacedChoices extends PlacementBase {
  bets: readonly ChoiceBetResult[];
  /** Once bets are placed, the betslip forgets their rewards. */
  stateBefore: RootState;
}

export const logBetslipSuccess =
  ({ bets: placed, stateBefore, ...placement }: PlacedChoices): AppThunk =>
  (_dispatch, getState, { analytics }) => {
    const state = getState();
    const { source } = getCurrentPageSource(state);
    const bets = placed.map(
      ({ betNo = -1, betId, betPrice, totalStake, totalPotentialWin, wallets, choices = [] }) => ({
        betId,
        betOdds: betPrice?.decimalDisplayOdds?.decimalOdds,
        betStake: totalStake,
        betPotentialReturn: totalPotentialWin,
        bonusFundsUtilization: getBonusFundsUtilizationForPlaceBetResponse(wallets),
        rewardInfo: getOBPAnalyticsBetRewardInfo(stateBefore, placement.betNoToBetStateKey[betNo]),
        selections: describeLegs(
          state,
          placement,
          source,
          choices.map(({ id }) => ({ choiceId: id, odds: getDecimalDisplayOdds(state, id) })),
        ),
      }),
    );
    const payload = { ...describeBetslip(state, placement, true), bets };
    logAll(analytics, onOBPBetslipSuccess({ type: 'OBP_BETSLIP_SUCCESS', payload }));
  };
