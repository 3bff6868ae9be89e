import { OBP_SOURCE } from '#/analytics/bets';
import { BonusFundsSwitch } from '#/betslip/rewards/bonusFunds/BonusFundsSwitch';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsOBPBonusBetApplied, getIsOBPBonusFundsDisabled } from '../model/selectors/rewardSelectors';
import { getBetNowProps } from '../placement/betNow/getBetNowProps';

/** Whether bets are paid from bonus funds: one choice for all betslips, which a boost of the bet builder rules out. */
export const BonusFunds = ({ isFastBet = false }: { isFastBet?: boolean }) => (
  <BonusFundsSwitch
    isFastBet={isFastBet}
    isDisabled={useStateSelector(getIsOBPBonusFundsDisabled)}
    getIsBonusBetApplied={getIsOBPBonusBetApplied}
    notice={useStateSelector((state) => (isFastBet ? getBetNowProps(state, OBP_SOURCE.FAST_BET).charge : undefined))}
  />
);
