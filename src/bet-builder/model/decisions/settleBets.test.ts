import { expect, test } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetInputField } from '#/store/maths/betInput';
import { selectPersistedState } from '#/store/preload/selectPersistedState';
import { setShouldUseBonusFunds } from '#/store/session/sessionActions';
import { oddsOf } from '#/testing/marketRecords';
import { getBetStateKeyFromBetCombinationImpl } from '../bets/betIds';
import { listBets } from '../bets/byBet';
import { isOBPRewardDisabled, RewardStatus } from '../builderRewards';
import { obpActions } from '../obpSlice';
import { getEntryValueFromBetKey } from '../selectors/betslipSelectors';
import { getBetCombinationFromBetKey, getRewards } from '../selectors/rewardSelectors';

const storeKey = 'global';
const eventOf: Record<string, string> = { a: '1', b: '1', c: '2', d: '2', e: '3' };
const choices = Object.fromEntries(Object.entries(eventOf).map(([id, sportexEventId]) => [id, { id, sportexEventId }]));

/** What the services say: which choices can be bet on, how many tokens of a boost there are, and what a bonus bet holds. */
interface Offer {
  open: readonly string[];
  tokens: number;
  bonusBet: number;
  odds: number;
}

function quote(selected: readonly string[], { open, tokens, bonusBet, odds }: Offer): QuoteAnswer {
  const usable = selected.filter((id) => open.includes(id));
  const games = [...new Set(Object.values(eventOf))].map((game) => usable.filter((id) => eventOf[id] === game));
  const gameCount = games.filter((legs) => legs.length > 0).length;
  const sameGames = games.filter((legs) => legs.length > 1);
  const bet = (legs: readonly string[], more: object) => ({
    choiceCombinations: legs.map((choiceId) => ({ choiceId })),
    winAvgOdds: oddsOf(odds),
    betMaxStake: 50,
    applicableWallets: bonusBet ? [71] : [],
    edgeOffers: Array.from({ length: tokens }, (_, index) => ({
      edge: 'PROFIT_BOOST',
      tokenId: `77#${index}`,
      generosity: 30,
      edgeMaxStake: 20,
      edgePrice: oddsOf(odds + 50),
    })),
    ...more,
  });
  const isMulti = gameCount > 1 && sameGames.length > 0;
  return {
    betCombinations: [
      ...(isMulti ? [bet(usable, { features: ['SGM_MULTIPLES'] })] : []),
      ...(gameCount > 1 && !isMulti ? [bet([], {})] : []),
      ...sameGames.map((legs) => bet(legs, { features: ['SGM'] })),
      ...usable.map((id) => bet([id], { betType: 'SINGLE' })),
    ],
    choiceFailures: [],
    wallets: [{ walletId: 71, type: 'BONUS_CASH', redeemable: false, amount: bonusBet }],
  };
}

test('whatever the services say meanwhile, the bets are as the customer has left them', () => {
  createTestFlags();
  let seed = 7;
  const below = (limit: number) => (seed = (seed * 48_271) % 2_147_483_647) % limit;
  const pick = <Item>(items: readonly Item[]) => items[below(items.length)];

  const allOpen: Offer = { open: Object.keys(eventOf), tokens: 2, bonusBet: 15, odds: 150 };
  const anyOffer = (): Offer => ({
    open: allOpen.open.filter(() => below(3) > 0),
    tokens: below(3),
    bonusBet: below(2) * 15,
    odds: 100 + below(9) * 50,
  });

  let state = rootReducer(undefined, { type: 'start' });
  const dispatch = (action: Parameters<typeof rootReducer>[1]) => (state = rootReducer(state, action));
  dispatch(obpActions.setStoreKey({ experienceKey: '', isGlobalBetslipEnabled: true }));
  const openGames = () => dispatch(obpActions.setInitialChapiExperience({ experience: { eventId: '1' }, choices }));
  openGames();

  const getSelected = () => state.obp.selectedChoices[storeKey] ?? [];
  const listKeys = () =>
    listBets(state.obp.betCombinations[storeKey]).flatMap(
      (bet) => getBetStateKeyFromBetCombinationImpl(storeKey, bet, state.obp) ?? [],
    );
  function answer(offer: Offer) {
    const quoted = quote(getSelected(), offer);
    dispatch(obpActions.receiveCombinationQuote(quoted));
    dispatch(obpActions.receiveRewards(quoted));
  }
  function restart() {
    const { session } = state;
    const stored = JSON.parse(JSON.stringify(selectPersistedState(state))) as Pick<RootState, 'obp'>;
    state = rootReducer({ obp: stored.obp, session } as RootState, { type: 'start' });
    openGames();
  }
  const describe = () =>
    listBets(state.obp.betCombinations[storeKey]).map((bet, index) => {
      const entry = getEntryValueFromBetKey(state, listKeys()[index]);
      return [listKeys()[index], bet.appliedRewardId, entry?.WAGER, entry?.TO_WIN];
    });

  function act() {
    const betKey = pick(listKeys());
    const kind = below(8);
    if (kind < 2 || !betKey) {
      const choiceId = pick(allOpen.open) ?? '';
      const change = { choiceId, storeKey };
      dispatch(
        getSelected().includes(choiceId)
          ? obpActions.removeChoiceByUser(change)
          : obpActions.selectChoiceByUser(change),
      );
    } else if (kind < 5) {
      const text = pick(['', '3', '12.5', '30', '80']) ?? '';
      // Nobody writes what a boost wins.
      const isBoosted = getBetCombinationFromBetKey(state, betKey)?.appliedRewardId === '77';
      const inputField = isBoosted || below(2) ? BetInputField.WAGER : BetInputField.TO_WIN;
      dispatch(obpActions.changeBetFieldByUser({ betKey, inputField, text }));
      expect(getEntryValueFromBetKey(state, betKey)?.[inputField].formattedValue ?? '').toBe(text);
    } else if (kind < 7) {
      const wager = getEntryValueFromBetKey(state, betKey)?.WAGER.decimal;
      const reward = pick((getRewards(state, betKey) ?? []).filter((one) => !isOBPRewardDisabled(one, wager)));
      if (!reward) return;
      const isApplied = reward.status === RewardStatus.APPLIED;
      dispatch(isApplied ? obpActions.removeReward({ betKey }) : obpActions.applyReward({ betKey, id: reward.id }));
    } else dispatch(setShouldUseBonusFunds(below(2) === 0));
  }

  for (let round = 0; round < 250; round += 1) {
    answer(below(4) ? allOpen : anyOffer());
    act();
    answer(allOpen);
    const before = describe();
    const usedIds = before.flatMap(([, rewardId]) => rewardId ?? []);
    expect(usedIds.filter((id) => id === '71').length).toBeLessThanOrEqual(1);
    expect(usedIds.filter((id) => id === '77').length).toBeLessThanOrEqual(
      state.session.shouldUseBonusFunds ? 0 : allOpen.tokens,
    );
    for (let times = below(4); times > 0; times -= 1) {
      if (below(3) === 0) restart();
      answer(anyOffer());
    }
    answer(allOpen);
    expect(describe()).toEqual(before);
  }
});
