import { Multivariant } from '#/config/flags/multivariant';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { getTeaserCompetitions } from '#/config/staticConfig/siteDataSelectors';
import type { ImplyBetLeg } from '#/services/betting/sibMethods';
import { RunnerFailureCode } from '#/services/documents/betting';
import type { BetFailureOnWire, ImplyBetsAnswer } from '#/services/documents/implyBets';
import { isParlay, isRoundRobin } from '#/store/maths/betClassification';
import { isTeaser } from '#/rewards/model/edges';
import type { RootState } from '#/store/storeTypes';
import { isSameGameParlay, isSGPMultiple } from '../bets/betPredicates';
import { countSelectionsAndSGPs } from '../bets/countSelectionsAndSGPs';
import { getCombinedRunners, hasRunnerIn } from '../bets/runners';
import type { BetLeg, ImpliedBet } from '../betslipTypes';
import type { BetslipDocument } from './betslipDocument';
import { type GeneratedDocument, generateDocument } from './generateDocument';
import { generateSingles } from './generateSingles';
import { generateTeasers } from './generateTeasers';

export const getRunnersFromBets = (selections: readonly { legs: readonly BetLeg[] }[]) =>
  selections.flatMap(({ legs }) => legs);

/** The selections were asked for together, but exclude each other. */
const combinationFailures: readonly (string | undefined)[] = [
  RunnerFailureCode.IMPOSSIBLE_SAME_MARKET_COMBINATION,
  RunnerFailureCode.INVALID_SGM_COMBINATION,
  RunnerFailureCode.INVALID_SGM_COMBINATION_SINGLE_ODDS,
  RunnerFailureCode.NOT_ELIGIBLE_SGM_SELECTION,
];

function groupConflicts(failures: readonly BetFailureOnWire[]): Record<string, BetLeg[]> {
  const groups: Record<string, BetLeg[]> = {};
  for (const { failureCode, failedRunner, combinationGroups } of failures) {
    const group = combinationGroups?.[0];
    if (group === undefined || !failedRunner || !combinationFailures.includes(failureCode)) continue;
    (groups[group] ??= []).push(failedRunner);
  }
  return groups;
}

/** A selection outside a same game parlay keeps the two from being one bet. */
export const hasSGPWithNonSGPErrors = (bets: readonly ImpliedBet[], failures: readonly BetFailureOnWire[]) =>
  bets.some((bet) => {
    if (!isSameGameParlay(bet) || !bet.legCombinations) return false;
    const runners = getCombinedRunners(bet);
    return failures.some(({ failedRunner }) => failedRunner && !hasRunnerIn(runners, failedRunner));
  });

function describeSameGameMultiples({ betCombinations, betFailures }: GeneratedDocument) {
  // Where all of them together are too long a shot, their round robins may still be on offer.
  const betCombination = betCombinations.find((bet) => isParlay(bet) && isSGPMultiple(bet));
  return betCombination
    ? {
        ...countSelectionsAndSGPs(betCombination.legCombinations),
        betCombination,
        hasErrorPreventingSGPMultiple: false,
      }
    : {
        sameGameParlays: 0,
        selections: 0,
        // Without any failure, several same game parlays may be too long a shot to be one bet.
        hasErrorPreventingSGPMultiple:
          betCombinations.filter(isSameGameParlay).length > 1 || hasSGPWithNonSGPErrors(betCombinations, betFailures),
      };
}

const isNormalParlay = (bet: ImpliedBet) =>
  isParlay(bet) && !isSameGameParlay(bet) && !isTeaser(bet) && !isSGPMultiple(bet);

/** The price of everything that the selections can be bet as, sorted into the sections of the betslip. */
export function getBetslipDocument(
  body: { betLegs?: readonly ImplyBetLeg[] },
  response: { data?: ImplyBetsAnswer },
  state: RootState,
  isFromSavedBets = false,
): BetslipDocument {
  const answer = response.data ?? {};
  // While a market is suspended the answer lists no wallets: the bonus bets on the other selections must stay.
  const isSuspended = answer.betFailures?.some(({ failureCode }) => failureCode === RunnerFailureCode.MARKET_SUSPENDED);
  const wallets = isSuspended && !answer.wallets?.length ? Object.values(state.betslip.wallets) : answer.wallets;
  const switches = {
    sweepstakeEnabled: Boolean(QVFeatureFlags.get(Multivariant.FEZZA_SWEEP)),
    qvProEnabled: Boolean(QVFeatureFlags.get(Multivariant.FEZZA_QVPRO_PHASE_II)),
    isForNobody: !isLoggedIn(state),
  };
  const generated = generateDocument({ ...answer, wallets }, switches);
  const { betCombinations, betFailures, alternativeScopes } = generated;

  // What was asked for: the bet keeps a leg that has no price at the moment.
  const legCombinations = (body.betLegs ?? []).map(({ legType, betRunners }) => ({
    legType,
    runners: betRunners.slice(0, 1).map(({ runner }) => runner),
  }));
  const parlay = betCombinations.find(isNormalParlay);
  const selections = isFromSavedBets ? state.savedBets.savedSelections : state.betslip.selections;
  const all = getRunnersFromBets(Object.values(selections));
  const { markets } = state.cache.cmsContent;

  return {
    parlay: parlay && { ...parlay, legCombinations },
    sameGameParlay: {
      betCombinations: betCombinations.filter(isSameGameParlay),
      nonCombinableGroups: groupConflicts(betFailures),
    },
    sameGameMultiples: describeSameGameMultiples(generated),
    alternativeScopes,
    singles: generateSingles(generated),
    roundRobins: betCombinations.filter(isRoundRobin).map((bet) => ({ ...bet, legCombinations })),
    teasers: generateTeasers(generated, getTeaserCompetitions(state)),
    selections: { requested: legCombinations.flatMap(({ runners }) => runners), all },
    markets: Object.fromEntries(
      all.flatMap(({ marketId }) => (markets[marketId] ? [[marketId, markets[marketId]]] : [])),
    ),
    wallets: isSuspended ? state.betslip.wallets : generated.wallets,
  };
}
