import type { OddsRecord } from '#/services/documents/odds';
import type { EntitlementTag } from './rewardKinds';

/** Features that change a bet's price. */
export const Edge = {
  MONEY_BACK: 'MONEY_BACK',
  EARLY_WIN: 'EARLY_WIN',
  TEASER: 'TEASER',
  PRICE_BOOST: 'PRICE_BOOST',
  LIVE_PRICE_BOOST: 'LIVE_PRICE_BOOST',
  BOOST_BUILDER: 'BOOST_BUILDER',
} as const;
export type Edge = (typeof Edge)[keyof typeof Edge];

export interface EdgeOffer {
  edge: Edge;
  /** The reward's id, possibly with "#" and a suffix. */
  tokenId?: number | string;
  /** The boost in percent. */
  generosity?: number;
  /** For a teaser: the points by which the lines move. */
  offset?: number;
  edgeMaxStake?: number;
  edgePrice?: OddsRecord;
}

interface BetDefinition {
  availableEdges?: readonly Edge[];
  edgeOffers?: EdgeOffer[];
}

export function hasEntitlementTags(
  tags: readonly EntitlementTag[] | undefined,
  required: readonly EntitlementTag[] | undefined,
  mode = 'AND',
): boolean {
  if (!tags?.length || !required?.length) return false;
  const isTagged = (tag: EntitlementTag) => tags.includes(tag);
  return mode === 'AND' ? required.every(isTagged) : required.some(isTagged);
}

export const isTeaser = ({ availableEdges }: BetDefinition) => availableEdges?.includes(Edge.TEASER) === true;

const isOfEdge =
  (wanted: Edge) =>
  ({ edge }: { edge: string }) =>
    edge === wanted;
export const isTeaserEdgeOffer = isOfEdge(Edge.TEASER);
export const isMoneyBackEdgeContext = isOfEdge(Edge.MONEY_BACK);
export const isProfitBoostEdgeContext = isOfEdge(Edge.PRICE_BOOST);
export const isTeaserEdgeContext = isTeaserEdgeOffer;
export const isLiveProfitBoostEdgeContext = isOfEdge(Edge.LIVE_PRICE_BOOST);

export interface BetOffers {
  offers: EdgeOffer[] | undefined;
  /** The spread that a teaser is priced at. */
  chosenOffer?: EdgeOffer;
}

/** A teaser keeps the spread that the customer chose last, as long as it is on offer. */
export function offersGenerator(
  previous: { chosenOffer?: EdgeOffer } | undefined,
  definition: BetDefinition,
  teaserConfig?: { defaultTeaserSpread?: number },
): BetOffers {
  if (!isTeaser(definition)) return { offers: definition.edgeOffers };
  const offers = (definition.edgeOffers ?? [])
    .filter(isTeaserEdgeOffer)
    .sort((first, second) => (first.offset ?? 0) - (second.offset ?? 0));
  const wanted = previous?.chosenOffer?.offset ?? teaserConfig?.defaultTeaserSpread;
  return { offers, chosenOffer: offers.find(({ offset }) => offset === wanted) ?? offers[0] };
}
