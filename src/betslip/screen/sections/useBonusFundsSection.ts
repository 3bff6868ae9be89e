/*
 * Gives the bonus row with a space and a full line below it while there is a bonus balance; a
 * balance of 0 gives an empty list.
 */
import { selectUserSportsbookBonusBalance } from '#/account/model/walletSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetslipItem } from './betslipItem';
import { BONUS_FUNDS, ITEM_SEPARATOR_BONUS_FUNDS_0_FULL, SECTION_SPACE_BONUS_FUNDS_AFTER } from './itemFactories';

export const useBonusFundsSection = (): BetslipItem[] =>
  useStateSelector((state) => Boolean(selectUserSportsbookBonusBalance(state)))
    ? [BONUS_FUNDS, SECTION_SPACE_BONUS_FUNDS_AFTER, ITEM_SEPARATOR_BONUS_FUNDS_0_FULL]
    : [];
