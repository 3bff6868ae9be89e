import { obpActions, obpReducer } from '#/bet-builder/model/obpSlice';
import { findSelectedGames, withoutUnusedCards } from '#/bet-builder/model/withoutUnusedCards';
import { withoutReceipt } from '#/betslip/model/betslipSlice';
import { getRunnerId } from '../core/getRunnerId';
import { keepRecords } from '../core/keepRecords';
import type { RootState } from '../storeTypes';

// Only what the next start reads: never a token, a location, bot-defence headers or a placing status. Members are named
// one by one, so that a new one stays out of the storage until somebody wants it there.

/** Of games and markets only those that the customer has selections of, in whichever betslip. */
function selectCache({ cache: { cmsContent, runnerInfos }, betslip, obp, savedBets }: RootState) {
  const selections = [betslip.selections, savedBets.savedSelections].flatMap((group) => Object.values(group));
  const legs = selections.flatMap((selection) => selection.legs);
  const marketIds = new Set(legs.map(({ marketId }) => marketId));
  const runnerKeys = new Set(legs.map(getRunnerId));
  const markets = keepRecords(cmsContent.markets, (marketId) => marketIds.has(marketId));
  const eventIds = findSelectedGames(obp);
  for (const market of Object.values(markets)) eventIds.add(String(market?.eventId));
  return {
    cmsContent: { events: keepRecords(cmsContent.events, (eventId) => eventIds.has(eventId)), markets },
    runnerInfos: keepRecords(runnerInfos, (key) => runnerKeys.has(key)),
  };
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
    isVisitors: betslip.isVisitors,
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

function selectObp(state: RootState) {
  // To end the app over a receipt is to be done with it.
  const obp = withoutUnusedCards(obpReducer(state.obp, obpActions.clearPlacedChoices()), []);
  const { competitions, events } = obp.activeExperiences;
  const selectedGames = findSelectedGames(obp);
  return {
    storeKey: obp.storeKey,
    currentExperience: obp.currentExperience,
    choices: obp.choices,
    selectedChoices: obp.selectedChoices,
    isVisitors: obp.isVisitors,
    prices: obp.prices,
    betCombinations: obp.betCombinations,
    choiceFailures: obp.choiceFailures,
    decisions: obp.decisions,
    rewards: obp.rewards,
    experiencesV2: obp.experiencesV2,
    activeExperiences: { competitions, events: keepRecords(events, (eventId) => selectedGames.has(eventId)) },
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
