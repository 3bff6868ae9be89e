import { BetslipInfo } from './BetslipInfo';

/** Explains same game parlays. */
export const SgpInfo = () => (
  <BetslipInfo
    copy={{
      header: QVLocalisedString('betSlipContainer.betslipInfoModal.sgpBets.header'),
      body: [QVLocalisedString('betSlipContainer.betslipInfoModal.sgpBets.body')],
    }}
    iconName="sgpInfo"
    iconWidth={298}
    iconHeight={160}
  />
);
