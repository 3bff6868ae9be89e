import type { EventNames } from '#/analytics';
import type { CashOutLeg } from '#/services/cashOut/eligibleBets';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { getSportName } from '#/store/content/contentNames';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { getBetTypeGroup } from '../model/betGroups';
import { getCashoutQuote, getMyBetById } from '../model/cashoutSelectors';

/** As analytics knows a bet whose selections are live, some of them, or none. */
const InPlayState = { All: 'true', Mixed: 'mixed', None: 'false' } as const;

const isLegInPlay = (leg: CashOutLeg) => ('isInplay' in leg ? leg.isInplay === true : Boolean(leg.inPlay));

function getInPlayState(legs: readonly CashOutLeg[]) {
  const liveCount = legs.filter(isLegInPlay).length;
  if (liveCount === legs.length) return InPlayState.All;
  return liveCount === 0 ? InPlayState.None : InPlayState.Mixed;
}

/** The selection of the placed bet that is on the leg's event knows the sport where the leg itself doesn't. */
function findEventTypeId(bet: MyBetDetails | undefined, leg: CashOutLeg) {
  const isOnEvent = ({ eventId }: CashOutLeg) => eventId === leg.eventId;
  return leg.eventTypeId ?? bet?.legs.find(({ parts }) => parts.some(isOnEvent))?.parts[0]?.eventTypeId;
}

/** `agreed` is what the customer gets, whatever the bet is worth by now. */
export function getCashoutAnalyticsParameters(state: RootState, betId: string, agreed?: number, eventLabel?: string) {
  const quote = getCashoutQuote(state, betId);
  const bet = getMyBetById(state, betId);
  const legs = quote?.legs ?? [];
  const cashOutAmount = agreed ?? quote?.quoteResult?.quote ?? 0;
  const betAmount = quote?.quoteResult?.stake ?? 0;
  return {
    module: 'cashout',
    betId,
    potentialReturn: quote?.potentialWin ?? 0,
    eventCategory: 'cashout',
    cashOutAmount,
    sport: legs.map((leg) => getSportName(state, findEventTypeId(bet, leg))),
    marketName: legs.map(({ eventMarketDescription }) => eventMarketDescription ?? ''),
    competition: legs.map(({ competitionName }) => competitionName),
    // Of a teaser and of same game parlays with others the quote doesn't tell.
    betType: quote && getBetTypeGroup({ operationInfo: [], isSaved: false, ...quote, legs: [], ...bet, betId }),
    cashOutProfit: cashOutAmount > betAmount,
    betAmount,
    ...(quote?.legs && { inPlay: getInPlayState(quote.legs) }),
    ...(eventLabel !== undefined && { eventLabel }),
  };
}

type CashoutEvent = (typeof EventNames)[`CASHOUT_${'CONFIRMED' | 'SUBMITTED' | 'SUCCESS' | 'FAILED'}`];

export const logCashout =
  (event: CashoutEvent, betId: string, agreed?: number, eventLabel?: string): AppThunk =>
  (_dispatch, getState, { analytics }) =>
    analytics.log(event, () => getCashoutAnalyticsParameters(getState(), betId, agreed, eventLabel));
