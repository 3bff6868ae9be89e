/*
 * Finds the explanations for a market, kept both by market id and by competition and market type,
 * and merges those of later documents into the ones held. The two readers share one signature, so
 * a caller can take either; they differ in which source goes first.
 */
import type { MarketBlurbs } from '#/services/documents/pages/pageDocuments';

type Texts = readonly string[];

export interface BlurbRequest {
  marketId: string;
  competitionId?: number | string;
  marketTypes?: readonly string[];
}

export type GetBlurbText = (blurbs: MarketBlurbs, request: BlurbRequest) => Texts;

const noBlurb: Texts = [''];

export function getCompetitionBlurbs(
  { competitions }: MarketBlurbs,
  { competitionId, marketTypes = [] }: Pick<BlurbRequest, 'competitionId' | 'marketTypes'>,
): string[] {
  // Without a competition there is nothing to look up. Texts follow the order of marketTypes, and
  // a type without texts adds nothing.
  const byMarketType = competitionId === undefined ? undefined : competitions[competitionId];
  return marketTypes.flatMap((marketType) => byMarketType?.[marketType] ?? []);
}

/** The market's own texts first, even when there are none among them. */
export const getBlurbText: GetBlurbText = (blurbs, request) => {
  const ofMarket = blurbs.markets[request.marketId];
  if (ofMarket) return ofMarket;
  const ofCompetition = getCompetitionBlurbs(blurbs, request);
  return ofCompetition.length > 0 ? ofCompetition : noBlurb;
};

/** What a competition says of its markets first. */
export const getBlurbTextMarketTypeBlurbPrioritised: GetBlurbText = (blurbs, request) => {
  const ofCompetition = getCompetitionBlurbs(blurbs, request);
  return ofCompetition.length > 0 ? ofCompetition : (blurbs.markets[request.marketId] ?? noBlurb);
};

const isEmpty = (record: object | undefined) => !record || Object.keys(record).length === 0;

/** Later texts win; none is ever taken away. */
export function mergeMarketBlurbs(held: MarketBlurbs, incoming: MarketBlurbs): MarketBlurbs {
  // Handing back the same object shows callers that nothing has changed.
  if (isEmpty(incoming.competitions) && isEmpty(incoming.markets)) return held;
  const competitions: Record<string, MarketBlurbs['competitions'][string]> = { ...held.competitions };
  // Merged by market type within a competition: held A and B with incoming B and C give the old A,
  // the new B and C. The texts of a market are replaced as a whole.
  for (const [id, texts] of Object.entries(incoming.competitions)) competitions[id] = { ...competitions[id], ...texts };
  return { competitions, markets: { ...held.markets, ...incoming.markets } };
}
