import { SectionInfo } from './SectionInfo';

/** Explains straight bets. */
export const StraightsInfo = () => (
  <SectionInfo
    copy={{
      header: QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.header'),
      body: [
        QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.row1'),
        QVLocalisedString('betSlipContainer.betslipInfoModal.straightBets.row2'),
      ],
    }}
    iconName="straightsInfo"
    iconWidth={96}
    iconHeight={96}
  />
);
