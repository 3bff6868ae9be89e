import { obpActions, obpReducer } from '#/bet-builder/model/obpSlice';
import { withoutReceipt } from '#/betslip/model/betslipSlice';
import { getRunnerId } from '../core/getRunnerId';
import type { RootState } from '../storeTypes';

// Only what the next start reads: never a token, a location, bot-defence headers or a placing status. Members are named
// one by one, so that a new one stays out of the storage until somebody wants it there.

type ById<Value> = Readonly<Record<string, Value | undefined>>;

function keepBy<Value>(records: ById<Value>, isKept: (value: Value, key: string) => boolean): Record<string, Value> {
  const kept: Record<string, Value> = {};
  for (const [key, value] of Object.entries(records)) if (value !== undefined && isKept(value, key)) kept[key] = value;
  return kept;
}

/**
 * Of markets only those of the customer's selections stay: with all that a day brings, the entry would grow past what an
 * Android phone's store can read back.
 */
function selectCache({ cache: { cmsContent, runnerInfos }, betslip, savedBets }: RootState) {
  const selections = [betslip.selections, savedBets.savedSelections].flatMap((group) => Object.values(group));
  const legs = selections.flatMap((selection) => selection.legs);
  const marketIds = new Set(legs.map(({ marketId }) => marketId));
  const runnerKeys = new Set(legs.map(getRunnerId));
  const markets = keepBy(cmsContent.markets, (_market, marketId) => marketIds.has(marketId));
  const eventIds = new Set(Object.values(markets).map(({ eventId }) => eventId));
  const now = Date.now();
  const events = keepBy(
    cmsContent.events,
    ({ eventId, openDate }) => eventIds.has(eventId) || (openDate !== undefined && Date.parse(openDate) > now),
  );
  return { cmsContent: { events, markets }, runnerInfos: keepBy(runnerInfos, (_info, key) => runnerKeys.has(key)) };
}

function selectBetslip({ betslip: former }: RootState) {
  // To end the app over a receipt is to be done with it.
  const betslip = withoutReceipt(former);
  const { currentBetType, selections, selectionCount, acceptLowerOdds, betslipExpanders } = betslip;
  const { requestingBets: _isPricing, ...roundRobin } = betslip.roundRobin;
  return {
    currentBetType,
    selections,
    selectionCount,
    decisions: betslip.decisions,
    parlay: betslip.parlay,
    roundRobin,
    teaser: betslip.teaser,
    sameGameParlay: betslip.sameGameParlay,
    sameGameMultiples: betslip.sameGameMultiples,
    wallets: betslip.wallets,
    acceptLowerOdds,
    betslipExpanders,
  };
}

/** Of events without a selected choice nothing, or the storage would grow with every event that was visited. */
function selectObp(state: RootState) {
  // To end the app over a receipt is to be done with it.
  const obp = obpReducer(state.obp, obpActions.clearPlacedChoices());
  const selectedChoices = Object.values(obp.selectedChoices).flat();
  const events = new Set(selectedChoices.map((id) => String(obp.choices[id]?.sportexEventId)));
  const choices = keepBy(obp.choices, ({ sportexEventId }) => events.has(String(sportexEventId)));
  return {
    storeKey: obp.storeKey,
    currentExperience: obp.currentExperience,
    choices,
    selectedChoices: obp.selectedChoices,
    prices: keepBy(obp.prices, (_price, choiceId) => choiceId in choices),
    betCombinations: obp.betCombinations,
    choiceFailures: obp.choiceFailures,
    decisions: obp.decisions,
    rewards: obp.rewards,
    // The key of an experience begins with the id of its event.
    experiences: keepBy(obp.experiences, (_experience, key) => events.has(key.slice(0, key.indexOf('-')))),
    experiencesV2: keepBy(obp.experiencesV2, (_experience, eventId) => events.has(eventId)),
    activeExperiences: obp.activeExperiences,
    kelvoraBetslipInfoDismissed: obp.kelvoraBetslipInfoDismissed,
  };
}

export function selectPersistedState(state: RootState) {
  return {
    static: { teaserCompetitions: state.static.teaserCompetitions, states: state.static.states },
    account: { session: { created: state.account.session.created } },
    session: { lastCustomerId: state.session.lastCustomerId },
    cache: selectCache(state),
    betslip: selectBetslip(state),
    savedBets: { ...state.savedBets, showSavedBetsBanner: false, showBetFailedToSave: false, placedBetSavedId: '' },
    obp: selectObp(state),
  };
}
