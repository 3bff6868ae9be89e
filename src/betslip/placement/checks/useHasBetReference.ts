import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import { SCOPE } from '#/services/documents/implyBets';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { BetNowSource } from '../../model/betNowSource';
import { betslipActions } from '../../model/betslipSlice';
import { getBetslipDocument } from '../../model/document/getBetslipDocument';
import { type CheckResult, passed } from './checkTypes';

/** Until the answer is there, no press on a place-bet button does anything. */
const LONGEST_PRICING_IN_MS = 10_000;

interface BetReferenceRequest {
  betDefinitionGenerator: () => readonly BetDefinition[];
  source: BetNowSource;
}

/** The client's own error holds the request with its headers, and those the session. */
function describeError(error: unknown): unknown {
  if (typeof error !== 'object' || error === null) return error;
  const { status, statusText, config, name, message, code } = error as Record<string, unknown>;
  if (status !== undefined) return { statusCode: status, statusMessage: statusText };
  return config === undefined ? error : { name, message, code };
}

/** A bet that pricing hasn't named can't be placed: it is priced once more. Never stands in the way. */
export function useHasBetReference() {
  const { store, methods, analytics } = useDependencies();
  return async ({ betDefinitionGenerator, source }: BetReferenceRequest): Promise<CheckResult> => {
    if (source === BetNowSource.TEASER) return passed;
    if (betDefinitionGenerator().every(({ betReference }) => betReference)) return passed;
    store.dispatch(betslipActions.awaitPrice());

    const isRoundRobin = source === BetNowSource.ROUND_ROBIN;
    const scope = isRoundRobin ? SCOPE.MULTIPLES : undefined;
    const selections = Object.values(getSingles(store.getState()));
    const singles = isRoundRobin ? selections.filter(({ includeInRoundRobin }) => includeInRoundRobin) : selections;
    try {
      const pricing = methods[HostType.SIB].getImplyBetsData.fetch(
        (body, response) => getBetslipDocument(body, response, store.getState()),
        singles,
        scope,
      );
      const document = await withTimeLimit(pricing, LONGEST_PRICING_IN_MS);
      store.dispatch(betslipActions.implyBetsDataReceived({ ...document, scope }));
    } catch (error) {
      analytics.logDev(EventNames.PLACED_IMPLY_FAILED, { error: describeError(error) });
    }
    return passed;
  };
}
