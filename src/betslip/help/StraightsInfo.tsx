import { BetslipInfo } from './BetslipInfo';

/** Explains straight bets. */
export const StraightsInfo = () => (
  <BetslipInfo
    copy={{
      header: QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.header'),
      body: [
        QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.row1'),
        QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.row2'),
      ],
    }}
    iconName="straightsInfo"
    iconWidth={298}
    iconHeight={160}
  />
);
