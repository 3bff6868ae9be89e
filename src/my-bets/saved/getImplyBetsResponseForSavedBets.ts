import { getBetslipDocument } from '#/betslip/model/document/getBetslipDocument';
import type { SavedBetPricing } from '#/services/betting/savedBetRows';
import type { ImplyBetLeg } from '#/services/betting/sibMethods';
import type { ImplyBetsAnswer } from '#/services/documents/implyBets';
import { getEventName } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';

/** The price of one saved bet, with the names of what it is on. */
export function getImplyBetsResponseForSavedBets(
  body: { betLegs: ImplyBetLeg[] },
  response: { data?: ImplyBetsAnswer },
  state: RootState,
): SavedBetPricing {
  const runners = (response.data?.winRunnerOdds ?? []).map(({ runner }) => runner);
  const eventNames = runners.flatMap(({ marketId }) => {
    const eventId = getMarket(state, marketId)?.eventId;
    return eventId ? [[marketId, getEventName(state, eventId)]] : [];
  });
  return {
    betslipDocument: getBetslipDocument(body, response, state, true),
    runnersWithHandicaps: runners,
    marketEventNames: Object.fromEntries(eventNames),
  };
}
