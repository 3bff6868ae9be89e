import { triggerGeolocationThunk } from '#/account/geolocation/geolocationThunks';
import { GeolocationTriggerReason } from '#/account/model/geolocationReasons';
import type { Dependencies } from '#/app/dependencies';
import { getBetFailureErrorCode } from '#/betslip/placement/getBetFailureErrorCode';
import type { SentBets } from '#/betslip/placement/inquiry/attemptNotes';
import { createPlacementFollower } from '#/betslip/placement/inquiry/createPlacementFollower';
import type { PlacementOutcome } from '#/betslip/placement/inquiry/createPlacementRequests';
import { ClientRefusal } from '#/betslip/placement/refusals/clientRefusal';
import { placementFollower } from '#/betslip/placement/sendBets';
import { isPlacedIn } from '#/betslip/placement/separatePlacedBets';
import { HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { alertActions } from '#/navigation/model/alertSlice';
import { GeoComplyDialogs } from '#/navigation/model/DialogConstants';
import {
  type ChoiceBetAnswer,
  type ChoiceBetDefinition,
  type ChoiceBetResult,
  ChoiceBetRespCode,
} from '#/services/betBuilder/choiceBets';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { PlaceBetResultCode } from '#/services/documents/betting';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import { type CardPlace, logBetBetslipFailedThunk, logBetslipSuccess } from '../analytics/placementEvents';
import type { ObpBetKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { OBPBetPlacementStatusType } from '../model/obpState';
import { parseReceiptScreen } from '../model/receipts/parseReceiptScreen';
import { getOBPBetPlacementStatus } from '../model/selectors/betslipSelectors';
import { getCombinationQuoteThunk } from '../quotes/getCombinationQuote';
import { findInListedBets } from './findInListedBets';

/** The bets of one press, with what is told of them afterwards. */
export interface ChoicePlacement extends SentBets {
  betDefinitions: readonly ChoiceBetDefinition[];
  betNoToBetStateKey: Readonly<Record<number, ObpBetKey>>;
  /** The betslip that they come from. */
  storeKey: string;
  choices: readonly Choice[];
  // For analytics.
  source: string;
  cards?: readonly CardPlace[];
  inPlay: boolean;
}

const findPlacedBets = ({ respCode, result = [] }: ChoiceBetAnswer) =>
  result.filter(isPlacedIn({ success: respCode !== ChoiceBetRespCode.BET_PLACEMENT_FAILURE }));

/** An answer may leave out what it was asked for. */
const withChoices =
  ({ betDefinitions }: ChoicePlacement) =>
  (bet: ChoiceBetResult): ChoiceBetResult => {
    const asked = betDefinitions.find(({ betNo }) => betNo === bet.betNo);
    return { ...bet, choices: bet.choices ?? asked?.choices.map(({ choiceId }) => ({ id: choiceId })) };
  };

/** Of a customer whose bet was refused for it. */
function checkLocationAgain({ store }: Dependencies) {
  store.dispatch(alertActions.alertRemoveIds(GeoComplyDialogs));
  store.dispatch(triggerGeolocationThunk(GeolocationTriggerReason.BET_FAILURE, 'Manual Trigger Hook'));
}

/** Ends the placement: a dialog tells the customer why. What was refused is not on offer until it has been quoted anew. */
export function refuseChoiceBets(
  { store }: Dependencies,
  placement: ChoicePlacement,
  code: string,
  { result = [], failureReason: reason }: ChoiceBetAnswer = {},
  /** Which bets, where the customer does something else by now. */
  about?: string,
) {
  const { storeKey, betDefinitions } = placement;
  const resultCodes = new Map(result.map(({ betNo, resultCode }) => [betNo, resultCode]));
  const errors = betDefinitions.map(({ betNo }) => ({ resultCode: resultCodes.get(betNo) ?? code }));
  store.dispatch(logBetBetslipFailedThunk({ ...placement, errors }));
  store.dispatch(obpActions.placeObpBetError({ code, reason, about }));
  store.dispatch(obpActions.setQuotedSelection({ storeKey, choiceIds: undefined }));
  void store.dispatch(getCombinationQuoteThunk());
}

function tell(
  dependencies: Dependencies,
  placement: ChoicePlacement,
  outcome: PlacementOutcome<ChoiceBetAnswer>,
  isLate: boolean,
) {
  const about = isLate ? placement.wanted.title : undefined;
  const refuse = (code: string, answer?: ChoiceBetAnswer) =>
    refuseChoiceBets(dependencies, placement, code, answer, about);
  if (outcome.type === 'NotTaken') return refuse(ClientRefusal.NOT_TAKEN);
  const { answer } = outcome;
  if ('statusCode' in answer) return refuse(getBetFailureErrorCode(answer));
  const { result = [] } = answer;
  const placed = findPlacedBets(answer).map(withChoices(placement));
  if (placed.length === 0) {
    const code = getBetFailureErrorCode({ results: result });
    if (code === PlaceBetResultCode.GEOLOCATION_FAILURE) checkLocationAgain(dependencies);
    return refuse(code, answer);
  }
  const { store, router } = dependencies;
  const { choices, storeKey, betDefinitions } = placement;
  const unplacedBets = result.length - placed.length;
  const placedNumbers = placed.map(({ betNo }) => betNo);
  const refusedNumbers = result.flatMap(({ betNo }) => (placedNumbers.includes(betNo) ? [] : betNo));
  // What a refused bet was on stays for the customer.
  const refusedIds = betDefinitions
    .filter(({ betNo }) => refusedNumbers.includes(betNo))
    .flatMap((bet) => bet.choices.map(({ choiceId }) => choiceId));
  const legsOfBets = betDefinitions
    .filter(({ betNo }) => placedNumbers.includes(betNo))
    .map((bet) => bet.choices.map(({ choiceId }) => choiceId));
  const placedIds = choices.flatMap(({ id }) => (refusedIds.includes(id) ? [] : id));
  const stateBefore = store.getState();
  store.dispatch(
    obpActions.placeObpBetSuccess({
      receiptScreen: parseReceiptScreen(placed, getSportsbookRegion(stateBefore)),
      unplacedBets,
      legsOfBets,
      choices: [...choices, ...placed.flatMap((bet) => bet.choices ?? [])],
      placedChoices: isLate || unplacedBets > 0 ? { storeKey, choiceIds: placedIds } : undefined,
    }),
  );
  store.dispatch(logBetslipSuccess({ ...placement, bets: placed, stateBefore }));
  // A link may have led the customer away meanwhile: they are to see what was placed.
  if (!router.router.isActive(RouteNames.OBP_BET_PLACEMENT)) void router.router.navigate(RouteNames.OBP_BET_PLACEMENT);
}

export const choicePlacementFollower = createPlacementFollower<ChoicePlacement, ChoiceBetAnswer>({
  storageKey: 'bet-builder/unansweredBets',
  prepare({ store, methods }, { customerRef, bets }) {
    const state = store.getState();
    const { acceptLowerOdds } = state.betslip;
    // Also before the balance is known: the service knows how much there is.
    const useAvailableBonus = shouldUseBonusFunds(state);
    const { betDefinitions } = bets;
    return () => methods[HostType.QPB].placeObpBet({ customerRef, acceptLowerOdds, useAvailableBonus, betDefinitions });
  },
  readAnswer(answer) {
    if (findPlacedBets(answer).length > 0) return { type: 'Taken', answer };
    // An answer without any bet says nothing of them, unless it refuses the request as a whole.
    const isRefused = answer.result?.length || answer.respCode === ChoiceBetRespCode.BET_PLACEMENT_FAILURE;
    return isRefused ? { type: 'Refused', answer } : { type: 'Silence' };
  },
  findInListedBets: ({ betDefinitions, choices }, listed) => findInListedBets(betDefinitions, choices, listed),
  listReceipts: ({ result = [] }) => result.map(({ betReceiptId }) => betReceiptId),
  isPlacing: (state) => getOBPBetPlacementStatus(state).type === OBPBetPlacementStatusType.PLACING_BET,
  letGo: ({ store }) => void store.dispatch(obpActions.notPlacingObpBet()),
  tell,
  findForeignReceipts: placementFollower.findReceipts,
});
