import type { Edge } from '#/rewards/model/edges';
import type { BetType } from '../documents/betting';
import type { OddsRecord } from '../documents/odds';

export interface EdgeContext {
  edge: Edge;
  /** A reward's id, or a text of the id, "#" and a suffix. */
  tokenId?: number | string;
  [field: string]: unknown;
}

export interface BetRunner {
  runner: { marketId: string; selectionId: number; handicap?: number };
  failureCode?: string;
}

export interface BetWallet {
  type: string;
  walletId?: number | string;
  amount?: number;
  nonRedeemableAmount?: number;
}

export interface BetDefinitionLeg {
  legType?: 'SIMPLE_SELECTION';
  betRunners?: BetRunner[];
  /** What the customer saw; without it any price is taken. */
  winExpectedOdds?: { fractionalOdds?: { numerator?: number; denominator?: number } | null };
  edgeContexts?: EdgeContext[];
  options?: { optionType: string }[];
  [field: string]: unknown;
}

/** One bet to place. Fields that nobody on the way reads travel along. */
export interface BetDefinition {
  betNo: number;
  betType?: BetType;
  /** Of the priced bet. A bet without it is refused. */
  betReference?: string;
  /** In dollars. */
  stakePerLine?: number;
  betFee?: { value: number };
  /** What the customer saw. */
  winExpectedOdds?: Pick<OddsRecord, 'trueOdds'>;
  edges?: Edge[];
  legs?: BetDefinitionLeg[];
  wallets?: BetWallet[];
  /** Tokens that neither change the price nor pay. */
  appliedRewards?: { rewardId: number | string }[];
  [field: string]: unknown;
}

const LIVE_PRICE_BOOST = 'LIVE_PRICE_BOOST' satisfies Edge;
const PRICE_BOOST = 'PRICE_BOOST' satisfies Edge;

const toPlainBoost = (edge: Edge): Edge => (edge === LIVE_PRICE_BOOST ? PRICE_BOOST : edge);

const updateEdgeContextForTokenExperiment = (context: EdgeContext): EdgeContext =>
  context.edge === LIVE_PRICE_BOOST ? { ...context, edge: PRICE_BOOST } : context;

/** The service knows one kind of boost; which bets used the live kind is remembered for the receipt. */
export function transformProfitBoostForSBPPayload(betDefinitions: readonly BetDefinition[]) {
  const liveProfitBoostMap = betDefinitions.flatMap(({ betNo, edges = [] }) =>
    edges.filter((edge) => edge === LIVE_PRICE_BOOST).map(() => betNo),
  );
  const transformedBetDefinitions = betDefinitions.map((bet): BetDefinition => ({
    ...bet,
    ...(bet.edges && { edges: bet.edges.map(toPlainBoost) }),
    legs: (bet.legs ?? []).map((leg) => ({
      ...leg,
      ...(leg.edgeContexts && { edgeContexts: leg.edgeContexts.map(updateEdgeContextForTokenExperiment) }),
    })),
  }));
  return { transformedBetDefinitions, liveProfitBoostMap };
}
