import { expect, test } from 'vitest';
import { BetId, getStoreKey, type ObpBetKey } from '#/bet-builder/model/bets/betIds';
import { listBets } from '#/bet-builder/model/bets/byBet';
import { isOBPRewardDisabled, RewardStatus } from '#/bet-builder/model/betRewards/builderRewards';
import { findAppliedOffer } from '#/bet-builder/model/bets/betTerms';
import { decideAmount } from '#/bet-builder/model/decisions/betDecision';
import { obpActions } from '#/bet-builder/model/obpSlice';
import {
  getBetStateKeyFromBetCombination,
  getChoicesFromBetCombination,
  getDecision,
  getEntryValueFromBetKey,
} from '#/bet-builder/model/selectors/betslipSelectors';
import { getBetCombinationFromBetKey, getRewards } from '#/bet-builder/model/selectors/rewardSelectors';
import { findTrialReward, pressReward, startTrial } from '#/bet-builder/rewards/drawer/rewardTrial';
import { Edge } from '#/rewards/model/edges';
import { createTestFlags } from '#/config/flags/testFlags';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { HeaderName } from '#/services/http/headerNames';
import { BetInputField } from '#/store/maths/betInput';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import { toChoice } from '../../backend/services/builder/choices.ts';
import { choicePricingService } from '../../backend/services/builder/qib.ts';
import { giveReward } from '../../backend/world/book/customerBook.ts';
import {
  letCustomersLive,
  openApp,
  type OfferedBet,
  type RestlessBetslip,
  type RestlessCustomer,
  world,
} from './restless.ts';

const storeKey = getStoreKey('', true);
const quote = choicePricingService.calls['POST /api/sports/fixedodds/transactional/v1/combineChoices'];

const { AMERICAN_FOOTBALL } = EventTypeId;
const games = [...world.events.values()]
  .filter(({ eventTypeId, phase }) => eventTypeId === AMERICAN_FOOTBALL && phase === 'upcoming')
  .map(({ eventId }) => eventId)
  .slice(0, 2);
/** Who wins, how many points, who scores. The sides of a market exclude each other. */
const markets = [...world.markets.values()].filter(
  ({ marketType, eventId }) =>
    games.includes(eventId) && ['MONEY_LINE', 'TOTAL', 'PLAYER_TO_SCORE_TOUCHDOWN'].includes(marketType),
);
const choices = markets.flatMap((market) =>
  market.runners.slice(0, 2).map((runner) => toChoice(world, market, runner)),
);
/** Boosts are for small wagers. Two of a kind are tokens of one reward. */
const BOOSTED_STAKE = 25;

function openBuilder({ customer, token, random, pick, pickAmount }: RestlessCustomer): RestlessBetslip {
  giveReward(customer, { kind: 'PROFIT_BOOST', percent: 50 }, world.clock.now());
  const app = openApp(({ dispatch }) => {
    dispatch(obpActions.setStoreKey({ experienceKey: '', isGlobalBetslipEnabled: true }));
    for (const eventId of games.map(String)) {
      const ofGame = choices.filter(({ sportexEventId }) => sportexEventId === eventId);
      const byId = Object.fromEntries(ofGame.map((choice) => [choice.id, choice]));
      dispatch(obpActions.setInitialChapiExperience({ experience: { eventId }, choices: byId }));
    }
  });

  const getSelected = () => app.store.getState().obp.selectedChoices[storeKey] ?? [];
  const listOffers = () =>
    listBets(app.store.getState().obp.betCombinations[storeKey]).flatMap(
      (bet) => getBetStateKeyFromBetCombination(app.store.getState(), bet) ?? [],
    );
  const nameBet = ({ id, choiceId, eventId }: ObpBetKey) => [id, choiceId, eventId].join(' ');

  function describeBet(betKey: ObpBetKey): OfferedBet[] {
    const state = app.store.getState();
    const bet = getBetCombinationFromBetKey(state, betKey);
    if (!bet) return [];
    const legs = getChoicesFromBetCombination(state, bet).map(({ id }) => id);
    const { WAGER, TO_WIN } = getEntryValueFromBetKey(state, betKey) ?? {};
    const reward = getRewards(state, betKey)?.find(({ status }) => status === RewardStatus.APPLIED);
    const boost = findAppliedOffer(bet);
    const odds = getTrueDecimalOddsOf(boost?.edgePrice ?? bet.winAvgOdds);
    const { betMinStake = 0.01, betMaxStake = Infinity, betMaxPayout = Infinity } = bet;
    return [
      {
        name: nameBet(betKey),
        isBeside: getSelected().length > legs.length,
        selected: getSelected(),
        legs,
        wager: WAGER?.decimal ?? 0,
        isFilledByReward: WAGER?.updatedBy === 'REWARD',
        toWin: TO_WIN?.decimal,
        error: (WAGER?.error ?? TO_WIN?.error)?.error,
        odds,
        numLines: 1,
        limits: {
          minStake: betMinStake,
          maxStake: Math.min(betMaxStake, boost ? BOOSTED_STAKE : Infinity),
          maxPayout: betMaxPayout,
        },
        reward: reward && {
          id: reward.id,
          numberOfTokens: shouldUseBonusFunds(state) && boost ? 0 : reward.numberOfTokens,
          bonus: boost ? undefined : reward.amount,
        },
      },
    ];
  }

  function price() {
    const choiceIds = getSelected();
    if (choiceIds.length === 0) return;
    const headers = {
      [HeaderName.SESSION_TOKEN]: token,
      [HeaderName.APPLICATION_KEY]: 'key',
      [HeaderName.REGION]: 'NJ',
    };
    const body = { choices: choiceIds.map((choiceId) => ({ choiceId })) };
    const answer = quote?.({ world, headers, params: {}, query: {}, body }) as QuoteAnswer;
    const betCombinations = answer.betCombinations.map((bet) => ({
      ...bet,
      edgeOffers: bet.edgeOffers?.map((offer, index) => ({
        ...offer,
        tokenId: offer.edge === Edge.PRICE_BOOST ? `77#${index}` : offer.tokenId,
        edgeMaxStake: BOOSTED_STAKE,
      })),
    }));
    app.store.dispatch(obpActions.receiveCombinationQuote({ ...answer, betCombinations }));
    app.store.dispatch(obpActions.receiveRewards({ ...answer, betCombinations }));
    app.store.dispatch(obpActions.setQuotedSelection({ storeKey, choiceIds: [...choiceIds] }));
  }

  /** Opens the bet's rewards and plays with them. */
  function tryRewards(betKey: ObpBetKey) {
    const state = app.store.getState();
    const bet = getBetCombinationFromBetKey(state, betKey);
    const rewards = getRewards(state, betKey) ?? [];
    let trial = startTrial(rewards, getDecision(state, betKey));
    const reward = pick(rewards.filter((one) => !isOBPRewardDisabled(one) && one.id !== trial.rewardId));
    if (reward) trial = pressReward(trial, reward);
    if (random.chance(0.3)) trial = decideAmount(trial, { inputField: BetInputField.WAGER, text: pickAmount() }, bet);
    return { trial, reward: findTrialReward(rewards, trial) };
  }
  return {
    listBets() {
      const bets = listOffers().flatMap(describeBet);
      const hasWagerBeside = (id: BetId) =>
        bets.some(({ name, isBeside, wager }) => isBeside && wager && name.startsWith(`${id} `));
      // The place-bet button counts them: they have to be seen.
      const { singlesExpanded, sameGameParlaysExpanded } = app.store.getState().obp.betslip;
      expect(singlesExpanded || !hasWagerBeside(BetId.OBP_SINGLE)).toBe(true);
      expect(sameGameParlaysExpanded || !hasWagerBeside(BetId.OBP_SAME_GAME)).toBe(true);
      return bets;
    },
    price,
    choose: {
      select() {
        const added = random.shuffle(choices.map(({ id }) => id).filter((id) => !getSelected().includes(id)));
        const choiceIds = added.slice(0, Math.min(random.whole(1, 3), 6 - getSelected().length));
        for (const choiceId of choiceIds) app.store.dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
        return choiceIds;
      },
      remove() {
        const choiceId = pick(getSelected()) ?? '';
        app.store.dispatch(obpActions.removeChoiceByUser({ choiceId, storeKey }));
        return choiceId;
      },
      dropReward() {
        const betKey = pick(listOffers().filter((offer) => describeBet(offer)[0]?.reward));
        if (betKey) app.store.dispatch(obpActions.removeReward({ betKey }));
        return betKey && nameBet(betKey);
      },
    },
    write: {
      write() {
        const betKey = pick(listOffers());
        if (!betKey) return 'nothing';
        const text = pickAmount();
        // Nobody writes what a boost wins.
        const isBoosted = describeBet(betKey).some(({ reward }) => reward && !reward.bonus);
        const inputField = !isBoosted && random.chance(0.3) ? BetInputField.TO_WIN : BetInputField.WAGER;
        app.store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField, text }));
        return `${nameBet(betKey)} ${inputField} "${text}"`;
      },
      keepReward() {
        const betKey = pick(listOffers());
        const { trial, reward } = betKey ? tryRewards(betKey) : {};
        if (!betKey || !reward) return 'nothing';
        app.store.dispatch(obpActions.keepTrial({ betKey, id: reward.id, amount: trial?.amount }));
        return `${nameBet(betKey)} ${reward.type}`;
      },
    },
    interludes: {
      ...app.interludes,
      suspension() {
        const market = pick(
          markets.filter(({ marketId }) => getSelected().some((id) => id.startsWith(`${marketId}-`))),
        );
        if (!market) return undefined;
        market.status = 'SUSPENDED';
        price();
        return () => void (market.status = 'OPEN');
      },
      otherOdds() {
        const runner = pick(markets.flatMap(({ runners }) => runners));
        if (!runner) return undefined;
        const { decimalOdds } = runner;
        runner.decimalOdds = random.between(1.2, 5);
        price();
        return () => void (runner.decimalOdds = decimalOdds);
      },
      noAnswer: () => void app.store.dispatch(obpActions.noteFailedQuote()),
    },
  };
}

test('the bet builder holds what customers have decided, and nothing else, whatever happens', () => {
  createTestFlags({ ZEP_USE_CHAPI: true, SPRAVEN_PROFIT_BOOST_SGP_2_112: true });
  letCustomersLive(6, openBuilder);
});
