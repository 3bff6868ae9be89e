import type { PendingBet } from '#/account/wallets/pendingBet';
import { type BetKey, isBetKey } from '#/store/maths/betInput';
import { BetNowSource, isBetNowSource } from '../model/betNowSource';
import { getAdditionalFundsRequiredSelector } from '../model/selectors/bySource';
import { getHasAnyLostReward } from '../model/selectors/betKeySelectors';
import { getBetsHaveChangesToAccept } from '../model/selectors/mainSelectors';
import { placeBet } from '../model/placeBetMessage';
import { getBetDefinitionsGenerator } from './betDefinitions';
import { hasAnyLineMoved } from './keepSeenBets';
import { getWagersKey } from './wantedBets';

/** Source and key have travelled through the wallet's pages, which know nothing of bets. */
function restoreOrigin(source: string, key: unknown): [BetNowSource, BetKey | undefined] {
  return [isBetNowSource(source) ? source : BetNowSource.MAIN_BETSLIP, isBetKey(key) ? key : undefined];
}

/** The bet that waits for funds. */
export const pendingBet: PendingBet = {
  getMissingFunds: (state, source, key) => getAdditionalFundsRequiredSelector(...restoreOrigin(source, key))(state),
  getWagersKey: (state, source, key) =>
    getWagersKey(getBetDefinitionsGenerator(...restoreOrigin(source, key))(state).betDefinitions),
  getBetsHaveChangesToAccept,
  hasAnyLineMoved: (state, source, key) =>
    hasAnyLineMoved(state, getBetDefinitionsGenerator(...restoreOrigin(source, key))),
  getHasLostReward: getHasAnyLostReward,
  placeBet: (source, key, analytics) => placeBet(...restoreOrigin(source, key), analytics),
};
