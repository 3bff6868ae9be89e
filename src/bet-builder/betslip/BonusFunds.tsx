import { BonusFundsSwitch } from '#/betslip/rewards/bonusFunds/BonusFundsSwitch';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsOBPBonusFundsDisabled } from '../model/selectors/rewardSelectors';

/** Whether bets are paid from bonus funds: one choice for all betslips, which a reward of the bet builder rules out. */
export const BonusFunds = ({ isFastBet }: { isFastBet?: boolean }) => (
  <BonusFundsSwitch isFastBet={isFastBet} isDisabled={useStateSelector(getIsOBPBonusFundsDisabled)} />
);
