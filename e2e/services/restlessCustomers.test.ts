import type { Store } from '@reduxjs/toolkit';
import { test } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import type { Selection } from '#/betslip/model/betslipTypes';
import { getBetslipDocument } from '#/betslip/model/document/getBetslipDocument';
import { listBetKeys } from '#/betslip/model/entries/betEntries';
import { getBetFromBetKey, getTrueDecimalOdds } from '#/betslip/model/selectors/betLookup';
import { createRewardTrial } from '#/betslip/rewards/drawer/rewardTrial';
import { createTestFlags } from '#/config/flags/testFlags';
import { selectMultipleRewards } from '#/rewards/model/betRewardSelectors';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { SCOPE } from '#/services/documents/implyBets';
import { parseMarketsResponse } from '#/services/prices/priceAnswers';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { getRunnerId } from '#/store/core/getRunnerId';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { implyBets } from '../../backend/services/betting/impliedBets.ts';
import { bookmakerOf } from '../../backend/services/service.ts';
import { toMarketAttachment, toMarketPrice } from '../../backend/services/wire/markets.ts';
import {
  letCustomersLive,
  openApp,
  type OfferedBet,
  type RestlessBetslip,
  type RestlessCustomer,
  world,
} from './restless.ts';

/** Money line and spread of each game, which make a same game parlay. */
const markets = [...world.markets.values()]
  .filter(({ status, marketType }) => status === 'OPEN' && ['MONEY_LINE', 'SPREAD'].includes(marketType))
  .slice(0, 12);
const choices = markets.flatMap(({ marketId, runners: [runner] }) =>
  runner ? [{ marketId, runner, decimalOdds: runner.decimalOdds }] : [],
);

const viewOf = ({ id }: BetKey) =>
  id === BetStateId.ROUND_ROBIN ? SCOPE.MULTIPLES : id === BetStateId.TEASER ? SCOPE.TEASER : undefined;

function openBetslip({ customer, random, pick, pickAmount }: RestlessCustomer): RestlessBetslip {
  const app = openApp();
  const attachments = markets.map((market) => [market.marketId, toMarketAttachment(world, market)] as const);
  app.store.dispatch(receiveMarkets({ markets: Object.fromEntries(attachments) as never, marketsIdsToRemove: [] }));

  const getBetslip = () => app.store.getState().betslip;
  const findBet = (betKey: BetKey) => getBetFromBetKey(betKey)(app.store.getState());
  const listOffers = () => listBetKeys(getBetslip()).filter(findBet);
  /** A single as often as any other. */
  function pickBet(): BetKey | undefined {
    const isSingle = random.chance(0.5);
    return pick(listOffers().filter(({ id }) => (id === BetStateId.SINGLE) === isSingle));
  }
  /** With the part that the bet takes: a double of two selections is another bet than one of three. */
  function nameBet(betKey: BetKey): string {
    const part = betKey.id === BetStateId.SAME_GAME ? getBetslip().currentBetType : findBet(betKey)?.numLines === 1;
    return JSON.stringify([betKey, part]);
  }

  /** Those of the bet's view that are ticked. */
  function listSelected({ id }: BetKey): string[] {
    const isTicked = ({ includeInRoundRobin, includeInTeaser }: Selection) =>
      id === BetStateId.ROUND_ROBIN ? includeInRoundRobin : id !== BetStateId.TEASER || includeInTeaser;
    return Object.values(getBetslip().selections).flatMap((selection) => (isTicked(selection) ? selection.id : []));
  }

  /** A multiple also lists what had no price. */
  const openAtPrice = new Map<SCOPE | undefined, string[]>();
  function describeBet(betKey: BetKey): OfferedBet[] {
    const bet = findBet(betKey);
    if (!bet) return [];
    const isSingle = betKey.id === BetStateId.SINGLE;
    const { entryValue, numLines, betMinStake = 0, betMaxStake = Infinity, betMaxPayout = Infinity } = bet;
    const { WAGER, TO_WIN } = entryValue;
    const reward = getSelectedBetReward(bet);
    const { minStake = 0, maxStake = Infinity } = reward?.restrictions ?? {};
    return [
      {
        name: nameBet(betKey),
        selected: listSelected(betKey),
        legs: bet.legs.map(getRunnerId).filter((id) => isSingle || openAtPrice.get(viewOf(betKey))?.includes(id)),
        wager: WAGER?.decimal ?? 0,
        isFilledByReward: WAGER?.updatedBy === 'BONUS_BET',
        toWin: TO_WIN?.decimal,
        error: WAGER?.error ?? TO_WIN?.error,
        odds: getTrueDecimalOdds(app.store.getState(), betKey),
        numLines,
        limits: {
          minStake: Math.max(minStake, betMinStake),
          maxStake: Math.min(maxStake, betMaxStake),
          maxPayout: betMaxPayout,
        },
        reward: reward && {
          id: String(reward.id),
          numberOfTokens:
            shouldUseBonusFunds(app.store.getState()) && reward.type !== 'BONUS_BET' ? 0 : reward.numberOfTokens,
          boostedOdds: 'odds' in reward ? reward.odds?.trueOdds?.decimalOdds?.decimalOdds : undefined,
          bonus: reward.type === 'BONUS_BET' ? reward.balance : undefined,
          leg: bet.rewardData.selectedRewardLeg,
        },
      },
    ];
  }

  function receivePrices() {
    const marketIds = markets.map(({ marketId }) => marketId);
    const data = markets.map((market) => toMarketPrice(world, market, false));
    const prices = parseMarketsResponse({ data, config: { metaData: { marketIds } } } as never, false);
    app.store.dispatch(receiveMarkets(prices, true, ReceiveMarketSource.SMP));
  }
  function price(scope?: SCOPE) {
    const isPriced = { [SCOPE.MULTIPLES]: 'includeInRoundRobin', [SCOPE.TEASER]: 'includeInTeaser' } as const;
    const ticks = scope === SCOPE.MULTIPLES || scope === SCOPE.TEASER ? isPriced[scope] : undefined;
    const selections = Object.values(getBetslip().selections).filter((selection) => !ticks || selection[ticks]);
    const legs = selections.flatMap((selection) => selection.legs);
    if (legs.length === 0) return;
    const openLegs = legs.filter(({ marketId }) => world.markets.get(marketId)?.status === 'OPEN');
    openAtPrice.set(scope, openLegs.map(getRunnerId));
    const answer = implyBets(
      bookmakerOf(world),
      customer,
      legs.map((leg) => ({ ...leg, country: 'US' })),
      scope,
    );
    const body = { betLegs: legs.map((runner) => ({ legType: 'SIMPLE_SELECTION', betRunners: [{ runner }] })) };
    const response = { data: JSON.parse(JSON.stringify(answer)) };
    const document = getBetslipDocument(body as never, response, app.store.getState());
    app.store.dispatch(betslipActions.implyBetsDataReceived({ ...document, scope }));
  }

  function write(betKey: BetKey, dispatch = app.store.dispatch as (action: { type: string }) => unknown) {
    const text = pickAmount();
    const inputField = random.chance(0.3) ? 'TO_WIN' : 'WAGER';
    const decimalOdds = getTrueDecimalOdds(app.store.getState(), betKey);
    dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField, text, decimalOdds }));
    return `${inputField} "${text}"`;
  }
  /** Opens the bet's rewards and plays with them; what comes back would keep it. */
  function tryRewards(betKey: BetKey) {
    const trial = createRewardTrial(app.store as unknown as Store<RootState>, betKey);
    const getItems = () => Object.values(selectMultipleRewards(betKey)(trial.store.getState()).rewardsByType).flat();
    for (let count = random.whole(1, 3); count > 0; count--) {
      const reward = pick(getItems().filter((item) => item && !item.isDisabled && !item.isSelected));
      if (!reward) break;
      const selectedLeg = reward.type === 'EARLY_WIN' ? pick(reward.eligibleRunners ?? []) : undefined;
      trial.store.dispatch(betslipActions.toggleReward({ betKey, rewardId: String(reward.id), selectedLeg }));
      if (random.chance(0.3)) write(betKey, trial.store.dispatch);
    }
    return trial;
  }
  return {
    listBets: () => listOffers().flatMap(describeBet),
    price() {
      receivePrices();
      price();
      price(SCOPE.MULTIPLES);
      price(SCOPE.TEASER);
    },
    choose: {
      select() {
        const choice = pick(choices);
        if (!choice || getBetslip().selectionCount > 5) return 'nothing';
        const { marketId, runner } = choice;
        app.store.dispatch(
          betslipActions.addToBetslip({ newSelections: [{ marketId, selectionId: runner.selectionId }] }),
        );
        return `${marketId}-${runner.selectionId}`;
      },
      remove() {
        const id = pick(Object.keys(getBetslip().selections)) ?? '';
        app.store.dispatch(betslipActions.removeSelection({ marketSelectionId: id }));
        return id;
      },
      dropReward() {
        const betKey = pick(listOffers().filter((offer) => getSelectedBetReward(findBet(offer))));
        if (betKey) createRewardTrial(app.store as unknown as Store<RootState>, betKey).dropReward();
        return betKey && nameBet(betKey);
      },
    },
    write: {
      write() {
        const betKey = pickBet();
        return betKey && `${nameBet(betKey)} ${write(betKey)}`;
      },
      keepReward() {
        const betKey = pickBet();
        const trial = betKey && tryRewards(betKey);
        const reward = trial && getSelectedBetReward(getBetFromBetKey(betKey)(trial.store.getState()));
        if (!reward) return 'nothing';
        trial.keep();
        return `${nameBet(betKey)} ${reward.type}`;
      },
    },
    interludes: {
      ...app.interludes,
      suspension() {
        const legs = Object.values(getBetslip().selections).flatMap((selection) => selection.legs);
        const market = pick(markets.filter(({ marketId }) => legs.some((leg) => leg.marketId === marketId)));
        if (!market) return undefined;
        market.status = 'SUSPENDED';
        receivePrices();
        price(pick([undefined, SCOPE.MULTIPLES]));
        return () => void (market.status = 'OPEN');
      },
      otherOdds() {
        const choice = pick(choices);
        if (!choice) return undefined;
        choice.runner.decimalOdds = random.between(1.2, 5);
        receivePrices();
        if (random.chance(0.5)) price();
        return () => void (choice.runner.decimalOdds = choice.decimalOdds);
      },
      noAnswer: () => void app.store.dispatch(betslipActions.implyBetsDataError(undefined)),
      leftOut() {
        const id = pick(Object.keys(getBetslip().selections)) ?? '';
        app.store.dispatch(betslipActions.toggleRoundRobinLeg(id));
        price(SCOPE.MULTIPLES);
        return () => void app.store.dispatch(betslipActions.toggleRoundRobinLeg(id));
      },
      triedReward() {
        const betKey = pickBet();
        if (betKey) tryRewards(betKey);
      },
    },
  };
}

test('the betslip holds what customers have decided, and nothing else, whatever happens', () => {
  createTestFlags();
  letCustomersLive(12, openBetslip);
});
