import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { selectRewardTokens } from '#/rewards/model/betRewardSelectors';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { BetNowSource } from '../model/betNowSource';
import type { AdditionalAnalytics } from '../model/placeBetMessage';
import type { Attempt } from './inquiry/attemptNotes';
import type { Finding } from '#/store/inquiry/inquiry';
import { separatePlacedBets } from './separatePlacedBets';
import type { WantedBets } from './wantedBets';

export interface Placement {
  wanted: WantedBets;
  betDefinitions: readonly BetDefinition[];
  source: BetNowSource;
  /** Where the customer pressed, by the end of its path: the answer finds them on the receipt. */
  pageLastLevelPath: string;
  additionalAnalytics: AdditionalAnalytics;
}

/** The request that places the betslip's bets, with the settings of now. */
export function prepareRequest(
  { store, methods, featureFlags }: Dependencies,
  { customerRef, bets }: Attempt<Placement>,
) {
  const state = store.getState();
  const { acceptLowerOdds } = state.betslip;
  const useBonusFunds = shouldUseBonusFunds(state);
  const qvProEnabled = Boolean(featureFlags.get(Multivariant.FEZZA_QVPRO_PHASE_II));
  const rewards = selectRewardTokens(state);
  return () =>
    methods[HostType.SPB].placeBet.fetch(
      bets.betDefinitions,
      acceptLowerOdds,
      useBonusFunds,
      { qvProEnabled },
      customerRef,
      rewards,
    );
}

export function readAnswer(answer: PlaceBetDocument, { betDefinitions }: Placement): Finding<PlaceBetDocument> {
  if (separatePlacedBets(answer, betDefinitions)) return { type: 'Taken', answer };
  return answer.respCode === PlaceBetRespCode.NETWORK_FAILURE ? { type: 'Silence' } : { type: 'Refused', answer };
}
