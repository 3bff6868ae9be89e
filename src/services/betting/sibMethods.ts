import type { CancelTokenSource } from 'axios';
import { HostType } from '#/config/environment/hostTypes';
import { type ImplyBetsAnswer, PRICEPOLICY, SCOPE } from '../documents/implyBets';
import type { Needs } from '../documents/needs';
import { getTrueDecimalOddsOf, type OddsRecord } from '../documents/odds';
import type { HttpClient, OperationHandle, ServiceResponse } from '../http/httpTypes';
import { fanOut, requestsTo } from '../http/requests';
import type { BetRunner } from './betDefinitions';
import { type SavedBetPricing, type SavedBetRow, transformResponseForSavedBets } from './savedBetRows';

/** The bets stand without the price of a selection that isn't named. */
const needs: Needs<ImplyBetsAnswer> = {
  'winRunnerOdds?': [{ runner: { marketId: 'any', selectionId: 'any' } }],
  // Those of placed bets are records, and may be empty ones.
  'betCombinations?': [{ 'features?': [] }],
};

const IMPLY_BETS_PATH = '/api/sports/fixedodds/transactional/v1/implyBets';

export interface ImplyBetLeg {
  legType: 'SIMPLE_SELECTION';
  betRunners: Pick<BetRunner, 'runner'>[];
  options?: { optionType: string }[];
}

/** What is priced of a selection on the betslip. */
interface PricedSelection {
  legs: readonly BetRunner['runner'][];
  selectedPitcher?: string;
}

interface EditedOdds {
  americanOddsInt?: number;
  decimalOdds?: number;
}

export function getBetLegs(singles: readonly PricedSelection[]): ImplyBetLeg[] {
  return singles.map(({ legs, selectedPitcher }) => ({
    legType: 'SIMPLE_SELECTION',
    betRunners: legs.slice(0, 1).map((runner) => ({ runner })),
    ...(selectedPitcher && { options: [{ optionType: selectedPitcher }] }),
  }));
}

const mapSelectionAndMarketIdsToBetLegs = (selections: readonly BetRunner['runner'][]): ImplyBetLeg[] =>
  selections.map(({ marketId, selectionId }) => ({
    legType: 'SIMPLE_SELECTION',
    betRunners: [{ runner: { marketId, selectionId } }],
  }));

const toEditedOdds = (odds: OddsRecord | undefined): EditedOdds => ({
  americanOddsInt: odds?.americanDisplayOdds?.americanOddsInt,
  decimalOdds: odds?.decimalDisplayOdds?.decimalOdds,
});

/**
 * Selection ids repeat across markets: `runnerIdsAndOdds` tells two such legs apart. Legs that make no bet together
 * have prices of their own, but no combined one.
 */
export function transformData({ winRunnerOdds = [], betCombinations }: ImplyBetsAnswer) {
  if (!betCombinations) throw new Error('The answer has no price for the edited bet.');
  const winAvgOdds = betCombinations[0]?.winAvgOdds;
  const { americanOddsInt, decimalOdds } = toEditedOdds(winAvgOdds);
  return {
    selectionIdsAndOdds: Object.fromEntries(
      winRunnerOdds.map(({ runner, odds }) => [runner.selectionId, toEditedOdds(odds)]),
    ),
    runnerIdsAndOdds: Object.fromEntries(
      winRunnerOdds.map(({ runner, odds }) => [`${runner.marketId}-${runner.selectionId}`, toEditedOdds(odds)]),
    ),
    combinedAmericanOddsInt: americanOddsInt,
    combinedDecimalOdds: decimalOdds,
    /** Not rounded for show: winnings are reckoned with it. */
    combinedTrueOdds: getTrueDecimalOddsOf(winAvgOdds) ?? decimalOdds,
  };
}

type SavedContent = Readonly<Record<string, { betLegs: ImplyBetLeg[]; savedTime?: number | string }>>;

/** Prices selections without placing them. */
export function sibMethods(api: HttpClient) {
  const { post } = requestsTo(api, {
    host: HostType.SIB,
    onlyAsks: true,
    requiresAuth: true,
    requiresApplicationKey: true,
    requiresCohort: true,
  });
  /** Selections make bets, or are refused: an answer that has neither says nothing of them. */
  const price = <Result>(
    body: { betLegs: ImplyBetLeg[]; key?: string },
    options: { source?: CancelTokenSource; query: { scope?: SCOPE; pricePolicy?: PRICEPOLICY } },
    shape: (answer: ServiceResponse<ImplyBetsAnswer>) => Result,
  ) =>
    post(IMPLY_BETS_PATH, body, { needs, ...options }, (answer: ServiceResponse<ImplyBetsAnswer>) => {
      if (!answer.data.betCombinations && !answer.data.betFailures) throw new Error('The selections have no price.');
      return shape(answer);
    });
  return {
    getImplyBetsData: {
      fetch<Result>(
        transform: (body: { betLegs: ImplyBetLeg[] }, response: ServiceResponse<ImplyBetsAnswer>) => Result,
        singles: readonly PricedSelection[],
        scope?: SCOPE,
        pricePolicy?: PRICEPOLICY,
        source?: CancelTokenSource,
      ): OperationHandle<Result> {
        const body = { betLegs: getBetLegs(singles) };
        return price(body, { source, query: { scope, pricePolicy } }, (response) => transform(body, response));
      },
    },

    getImplyBetsDataForEditedBettingOpportunity: {
      fetch: (selections: readonly BetRunner['runner'][]) =>
        price(
          { betLegs: mapSelectionAndMarketIdsToBetLegs(selections) },
          { query: { scope: SCOPE.PREVIEW, pricePolicy: PRICEPOLICY.SUGGESTED } },
          ({ data }) => transformData(data),
        ),
    },

    getImplyBetsDataForSavedBets: {
      /** The rows of each saved bet, by its key. One request each; one failure fails them all. */
      fetch: (
        toPricing: (bet: { betLegs: ImplyBetLeg[] }, response: ServiceResponse<ImplyBetsAnswer>) => SavedBetPricing,
        savedContent: SavedContent,
        pricePolicy: PRICEPOLICY | undefined,
        source?: CancelTokenSource,
      ): OperationHandle<Record<string, SavedBetRow[]>> =>
        fanOut(
          (commonSource) =>
            Object.entries(savedContent).map(([key, { betLegs }]) =>
              price(
                { betLegs, key },
                {
                  source: commonSource,
                  query: { scope: betLegs.length > 1 ? SCOPE.PREVIEW : SCOPE.SINGLES, pricePolicy },
                },
                (response) => transformResponseForSavedBets(toPricing({ betLegs }, response), key, betLegs),
              ),
            ),
          (rows): Record<string, SavedBetRow[]> => Object.assign({}, ...rows),
          source,
        ),
    },
  };
}
