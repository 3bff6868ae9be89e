import type { BetDefinition, BetDefinitionLeg } from '#/services/betting/betDefinitions';
import { getRewardBaseId } from '#/services/documents/rewardMarkers';
import { totalWagerFormatter } from '#/store/maths/money';
import type { RootState } from '#/store/storeTypes';
import { getSelectionNames } from '../model/selectors/selectionNames';
import { nameBet } from './keepSeenBets';

/** What the customer wants with a press, told apart from prices. */
export interface WantedBets {
  /** The same for the same bets in the same order, with the same wagers and rewards. */
  key: string;
  /** Of each bet, whatever its wager. */
  names: readonly string[];
  /** "$5 on Bears -3.5": for what is told when the customer does something else by then. */
  title: string;
}

const NAMED_SELECTIONS = 2;

/** The wager is in dollars. */
export function getBetsTitle<Selection>(
  wager: number,
  selections: readonly Selection[],
  getNames: (selections: readonly Selection[]) => string,
): string {
  const more = selections.length - NAMED_SELECTIONS;
  const names = getNames(selections.slice(0, NAMED_SELECTIONS));
  const params = { wager: totalWagerFormatter(wager), names, more };
  return QVLocalisedString(more > 0 ? 'unansweredBets.titleWithMore' : 'unansweredBets.title', params);
}

/** What the bet takes of each selection, beside its price: a reward, points of a teaser, a pitcher. */
const nameTerms = ({ betRunners = [], edgeContexts = [], options = [] }: BetDefinitionLeg) =>
  [
    ...betRunners.map(({ runner }) => runner.selectionId),
    ...edgeContexts.flatMap(({ edge, tokenId = '', offset = '' }) => [edge, getRewardBaseId(tokenId), offset]),
    ...options.map(({ optionType }) => optionType),
  ].join(' ');

function nameWager(bet: BetDefinition): string {
  const { stakePerLine, legs = [], wallets = [], appliedRewards = [] } = bet;
  const rewards = [
    ...wallets.map(({ walletId = '' }) => getRewardBaseId(walletId)),
    ...appliedRewards.map(({ rewardId }) => rewardId),
  ];
  return [nameBet(bet), stakePerLine, ...legs.map(nameTerms).sort(), ...rewards].join();
}

export const getWagersKey = (bets: readonly BetDefinition[]) => bets.map(nameWager).join(' & ');

/** One of the bets that were seen has another wager or reward by now. */
export const hasOtherWager = (seen: readonly BetDefinition[], now: readonly BetDefinition[]) =>
  seen.some((bet) => now.some((other) => nameBet(other) === nameBet(bet) && nameWager(other) !== nameWager(bet)));

/** The wager is that of all bets together, in dollars. */
export function describeBets(state: RootState, bets: readonly BetDefinition[], totalWager: number): WantedBets {
  const legs = bets.flatMap((bet) => bet.legs ?? []);
  const runners = legs.flatMap(({ betRunners = [] }) => betRunners.map(({ runner }) => runner));
  const selections = [...new Map(runners.map((runner) => [runner.marketId + runner.selectionId, runner])).values()];
  const title = getBetsTitle(totalWager, selections, (some) => getSelectionNames(some, state));
  return { key: getWagersKey(bets), names: bets.map(nameBet), title };
}

/** Nobody knows yet whether exactly these bets were placed: a press for them is no new one. */
export function areUnanswered({ betslip }: RootState, getKey: () => string): boolean {
  const keys = Object.values(betslip.unansweredBets);
  return keys.length > 0 && keys.includes(getKey());
}
