import type {
  BetCombination,
  BetFailureOnWire,
  EdgeOfferOnWire,
  ImplyBetsAnswer,
  SCOPE,
  WalletOnWire,
} from '#/services/documents/implyBets';
import type { OddsRecord } from '#/services/documents/odds';
import { toOddsRecord } from '#/services/documents/records/oddsRecord';
import { Edge, type EdgeOffer } from '#/rewards/model/edges';
import type { BetLeg, ImpliedBet } from '../betslipTypes';
import { mapRewardData } from '../betRewards/mapRewardData';
import { mapWallets } from '../betRewards/walletsMapper';

export interface DocumentSwitches {
  sweepstakeEnabled: boolean;
  qvProEnabled: boolean;
  isForNobody: boolean;
}

/** A pricing answer with nothing missing, each bet with the rewards that it can take. */
export interface GeneratedDocument {
  betCombinations: ImpliedBet[];
  betFailures: BetFailureOnWire[];
  winRunnerOdds: { runner: BetLeg; odds?: OddsRecord }[];
  wallets: Record<string, WalletOnWire>;
  alternativeScopes: SCOPE[];
}

const edges: readonly string[] = Object.values(Edge);
const isKnownEdge = (edge: string): edge is Edge => edges.includes(edge);

/** A later version of the service may know edges that this one doesn't. */
const toOffers = (offers: readonly EdgeOfferOnWire[] = []): EdgeOffer[] =>
  offers.flatMap(({ edge, edgePrice, ...offer }) =>
    isKnownEdge(edge) ? [{ ...offer, edge, edgePrice: toOddsRecord(edgePrice) }] : [],
  );

/** The tokens of the answer, with the price that each gives this bet. */
function listTokens(tokens: ImplyBetsAnswer['tokens'] = {}, offers: readonly EdgeOfferOnWire[] = []) {
  const ofBet = offers.flatMap((offer) =>
    offer.tokenId === undefined ? [] : [[String(offer.tokenId), offer] as const],
  );
  return Object.fromEntries(ofBet.map(([id, offer]) => [id, { ...tokens[id], ...offer }]));
}

export function generateDocument(
  answer: ImplyBetsAnswer,
  { isForNobody, ...switches }: DocumentSwitches,
): GeneratedDocument {
  const { betCombinations = [], betFailures = [], winRunnerOdds = [], wallets = [], tokens } = answer;

  const toImpliedBet = ({ availableEdges, edgeOffers, ...bet }: BetCombination): ImpliedBet => ({
    ...bet,
    winAvgOdds: toOddsRecord(bet.winAvgOdds),
    availableEdges: availableEdges?.filter(isKnownEdge),
    edgeOffers: toOffers(edgeOffers),
    rewardData: {
      ...mapRewardData({
        ...switches,
        wallets,
        tokens: listTokens(tokens, edgeOffers),
        applicableWallets: bet.applicableWallets,
        applicableRewards: bet.applicableRewards,
        betMinStake: bet.betMinStake,
        betMaxStake: bet.betMaxStake,
      }),
      isForNobody,
    },
  });

  return {
    betCombinations: betCombinations.map(toImpliedBet),
    betFailures,
    winRunnerOdds: winRunnerOdds.map(({ runner, odds }) => ({ runner, odds: toOddsRecord(odds) })),
    wallets: mapWallets(wallets),
    alternativeScopes: answer.alternativeScopes ?? [],
  };
}
