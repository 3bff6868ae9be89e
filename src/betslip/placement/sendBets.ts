import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { PlaceBetResultCode, RunnerFailureCode } from '#/services/documents/betting';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { logBetPlacementSuccessThunk, toBetPlacementSuccessThunkPayload } from '../analytics/placementSuccess';
import { betslipActions } from '../model/betslipSlice';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { ClientRefusal } from './refusals/clientRefusal';
import { findInListedBets } from './findInListedBets';
import { getBetFailureErrorCode } from './getBetFailureErrorCode';
import { createPlacementFollower } from './inquiry/createPlacementFollower';
import type { PlacementOutcome } from './inquiry/createPlacementRequests';
import { listRunners } from './keepSeenBets';
import { getBetModule } from './placingBetThunk';
import { type Placement, prepareRequest, readAnswer } from './sentBets';
import { separatePlacedBets } from './separatePlacedBets';

const runnerFailures: readonly string[] = Object.values(RunnerFailureCode);

interface Refusal {
  doc?: Partial<PlaceBetDocument>;
  /** Which bets, where the customer does something else by now. */
  about?: string;
}

/** Ends the placement: a dialog tells the customer why. */
export function refuseBets(
  { store }: Dependencies,
  placement: Pick<Placement, 'betDefinitions' | 'source' | 'additionalAnalytics'>,
  code: string,
  { doc, about }: Refusal = {},
) {
  const { betDefinitions, source, additionalAnalytics } = placement;
  store.dispatch(
    betslipActions.placeBetError({
      code,
      reason: doc?.failureReason,
      about,
      source,
      doc,
      // The selections have moved on: the customer is to see them as they are.
      forceCheckingOdds: runnerFailures.includes(code),
      betDefinitions,
      module: getBetModule(source),
      additionalAnalytics,
    }),
  );
}

type PlacedBets = NonNullable<ReturnType<typeof separatePlacedBets>>;

function showReceipt(dependencies: Dependencies, placement: Placement, placed: PlacedBets, isLate: boolean) {
  const { store, featureFlags, router } = dependencies;
  const { source, pageLastLevelPath, additionalAnalytics } = placement;
  const state = store.getState();
  const module = getBetModule(source);
  // Otherwise the streams of the betslip report the same bets. Once they are placed, the betslip forgets their rewards.
  if (featureFlags.get(Flag.ZEP_ENABLE_NEW_BET_ANALYTICS)) {
    void store.dispatch(
      logBetPlacementSuccessThunk({
        bets: toBetPlacementSuccessThunkPayload(placed.doc.results),
        betPlacedModule: module,
        transactionLocation: 'betslip',
        pageLastLevelPath,
        customerRef: String(additionalAnalytics.customerRef),
        partnerName: Object.values(state.betslip.selections).find(({ partnerName }) => partnerName)?.partnerName,
      }),
    );
  }
  store.dispatch(
    betslipActions.placeBetSuccess({
      ...placed,
      currentOddsDisplayType: getCurrentDisplayOddsType(state),
      module,
      additionalAnalytics,
      placedSelections: isLate ? placed.betDefinitions.flatMap(listRunners) : undefined,
    }),
  );
  // A link or the browser may have led the customer away meanwhile: they are to see what was placed.
  if (!router.router.isActive(RouteNames.BET_PLACEMENT)) void router.router.navigate(RouteNames.BET_PLACEMENT);
}

function tell(
  dependencies: Dependencies,
  placement: Placement,
  outcome: PlacementOutcome<PlaceBetDocument>,
  isLate: boolean,
) {
  const about = isLate ? placement.wanted.title : undefined;
  const refuse = (code: string, doc?: PlaceBetDocument) => refuseBets(dependencies, placement, code, { doc, about });
  if (outcome.type === 'NotTaken') return refuse(ClientRefusal.NOT_TAKEN);
  const { answer } = outcome;
  if (!('success' in answer)) return refuse(getBetFailureErrorCode(answer));
  const placed = separatePlacedBets(answer, placement.betDefinitions);
  if (placed) return showReceipt(dependencies, placement, placed, isLate);
  try {
    refuse(getBetFailureErrorCode(answer), answer);
  } catch (error) {
    console.error('A refusal could not be read:', error);
    refuse(PlaceBetResultCode.GENERAL_FAILURE);
  }
}

export const placementFollower = createPlacementFollower<Placement, PlaceBetDocument>({
  storageKey: 'betslip/unansweredBets',
  prepare: prepareRequest,
  readAnswer,
  findInListedBets: ({ betDefinitions }, listed) => findInListedBets(betDefinitions, listed),
  listReceipts: ({ results }) => results.map(({ betReceiptId }) => betReceiptId),
  isPlacing: (state) => getPlacingBetStatus(state).type === 'PlacingBet',
  letGo: ({ store }) => void store.dispatch(betslipActions.resetPlacingBetStatus()),
  tell,
});
